/** The native side of React Native's packages. It has the methods that their specs announce, and no others. */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type {
  NativeModuleSchema,
  NativeModuleTypeAnnotation,
  Nullable,
} from '@react-native/codegen/lib/CodegenSchema'
import { FlowParser } from '@react-native/codegen/lib/parsers/flow/parser'
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser'
import { NativeModules, Platform } from 'react-native'
import { faults } from './faults'
import { filesIn, packageFolders } from './packages'

const firebaseApp = {
  appConfig: { name: '[DEFAULT]' },
  options: { apiKey: 'key', appId: '1:0:phone:0', messagingSenderId: '0', projectId: 'project' },
}

/** By module and method. The others answer with an empty value. */
const answers: Record<string, (...given: never[]) => unknown> = {
  'NativeRNFBTurboApp.getConstants': () => ({ NATIVE_FIREBASE_APPS: [firebaseApp], FIREBASE_RAW_JSON: '{}' }),
  'NativeRNFBTurboCrashlytics.recordErrorPromise': async ({ message }: Error) =>
    void faults.add(`crash report: ${message}`),
  'RNCNetInfo.getCurrentState': async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }),
}

const emptyValue = (type: Nullable<NativeModuleTypeAnnotation>): unknown => {
  switch (type.type) {
    case 'StringTypeAnnotation':
      return ''
    case 'BooleanTypeAnnotation':
      return false
    case 'NumberTypeAnnotation':
    case 'DoubleTypeAnnotation':
      return 0
    case 'ArrayTypeAnnotation':
      return []
    case 'FunctionTypeAnnotation':
      return () => {}
    case 'PromiseTypeAnnotation':
      return Promise.resolve(emptyValue(type.elementType))
    case 'ObjectTypeAnnotation':
      return Object.fromEntries(
        type.properties.map(({ name, typeAnnotation }) => [name, emptyValue(typeAnnotation)]),
      )
    default:
      return null
  }
}

const addModule = ({ moduleName, spec }: NativeModuleSchema) => {
  const methods = spec.methods.map(({ name, typeAnnotation }) => {
    const { params, returnTypeAnnotation } =
      'params' in typeAnnotation ? typeAnnotation : typeAnnotation.typeAnnotation
    const fullName = `${moduleName}.${name}`

    const method = (...given: never[]) => {
      for (const [index, param] of params.entries()) {
        const wanted = typeof emptyValue(param.typeAnnotation)
        if (wanted !== 'object' && !param.optional && typeof given[index] !== wanted)
          faults.add(`${fullName} wants a ${wanted} as ${param.name}, and got ${given[index]}`)
      }
      return answers[fullName] ? answers[fullName](...given) : emptyValue(returnTypeAnnotation)
    }
    return [name, method]
  })
  Object.defineProperty(NativeModules, moduleName, { value: Object.fromEntries(methods) })
}

const addSpec = (file: string) => {
  const parser = file.endsWith('.js') ? new FlowParser() : new TypeScriptParser()
  for (const found of Object.values(parser.parseFile(file).modules))
    if ('spec' in found && found.spec) addModule(found)
}

for (const folder of packageFolders) {
  const { codegenConfig } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'))
  const specs = codegenConfig?.jsSrcsDir
  if (specs) filesIn(join(folder, specs), /\/Native\w+\.[jt]s$/).forEach(addSpec)
}
if (Platform.OS === 'android')
  filesIn('node_modules/react-native/src/private', /\/Native(Toast|Permissions)Android\.js$/).forEach(addSpec)
