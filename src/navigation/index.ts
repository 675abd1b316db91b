export { RootNavigator } from './RootNavigator'
