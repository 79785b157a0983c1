/** The native side of Expo's packages. It has what their Swift or Kotlin source defines, and nothing else. */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { Platform } from 'react-native'
import { filesIn, packageFolders } from './packages'

const { SharedObject, modules } = globalThis.expo

const secrets = new Map<string, string>()
const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' })

/** The others answer with nothing. */
const answers: Record<string, unknown> = {
  getCameraPermissionsAsync: granted,
  requestCameraPermissionsAsync: granted,
  getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
  setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
  deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
}

const standIns: Record<string, unknown> = { AsyncFunction: async () => {}, Function: () => {} }

/** As in `AsyncFunction("seekTo")`. What belongs to a class lies deeper than what belongs to the module. */
const DEFINITION = /^( +)(AsyncFunction|Function|Constant|Property|Class|View)(?:<[^(]*>)?\(\s*"?(\w+)/gm

const addModule = (source: string) => {
  const module: Record<string, unknown> = {}
  let members = module
  for (const [, indent = '', kind = '', name = ''] of source.matchAll(DEFINITION))
    if (kind === 'Class' || kind === 'View') {
      module[name] = class extends SharedObject {}
      members = (module[name] as typeof SharedObject).prototype as never
    } else {
      const owner = indent.length > 4 ? members : module
      owner[name] = answers[name] ?? standIns[kind]
    }
  const name = source.match(/(?:Name\(|moduleName = )"(\w+)"/)?.[1]
  if (name) modules[name] = module
}

const native = Platform.OS === 'ios' ? 'ios' : 'android/src'

for (const folder of packageFolders.filter(path => path.includes('/expo-')))
  for (const file of filesIn(join(folder, native), /Module\.(swift|kt)$/))
    addModule(readFileSync(file, 'utf8'))
