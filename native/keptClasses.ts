import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins'

import { addLines } from './lines.ts'

/** Only release builds are shrunk, and would lose what a library finds by name. */
const withKeptClasses: ConfigPlugin<string[]> = (app, packages) =>
  withDangerousMod(app, [
    'android',
    (project) => {
      const path = join(project.modRequest.platformProjectRoot, 'app/proguard-rules.pro')
      const kept = addLines(readFileSync(path, 'utf8'), {
        tag: 'kept-classes',
        text: packages.map((name) => `-keep class ${name}.** { *; }`).join('\n'),
        anchor: 'Add any project specific keep options here',
        offset: 1,
        comment: '#',
      })
      writeFileSync(path, kept)
      return project
    },
  ])
export default withKeptClasses
