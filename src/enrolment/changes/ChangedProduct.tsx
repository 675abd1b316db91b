/*
 * Draws the page saying that the product's figures have changed, with a fixed picture, fixed words
 * and a notice around the given boxes. The answers are passed on as they come, so the caller
 * decides what agreeing or cancelling does.
 */
import type { ComponentProps } from 'react'

import { alertOctagonIcon } from '@/assets/image/alert-octagon'
import { premiumChangedLogo } from '@/assets/image/comprehensive'
import { Notice, NoticePage, Picture } from '@/components'
import { I18n } from '@/i18n'

import { Figures } from './Figures'

/**
 * Taken from the two components that receive them, so the types can't drift apart.
 */
type ChangedProductProps = ComponentProps<typeof Figures> & Pick<ComponentProps<typeof NoticePage>, 'answers'>

/** What is known of the insured person has changed what the policy pays and costs. */
export const ChangedProduct = ({ boxes, answers }: ChangedProductProps) => (
  <NoticePage
    picture={premiumChangedLogo}
    title={I18n.thisProductInformationHasBeenUpdated}
    text={I18n.thisIsBecauseOfTheInsuredPersonInformationIsChanged}
    answers={answers}
  >
    <Figures boxes={boxes} />
    <Notice icon={<Picture source={alertOctagonIcon} size={18} />}>
      {I18n.theBenefitWillChangeBasedOnInsuredPersonInformation}
    </Notice>
  </NoticePage>
)
