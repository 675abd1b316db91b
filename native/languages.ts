import { type ConfigPlugin, withXcodeProject } from 'expo/config-plugins'

/** An iPhone offers the app's own languages only when the project names them. */
const withLanguages: ConfigPlugin<string[]> = (app, languages) =>
  withXcodeProject(app, (project) => {
    for (const language of languages) project.modResults.addKnownRegion(language)
    return project
  })
export default withLanguages
