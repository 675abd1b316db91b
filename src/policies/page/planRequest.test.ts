/*
 * Runs planRequestOf once per setting, with a remote config that lists product F alone: F must
 * send the head count, and G, which is not listed, must leave the key out.
 */
import { OfflineSettingService } from '@/backend'

import { planRequestOf } from './planRequest'

test.each(['productValidateNextStepFHE', 'productNeedToValidateMembers'])(
  'a family of %s is shown what it pays for all its people',
  (setting) => {
    const generalSetting = { _value: JSON.stringify({ [setting]: ['F'] }) }
    OfflineSettingService.setRemoteConfig({ generalSetting })
    const insuredMembers = [{ relation: '1' }, { relation: '2' }, { relation: '3' }, { relation: '3' }]
    expect(planRequestOf({ carrierProductId: 'F', insuredMembers })).toMatchObject({ NoOfMembers: 4 })
    expect(planRequestOf({ carrierProductId: 'G', insuredMembers })).not.toHaveProperty('NoOfMembers')
  },
)
