/*
 * Prepares the pages that come before beneficiaries are named. `pagesBefore` chooses them from the
 * journey and the form, and `inTurn` joins them into one component that shows them one after
 * another. A page only knows `onContinue`: it leads to the next page, or out of the sequence from
 * the last one.
 */
import { useState, type ComponentType } from 'react'

import { familyImg } from '@/assets/image/journey'
import { NoticePage } from '@/components'
import { ProductIdEnum } from '@/core/products'
import { isEmpty, type Form } from '@/forms'
import { I18n, useLanguage } from '@/i18n'

import { ChangedProduct } from '../changes/ChangedProduct'
import { figuresOfSum } from '../changes/comparisons'
import { EnrolmentHeader } from '../components/EnrolmentHeader'
import { hasNewSum } from '../journey/nextStep'
import { application, useJourney } from '../journey/state'
import type { JourneyInfo } from '../journey/types'
import { goOneStageBack } from '../outcomes/ways'
import { skipBeneficiaries, wantsBeneficiaries } from './ways'

interface PageProps {
  onContinue: () => void
}

/** Who is insured has changed what the policy pays and costs. */
function NewFigures({ onContinue }: PageProps) {
  useLanguage()
  const journey = useJourney()
  // Both sides get the same journey and premium; `side` alone tells `figuresOfSum` which figures
  // to give.
  const figures = (side: 'old' | 'new') => figuresOfSum(journey, application.get('annualPremium'), side)
  return (
    <ChangedProduct
      boxes={[
        { title: I18n.oldInformation, figures: figures('old') },
        { title: I18n.newInformation, figures: figures('new') },
      ]}
      answers={[
        { title: I18n.okIAgree, onPress: onContinue },
        { title: I18n.cancelVi, onPress: goOneStageBack, look: 'plain' },
      ]}
    />
  )
}

/**
 * Gives the title first, then the text. UVL is tested before `wantsBeneficiaries`, so it keeps its
 * own words whatever that setting says.
 */
function wordsFor({ carrierProductId }: JourneyInfo) {
  if (carrierProductId === ProductIdEnum.UVL)
    return [I18n.weHaveAllThePersonalDetailsThatWeNeedVi, I18n.beforeWeDiscussYourHealthVi]
  return wantsBeneficiaries(carrierProductId)
    ? [I18n.yourInformationHaveUpdated, I18n.beforeWeDiscussYourHealthChubbShare]
    : [I18n.weHaveAllThePersonalDetailsThatWeNeed, I18n.beforeWeDiscussYourHealth]
}

/** Says what the stage is for. */
function Introduction({ onContinue }: PageProps) {
  useLanguage()
  const journey = useJourney()
  const [title, text] = wordsFor(journey)
  return (
    <NoticePage
      header={<EnrolmentHeader />}
      picture={familyImg}
      title={title}
      text={text}
      answers={[
        { title: I18n.continue, onPress: onContinue },
        ...(wantsBeneficiaries(journey.carrierProductId)
          ? []
          : [{ title: I18n.skip, onPress: skipBeneficiaries, look: 'plain' as const }]),
      ]}
    />
  )
}

/**
 * Each call makes a new component type. The result has to be kept between renders, because React
 * would mount a new type afresh and start again at the first page.
 */
const inTurn = (pages: readonly ComponentType<PageProps>[]) =>
  function Pages({ onContinue }: PageProps) {
    const [place, setPlace] = useState(0)
    const Page = pages[place]
    // With two pages, continuing from place 0 moves to place 1, and continuing from there calls
    // the `onContinue` given from outside.
    const isLast = place + 1 === pages.length
    return Page && <Page onContinue={isLast ? onContinue : () => setPlace(place + 1)} />
  }

/** What is told before beneficiaries are named: new figures, and to newcomers why they are asked. */
export function pagesBefore(journey: JourneyInfo, form: Form) {
  // A relation filled in at one place is enough: whoever has begun isn't given the introduction
  // again.
  const isBegun = form.ids('beneficiaryRelation').some((id) => !isEmpty(form.get(id)))
  // New figures come first, so they are agreed to before the introduction is read.
  const pages = [...(hasNewSum(journey) ? [NewFigures] : []), ...(isBegun ? [] : [Introduction])]
  // Without pages the result is undefined rather than an empty component, so the caller can tell
  // that there is nothing to show.
  return pages.length ? inTurn(pages) : undefined
}
