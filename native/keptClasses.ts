import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

import { CodeGenerator, type ConfigPlugin, withDangerousMod } from 'expo/config-plugins'

/** Only release builds are shrunk, and would lose what a library finds by name. */
const withKeptClasses: ConfigPlugin<string[]> = (app, packages) =>
  withDangerousMod(app, [
    'android',
    (project) => {
      const path = join(project.modRequest.platformProjectRoot, 'app/proguard-rules.pro')
      const kept = CodeGenerator.mergeContents({
        tag: 'kept-classes',
        src: readFileSync(path, 'utf8'),
        newSrc: packages.map((name) => `-keep class ${name}.** { *; }`).join('\n'),
        anchor: 'Add any project specific keep options here',
        offset: 1,
        comment: '#',
      })
      writeFileSync(path, kept.contents)
      return project
    },
  ])
export default withKeptClasses
