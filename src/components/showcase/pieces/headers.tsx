import { StyleSheet, View } from 'react-native'

import { I18n } from '@/i18n'
import { Colors, Sizes } from '@/theme'

import { BankTransferNavBar, Header, HeaderAction, SupportPill } from '../../Header'
import { SeparateLine, SlimLine } from '../../lines'
import { PageTitle } from '../../PageTitle'
import { nothing } from '../samples'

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
}

const styles = StyleSheet.create({
  headers: { gap: Sizes.Regular, marginHorizontal: -Sizes.Medium },
  partner: { backgroundColor: Colors.Danube },
})
