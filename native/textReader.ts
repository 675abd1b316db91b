import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

/** Android fetches the text model with the app: the first picture would be too early for it. */
const withTextModel: ConfigPlugin = (app) =>
  withAndroidManifest(app, (manifest) => {
    const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest
    const application = getMainApplicationOrThrow(manifest.modResults)
    addMetaDataItemToMainApplication(application, 'com.google.mlkit.vision.DEPENDENCIES', 'ocr')
    return manifest
  })
export default withTextModel
