/*
 * Serves two weights of the Montserrat typeface from the installed package, to be cached for a
 * day.
 */
import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

import { plain, Refusal, type Routes } from '../feature.ts'

const faces = ['400Regular', '600SemiBold']

const routes: Routes = {
  'GET /sandbox/typeface/:face': ({ params: { face = '' } }) => {
    // Checked first, because the face becomes part of the module path below.
    if (!faces.includes(face)) throw new Refusal(404, `No face "${face}".`, [])
    const file = import.meta.resolve(`@expo-google-fonts/montserrat/${face}/Montserrat_${face}.ttf`)
    return plain(readFileSync(fileURLToPath(file)), {
      'content-type': 'font/ttf',
      'cache-control': 'max-age=86400',
    })
  },
}

export default routes
