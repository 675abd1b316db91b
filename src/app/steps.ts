import { steps } from '@/core/steps'
import { SearchSettingService } from '@/search'

import { refreshRemoteConfiguration } from './remoteConfiguration'

/** Says who takes the steps that features leave to others. */
export const fillSteps = () =>
  void Object.assign(steps, {
    refreshRemoteConfiguration,
    updateFirstRenderProduct: SearchSettingService.updateFirstRenderProduct,
  } satisfies Partial<typeof steps>)
