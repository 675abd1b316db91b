/*
 * Draws a card that starts a consultation wherever it is pressed. The promise of
 * `steps.startConsult()` isn't awaited, so the card itself shows neither progress nor an outcome.
 */
import { StyleSheet, View } from 'react-native'

import { agentCallCenterIcon, backgroundButtonAgentCallCenter } from '@/assets/image/agent-call'
import { Picture, Press, Text } from '@/components'
import { steps } from '@/core/steps'
import { I18n, useLanguage } from '@/i18n'
import { fit, Sizes } from '@/theme'

/** Calls a consultant, without whom some applications don't go on. */
export default function Consult() {
  useLanguage()
  return (
    <Press onPress={() => void steps.startConsult()} style={styles.card}>
      <Picture source={backgroundButtonAgentCallCenter} contentFit="cover" style={styles.ground} />
      <Picture source={agentCallCenterIcon} size={48} />
      <View style={styles.words}>
        <Text look="name" white>
          {I18n.consultNow}{' '}
          <Text look="body" white>
            {I18n.am9To6Pm}
          </Text>
        </Text>
        <Text look="note" white>
          {I18n.pleaseGetTheConsultWithOur}
        </Text>
      </View>
    </Press>
  )
}

/**
 * `ground` is taken out of the row by its absolute position and is the first child, so the icon
 * and words are drawn over it. `overflow: 'hidden'` cuts the picture to the rounded corners, and
 * `flex: 1` on `words` lets long texts wrap beside the icon instead of running out of the card.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: fit(88),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.RegularNext,
    marginTop: Sizes.Large,
    padding: Sizes.Medium,
    borderRadius: Sizes.SemiLarge,
    overflow: 'hidden',
  },
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  words: { flex: 1 },
})
