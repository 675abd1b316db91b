/*
 * Names the company behind a policy, as the store knows it, and offers the way to the user's
 * policies. Both answers close the popup through `onClose`, and one of them navigates as well.
 */
import { shieldCompany } from '@/assets/image/number-employee'
import { OfflineSettingSelector } from '@/backend'
import { MessageDialog, Text } from '@/components'
import { globalNavigate, MenuTabEnum, ScreenEnum, type PopupProps } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'

/** Welcomes a user whose first policy comes from a company. */
export default function WelcomeTavaroCompany({ visible, onClose }: PopupProps) {
  useLanguage()
  const { companyName } = useRootSelector(OfflineSettingSelector.popupWelcomeTavFromCompanySelector)
  const openPolicies = () => {
    onClose()
    // A link may have opened another screen above the tabs.
    const params = { stage: 'all', policyNumber: '' }
    // The nested form hands `params` to the policy tab and not to the main screen, so it works
    // from above the tabs as well as within them.
    globalNavigate(ScreenEnum.Main, { screen: MenuTabEnum.Policy, params })
  }
  return (
    <MessageDialog
      visible={visible}
      picture={shieldCompany}
      title={I18n.welcomeToTavaro}
      text={I18n.youReceiveAnInsurancePolicyFromTheFollowingCompany}
      answers={[
        { title: I18n.checkMyPolicyNow, onPress: openPolicies },
        { title: I18n.iWillCheckLatter, onPress: onClose },
      ]}
      onClose={onClose}
    >
      <Text look="name" center>
        {companyName}
      </Text>
    </MessageDialog>
  )
}
