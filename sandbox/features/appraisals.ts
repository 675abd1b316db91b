import { journeys } from '../data/journeys.ts'
import { appraise } from '../enrolment/appraisals.ts'
import { ok, refuse, type Routes, texts } from '../feature.ts'

const routes: Routes = {
  /** What the insurer says of a car. */
  'POST /sandbox/appraisals': (request, state) => {
    const journey = state.of(journeys).find(({ processId }) => processId === String(request.body.processId))
    if (!journey) throw refuse(404, 'INVALID_PROCESS_ID(404006)')
    appraise(journey, texts(request, 'verdict').verdict)
    return ok()
  },
}

export default routes
