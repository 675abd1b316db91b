/*
 * Shows an alert card over the dimmed screen, with a picture, words and one or two answers below
 * each other. The owner controls it through isModalVisible: pressing an answer or beside the card
 * only calls back, and the alert stays until the owner hides it. useModalRule and useFade stand
 * between that wish and what is drawn.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { biometricIconDetected } from '@/assets/image/biometric-icon'
import { Colors, fit } from '@/theme'

import { Picture } from '../Picture'
import { Press } from '../Press'
import { Text } from '../Text'
import { Layer } from './Layer'
import { useModalRule } from './modalRule'
import { useFade } from './useFade'

interface AlertDialogProps {
  isModalVisible: boolean
  /**
   * The picture is shown unless this is set.
   */
  isNoImage?: boolean
  title?: string
  subTitle?: string
  positiveButtonText?: string
  onPressPositive?: () => void
  /**
   * Without this text there is no second answer, even if onPressNegative is given.
   */
  negativeButtonText?: string
  onPressNegative?: () => void
  /** The user pressed beside the alert. Without it, only the answers end an alert. */
  onClose?: () => void
}

/** Asks as the phone itself does. */
export function AlertDialogComponent({
  isModalVisible,
  isNoImage = false,
  title,
  subTitle,
  positiveButtonText,
  onPressPositive,
  negativeButtonText,
  onPressNegative,
  onClose,
}: AlertDialogProps) {
  const fade = useFade(useModalRule(isModalVisible))
  // Must stay below the hooks, which have to run in the same order at every render, also while
  // nothing is shown.
  if (!fade.isPresent) return null
  // Only the words scroll. The answers stand outside the ScrollView, so a long text on a small
  // screen cannot push them out of the card.
  return (
    <Layer fade={fade} name={title} dim="rgba(0, 0, 0, 0.7)" onPressOutside={onClose}>
      <View style={styles.card}>
        <ScrollView style={styles.scroller} contentContainerStyle={styles.words}>
          {!isNoImage && <Picture source={biometricIconDetected} size={50} />}
          <Text look="amount" lessNormal center color={Colors.DarkGrey}>
            {title}
          </Text>
          {subTitle ? (
            <Text look="body" small medium center color={Colors.DarkGrey}>
              {subTitle}
            </Text>
          ) : null}
        </ScrollView>
        <Press onPress={onPressPositive} style={styles.answer}>
          <Text look="amount" lessNormal color={Colors.Blue}>
            {positiveButtonText}
          </Text>
        </Press>
        {negativeButtonText ? (
          <Press onPress={onPressNegative} style={styles.answer}>
            <Text look="body" lessNormal color={Colors.Blue}>
              {negativeButtonText}
            </Text>
          </Press>
        ) : null}
      </View>
    </Layer>
  )
}

/**
 * The scroller does not grow, so a short alert is only as high as its words, up to 90% of the
 * layer. Hiding the overflow keeps the answers within the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: fit(260),
    maxHeight: '90%',
    borderRadius: 14,
    backgroundColor: Colors.WhiteSimilar,
    overflow: 'hidden',
  },
  scroller: { flexGrow: 0 },
  words: { alignItems: 'center', paddingVertical: fit(16), paddingHorizontal: fit(13) },
  answer: {
    height: fit(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 0.5,
    borderTopColor: 'rgba(60, 60, 67, 0.36)',
  },
})
