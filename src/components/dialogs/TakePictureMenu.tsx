/*
 * Offers the camera and the library in a sheet from the foot of the screen and hands the choice to
 * `onAnswer` as 'camera' or 'library'. Leaving without a choice runs `onClose`, be it by a press
 * beside the sheet, a pull down or, on Android, the row for it.
 */
import { Platform, StyleSheet, View } from 'react-native'

import { cameraImg, photoImg } from '@/assets/image/account'
import { clearIcon } from '@/assets/image/clear'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { MenuRow } from '../MenuRow'
import { CustomBottomSheet } from './CustomBottomSheet'

/** Where a picture comes from. */
export default function TakePictureMenu({
  visible,
  onAnswer,
  onClose,
}: QuestionProps<'TakePictureMenuComponent'>) {
  useLanguage()
  return (
    <CustomBottomSheet name={I18n.photo} visible={visible} onClose={onClose}>
      <View style={styles.rows}>
        {Platform.OS === 'android' && (
          <MenuRow isWayOut icon={clearIcon} title={I18n.close} onPress={onClose} />
        )}
        <MenuRow icon={cameraImg} title={I18n.takeANewPhoto} onPress={() => onAnswer('camera')} />
        <MenuRow isLast icon={photoImg} title={I18n.chooseFromLibrary} onPress={() => onAnswer('library')} />
      </View>
    </CustomBottomSheet>
  )
}

const styles = StyleSheet.create({ rows: { paddingBottom: Sizes.Regular } })
