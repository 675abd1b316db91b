/**
 * Maps route names to loaders that import a screen when called; both logger names share one.
 */
const requestLog = () => import('./screens/RequestLog')

export const screens = {
  TestComponent: () => import('./screens/Showcase'),
  NetworkLogger: requestLog,
  LoggedInNetworkLogger: requestLog,
}
