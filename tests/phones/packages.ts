import { existsSync, readdirSync } from 'node:fs'
import { dependencies } from '#/package.json'

export const packageFolders = Object.keys(dependencies).map(name => `node_modules/${name}`)

/** All files below the folder whose path matches, with slashes on Windows too. */
export const filesIn = (folder: string, pattern: RegExp) =>
  existsSync(folder)
    ? readdirSync(folder, { recursive: true, encoding: 'utf8' })
        .map(file => `${folder}/${file.replaceAll('\\', '/')}`)
        .filter(file => pattern.test(file))
    : []
