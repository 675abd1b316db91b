/*
 * A bottom sheet that offers three ways on: the hotline, the form for leaving a contact, or back
 * to all products. Each button goes through one helper that first closes the sheet. Dismissing the
 * sheet itself only calls onClose and leads nowhere.
 */
import { StyleSheet } from 'react-native'

import { contactHotlineCompanyBannerImage } from '@/assets/image/number-employee'
import { OfflineSettingService } from '@/backend'
import { Button, CustomBottomSheet, Picture, Stack, Text } from '@/components'
import { globalNavigate, resetToAllProducts, ScreenEnum, type PopupProps } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

/** Covers for a company are not bought in the app: somebody calls, or is called. */
export default function GetThisPolicy({ visible, onClose }: PopupProps) {
  useLanguage()
  // Returns a handler rather than acting at once, since it is called during render. The order
  // matters: onClose runs first, so the sheet has been told to close before the next dialog or
  // screen is asked for.
  const closing = (go: () => void) => () => {
    onClose()
    go()
  }
  return (
    <CustomBottomSheet visible={visible} title={I18n.getThisEmployeeCarePolicy} onClose={onClose}>
      <Stack>
        <Text look="body">{I18n.getThisEmployeeCarePolicyDesc}</Text>
        <Picture source={contactHotlineCompanyBannerImage} width={358} height={150} style={styles.picture} />
        <Button
          title={I18n.callOurHotline}
          onPress={closing(() => OfflineSettingService.onShowContactHotline(true))}
        />
        <Button
          look="second"
          title={I18n.leaveYourContactAndWeWillCallYou}
          onPress={closing(() => globalNavigate(ScreenEnum.ContactHotLineScreen))}
        />
        <Button look="plain" title={I18n.cancelContactCompany} onPress={closing(resetToAllProducts)} />
      </Stack>
    </CustomBottomSheet>
  )
}

/**
 * The picture is 358 wide, so on a narrower sheet the maximum keeps it from running over the edge.
 */
const styles = StyleSheet.create({ picture: { maxWidth: '100%', alignSelf: 'center' } })
