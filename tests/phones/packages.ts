import { existsSync, readdirSync } from 'node:fs'
import { join } from 'node:path'
import { dependencies } from '#/package.json'

export const packageFolders = Object.keys(dependencies).map(name => join('node_modules', name))

/** All files below the folder whose path matches. */
export const filesIn = (folder: string, pattern: RegExp) =>
  existsSync(folder)
    ? readdirSync(folder, { recursive: true, encoding: 'utf8' })
        .map(file => join(folder, file))
        .filter(file => pattern.test(file))
    : []
