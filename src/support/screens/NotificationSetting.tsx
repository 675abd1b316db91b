/*
 * Shows a switch for each kind of message and reports the choices. A switch writes through its
 * setter to the stored settings; the change comes back through the selector, which moves the
 * switch and runs the effect that sends the events. The screen keeps no copy of its own.
 */
import { useEffect } from 'react'

import { notificationSettingBannerImg } from '@/assets/image/account'
import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { Card, Header, PageTitle, Rows, Screen, SupportPill, SwitchRow } from '@/components'
import { TableBanner } from '@/components/banners'
import { AuthenticationSelectors } from '@/core/session'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'

/**
 * One entry ties together the stored field, its words, its event and its setter, so a switch and
 * its report cannot drift apart. The setters are handed on as bare functions and are called
 * without their service as this.
 */
const choices = [
  {
    field: 'isPolicyStatusNotification',
    title: 'policyStatusNotification',
    note: 'notifyMeWhenThereIsAnUpdateOnMyPolicyStatus',
    event: EventNameTrackEnum.PolicyStatusNotification,
    set: OfflineSettingService.setPolicyStatusNotification,
  },
  {
    field: 'isPromotionNewsNotification',
    title: 'promotionNewsNotification',
    note: 'notifyMeOnLatestInsuranceTrendsSuitablePromotionsAndNews',
    event: EventNameTrackEnum.PromotionNewsNotification,
    set: OfflineSettingService.setPromotionNewsNotification,
  },
  {
    field: 'isPersonalInformationNotification',
    title: 'personalInformationNotification',
    note: 'notifyMeOnUpdatesRelatedToMyPersonalInformation',
    event: EventNameTrackEnum.PersonalInformationNotification,
    set: OfflineSettingService.setPersonalInformationNotification,
  },
] as const

/** Which messages somebody wants. The senders go by it, so every change is told. */
export default function NotificationSetting() {
  useLanguage()
  const chosen = useRootSelector(OfflineSettingSelector.notificationSettingSelector)
  const identity = useRootSelector(AuthenticationSelectors.userIdSelector)
  // Runs on opening too, and again when the user changes, not just after a switch is pressed.
  useEffect(() => {
    // Sends all three states each time, the unchanged ones included, so a change of one switch
    // gives three events.
    for (const { event, field } of choices) {
      setCTCustomEvent(event, { identity, [EventPropsTrackEnum.Status]: chosen[field] })
    }
  }, [chosen, identity])

  return (
    <Screen
      header={<Header end={<SupportPill />} />}
      banner={<TableBanner picture={notificationSettingBannerImg} />}
    >
      <PageTitle title={I18n.notificationSetting} text={I18n.setupYourNotification} />
      <Card isList>
        <Rows>
          {choices.map(({ field, title, note, set }) => (
            <SwitchRow
              key={field}
              title={I18n[title]}
              note={I18n[note]}
              isOn={chosen[field]}
              onChange={set}
            />
          ))}
        </Rows>
      </Card>
    </Screen>
  )
}
