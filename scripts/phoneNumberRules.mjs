/**
 * Picks the rules for phone numbers of the United States and Canada out of those for the whole world, which would
 * be a fifteenth of the page. After an update of `libphonenumber-js`: `node scripts/phoneNumberRules.mjs`.
 */
import { readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { join } from 'node:path'
import { root, runPackage } from './project.mjs'

const worldwide = createRequire(import.meta.url).resolve('libphonenumber-js/max/metadata')
const { version, countries } = JSON.parse(readFileSync(worldwide, 'utf8'))
const { US, CA } = countries
const rules = { version, country_calling_codes: { 1: ['US', 'CA'] }, countries: { US, CA } }

const file = join(root, 'ui/inputs/phoneNumberRules.json')
writeFileSync(file, JSON.stringify(rules))
await runPackage('biome', 'format', '--write', file)
