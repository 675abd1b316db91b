/*
 * Shows the bars, titles and wrappers that stand at the top of a page or around a part of it, with
 * one table entry for general headers and one for claims. Texts come from I18n and samples() while
 * an entry is drawn, and the shared nothing handler leaves presses without effect.
 */
import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n'
import { Colors, Sizes } from '@/theme'

import { NavClaimHeader, WrapperClaimHeader, WrapperEditableClaimHeader } from '../../claimHeaders'
import { Card } from '../../Card'
import { BankTransferNavBar, Header, HeaderAction, SupportPill } from '../../Header'
import { SeparateLine, SlimLine } from '../../lines'
import { PageTitle } from '../../PageTitle'
import { Text } from '../../Text'
import { nothing, samples } from '../samples'

/** What frames a page. */
export const headers = {
  Headers: () => (
    <>
      <View style={styles.headers}>
        <Header end={<SupportPill />} />
        <Header end={<HeaderAction title={I18n.cancel} onPress={nothing} />} />
        <View style={styles.partner}>
          <BankTransferNavBar />
        </View>
      </View>
      <PageTitle title={I18n.languageSetting} text={I18n.chooseYourLanguage} />
      <SeparateLine title={I18n.or} />
      <SlimLine />
    </>
  ),
  'Headers of claims': () => (
    <>
      <View style={styles.headers}>
        <NavClaimHeader />
        <NavClaimHeader isHiddenBack textCancel={I18n.close} onCancelPress={nothing} />
      </View>
      <WrapperClaimHeader title={I18n.claimReason}>
        <Card>
          <Text look="body">{samples().hospitalization}</Text>
        </Card>
      </WrapperClaimHeader>
      <WrapperEditableClaimHeader title={I18n.claimReason} subTitle={I18n.edit} onEdit={nothing}>
        <Card>
          <Text look="body">{samples().outpatient}</Text>
        </Card>
      </WrapperEditableClaimHeader>
    </>
  ),
}

/**
 * The negative margin undoes a side inset of Sizes.Medium around the headers, so the two sizes
 * have to change together. partner puts a coloured ground behind BankTransferNavBar, which gets no
 * props here.
 */
const styles = StyleSheet.create({
  headers: { gap: Sizes.Regular, marginHorizontal: -Sizes.Medium },
  partner: { backgroundColor: Colors.Danube },
})
