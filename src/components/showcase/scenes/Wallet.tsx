/*
 * Draws the wallet of insurance cards: filter chips, the front and back of one sample card, and
 * actions for searching or getting a policy. The direct billing chip is the one control with
 * state; the others call the shared handler that does nothing. The card's contents are partly
 * sample names and partly literals.
 */
import { useState } from 'react'

import {
  detailPolicyImg,
  iconListImg,
  polygon,
  qnaIcon,
  searchCardImg,
  userIcon,
  walletIconImge,
} from '@/assets/image/wallet'
import { I18n } from '@/i18n'

import { PlateBanner } from '../../banners'
import { Button } from '../../Button'
import { Chip } from '../../Chip'
import { Columns } from '../../Columns'
import { DiscAction } from '../../DiscAction'
import { ECardBack, ECardFront } from '../../ecard'
import { Flow } from '../../Flow'
import { Hint } from '../../Hint'
import { Picture } from '../../Picture'
import { Screen } from '../../Screen'
import { Stack } from '../../Stack'
import { nothing, samples } from '../samples'

/** The insurance cards that are shown at a hospital. */
export function Wallet() {
  // person appears as the policy holder, while husband and relation describe the insured person on
  // the same card.
  const { person, husband, relation } = samples()
  // Starts selected and flips on each press. Only the look of the chip depends on it, so the card
  // below stays visible either way.
  const [isDirect, setDirect] = useState(true)
  // The 3 in the banner is written out and not counted from the cards drawn. Front and back get
  // the same ratio of 0.92; change both together to keep them alike. Some lines of the back carry
  // <b> tags within plain strings, so the tags are part of the data passed on.
  return (
    <Screen
      isPaper
      banner={
        <PlateBanner
          icon={walletIconImge}
          title={I18n.myWallet}
          text={`3 ${I18n.eCardsAreActive}`}
          onBack={nothing}
        />
      }
      isLaidOver
    >
      <Stack isFirst isWide>
        <Flow>
          <Chip title={I18n.directBilling} isSelected={isDirect} onPress={() => setDirect(!isDirect)} />
          <Chip title={I18n.all} icon={userIcon} onPress={nothing}>
            <Picture source={polygon} width={10} height={7} />
          </Chip>
          <Chip title={I18n.listView} icon={iconListImg} onPress={nothing} />
        </Flow>
        <ECardFront
          ratio={0.92}
          company="BAO MINH INSURANCE"
          cardName={['FAMILY HEALTH', 'INSURANCE CARD']}
          rows={[
            { label: I18n.policyHolderECard, value: person },
            { label: I18n.policyID, value: 'BMI-25-0043871' },
            { label: I18n.period, value: '01/06/2025 - 31/05/2026' },
            { label: I18n.insuredPersonECard, value: husband },
            { label: I18n.dateOfBirth, value: '25/08/1988' },
            { label: I18n.nidCardNumber, value: '0791XXXX4567' },
          ]}
          address={[I18n.eCardAddress, I18n.eCardPhone, 'Email: care@example.vn - Website: example.vn']}
          kind={I18n.directBilling}
          relation={relation}
        />
        <ECardBack
          ratio={0.92}
          claims={['<b>BAO MINH INSURANCE</b>', I18n.claimDepartment, 'Hotline: 1900 0000']}
          agent={[`<b>${I18n.insuranceAgent}:</b>`, 'Tavaro24']}
        />
        <Hint sign="scroll" title={I18n.scrollToBrowse} />
        <Columns>
          <DiscAction picture={searchCardImg} title={I18n.searchCard} onPress={nothing} />
          <DiscAction picture={detailPolicyImg} title={I18n.getNewPolicy} onPress={nothing} />
        </Columns>
        <Button look="soft" icon={qnaIcon} title={I18n.userManualInsuranceECard} onPress={nothing} />
      </Stack>
    </Screen>
  )
}
