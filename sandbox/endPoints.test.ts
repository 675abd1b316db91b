/** @jest-environment node */
import * as tables from '../src/backend/endPoints.ts'
import { findRoute } from './routes.ts'

const GATEWAY = '/dirizive/1.0'

/**
 * Takes out the languages, which are no paths, and two tables that need a prefix or a file name.
 * Whatever else the module exports is tested as it is.
 */
const { EbaoLanguageEnum: _, ApiPathEnum, EBaoPublicEndPointEnum, ...backend } = tables

const paths = [
  ...Object.values(backend).flatMap((table): string[] => Object.values(table)),
  `${ApiPathEnum.DmsDownloadFile}document.pdf`,
  ...Object.values(EBaoPublicEndPointEnum).map((path) => GATEWAY + path.replace(/\?.*/, '')),
]

const methods = ['GET', 'POST', 'DELETE']

/** Some paths are followed by a value. */
const isAnswered = (path: string) =>
  methods.some(
    (method) => findRoute(method, path) ?? findRoute(method, `${path}/1`) ?? findRoute(method, `${path}/1/2`),
  )

test('every address that the app knows is answered', () => {
  // With an empty list the next check would pass without testing anything.
  expect(paths.length).toBeGreaterThan(80)
  // Both {id} and {:id} become 1.
  expect(paths.filter((path) => !isAnswered(path.replace(/\{:?id\}/, '1')))).toEqual([])
})
