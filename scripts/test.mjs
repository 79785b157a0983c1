/** Every check of the project. The last line says how many passed and failed. */
import { existsSync, readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { getChromium } from './chromium.mjs'
import { makeNativeProjects } from './nativeProjects.mjs'
import { buildPage, environment, installPackages, root, runPackage } from './project.mjs'

let passed = 0
let failed = 0

const count = (passes, failures) => {
  passed += passes
  failed += failures
}

/** One check. A failing one shows its output and lets the others go on. */
const check = async (name, work) => {
  const start = Date.now()
  try {
    await work()
    count(1, 0)
    console.log(`✓ ${name} (${Math.round((Date.now() - start) / 1000)} s)`)
  } catch (error) {
    count(0, 1)
    console.log(`✗ ${name}\n${error.message}`)
  }
}

/** A test runner, whose tests are counted one by one from the report that it writes. */
const runTests = async (name, report, countsOf, work) => {
  const file = join(root, report)
  rmSync(file, { force: true })
  const output = await work().catch(error => error.message)
  const [passes, failures] = existsSync(file) ? countsOf(JSON.parse(readFileSync(file, 'utf8'))) : [0, 1]
  count(passes, failures)
  console.log(failures > 0 ? `✗ ${name}\n${output}` : `✓ ${name}: ${passes} tests`)
}

await installPackages()
environment.CHROMIUM = getChromium()

const types = () => check('types', () => runPackage('tsc', '--noEmit'))
const lint = () => check('format and lint', () => runPackage('biome', 'ci', '.'))
const jestCounts = report => [report.numPassedTests, report.numFailedTests + report.numRuntimeErrorTestSuites]
const logic = () =>
  runTests('logic', 'build/logic.json', jestCounts, () =>
    runPackage('jest', '--json', '--outputFile=build/logic.json', '--maxWorkers=4'),
  )
const phoneScreens = () =>
  runTests('screens and camera on Android and iOS', 'build/everyScreen.json', jestCounts, () =>
    runPackage(
      'jest',
      '--config=tests/phones/jest.config.js',
      '--json',
      '--outputFile=build/everyScreen.json',
      '--maxWorkers=2',
    ),
  )
const phoneBundles = () =>
  check('bundles for Android and iOS', () =>
    runPackage('expo', 'export', '-p', 'android', '-p', 'ios', '--output-dir', 'build/phones'),
  )
const nativeProjects = () => check('native projects for Android and iOS', makeNativeProjects)
const page = () => check('page for the browser', buildPage)
const journeys = () =>
  runTests(
    'journeys',
    'build/journeys.json',
    ({ stats, errors }) => [stats.expected + stats.flaky, stats.unexpected + errors.length],
    () => runPackage('playwright', 'test'),
  )

await Promise.all([types(), lint(), page()])
// The journeys take longest. What else needs the processor runs beside them, one after the other.
const others = async () => {
  await logic()
  await phoneScreens()
  await phoneBundles()
  await nativeProjects()
}
await Promise.all([journeys(), others()])

console.log(`${passed} passed, ${failed} failed`)
process.exit(failed > 0 ? 1 : 0)
