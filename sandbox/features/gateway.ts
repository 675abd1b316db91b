/*
 * Serves master data tables to callers that pass the gateway check; a name without a table gives
 * an empty list.
 */
import { masterTables } from '../data/masterTables.ts'
import { plain, type Routes } from '../feature.ts'
import { requireGateway } from '../sessions.ts'

const routes: Routes = {
  'GET /dirizive/1.0/v1/datatable/loadRecordList': (request, state) => {
    requireGateway(request)
    return plain(state.of(masterTables)[request.query.DataTableName ?? ''] ?? [])
  },
}

export default routes
