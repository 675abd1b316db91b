import { Fragment } from 'react'

import { OfflineSettingService } from '@/backend'
import { Flow, SectionTitle } from '@/components'
import { PaymentTile } from '@/components/cards'
import { getPaymentMethodImage } from '@/components/pictures/paymentMethods'
import { getFlowFieldTitle } from '@/core/journeyFields'

import { divideSection } from '../journey/sections'
import { useJourneyFields } from '../journey/state'

// Paying is not offered yet.
const tellComingSoon = () =>
  OfflineSettingService.updateIsShowingUnderWriting({ isShowPopupUnderComntruction: true })

/** The last stage: how the policy is paid for. */
export const WaysToPay = () =>
  divideSection(useJourneyFields()).groups.map(({ headline, fields }) => (
    <Fragment key={headline.id}>
      <SectionTitle title={getFlowFieldTitle(headline)} />
      <Flow isClose>
        {fields.map((field) => (
          <PaymentTile
            key={field.id}
            picture={getPaymentMethodImage(field.id)}
            title={getFlowFieldTitle(field)}
            disabled={field.readonly}
            onPress={tellComingSoon}
          />
        ))}
      </Flow>
    </Fragment>
  ))
