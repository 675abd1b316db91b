/*
 * Shows one of two notices before an account change, and its foot button leads to the screen where
 * that change starts. The route's `type` picks one entry of a table, and picture, texts, button
 * title and next step are all read from that entry, so they can't get mixed up. The entries hold
 * text keys, which are looked up in `I18n` while rendering.
 */
import { infoUpdateNoticeBanner, phoneNumberUpdateNoticeBanner } from '@/assets/image/banner'
import { Button, Header, HtmlText, PageTitle, Screen, Stack, SupportPill, Text } from '@/components'
import { contactHotline } from '@/core/constants'
import { globalNavigate, ScreenEnum, useParams } from '@/core/navigation'
import { fill, I18n, useLanguage } from '@/i18n'

import { TableBanner } from '@/components/banners'
import { AccountInfoFlowEnum } from '../flows'

/**
 * `as const` keeps the keys as literal types; without it they would widen to plain strings.
 */
const notices = {
  information: {
    picture: infoUpdateNoticeBanner,
    title: 'informationUpdateNotice',
    note: 'subInformationUpdateNotice',
    heading: 'bodyInformationUpdateNotice',
    body: 'bodyDescInformationUpdateNotice',
    answer: 'okGotIt',
    goOn: () => globalNavigate(ScreenEnum.AccountUpdateInformation),
  },
  phoneNumber: {
    picture: phoneNumberUpdateNoticeBanner,
    title: 'phoneNumberUpdateNotice',
    note: 'subPhoneNumberUpdateNotice',
    heading: 'bodyPhoneNumberUpdateNotice',
    body: 'bodyDescPhoneNumberUpdateNotice',
    answer: 'continue',
    goOn: () =>
      globalNavigate(ScreenEnum.AccountCheckCurrentMPin, {
        type: AccountInfoFlowEnum.changeAccountPhoneNumber,
      }),
  },
} as const

/** Says what a change will not do, before it is made. */
export default function AccountUpdateNotice() {
  useLanguage()
  const { type } = useParams<'AccountUpdateNotice'>()
  // Every other type lands on the information notice, so a new kind of notice needs its own test
  // here as well as an entry above.
  const notice = notices[type === AccountInfoFlowEnum.phoneNumberUpdateNotice ? 'phoneNumber' : 'information']
  return (
    <Screen
      isPaper
      header={<Header end={<SupportPill />} />}
      banner={<TableBanner picture={notice.picture} />}
      foot={<Button title={I18n[notice.answer]} onPress={notice.goOn} />}
    >
      <PageTitle title={I18n[notice.title]} text={I18n[notice.note]} />
      <Stack>
        <Text look="name">{I18n[notice.heading]}</Text>
        <HtmlText look="body" html={fill(I18n[notice.body], { '{hotline}': contactHotline })} />
      </Stack>
    </Screen>
  )
}
