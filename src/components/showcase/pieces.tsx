/*
 * Builds a table from a piece's name to a function that draws it, with sample data written in
 * place and many handlers that do nothing. The tab strip holds its selected index, and each dialog
 * gets an open flag of its own, so opening one leaves the others as they are. Toasts hold no state
 * here, as pressing a link simply calls showToast. Entries take no props, so drawing the table
 * needs only its names and functions.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { docIconImg, warnInfoIcon } from '@/assets/image/icon'
import { policyClaimBannerImg } from '@/assets/image/policy-claim'
import { reviewInformationBannerImg } from '@/assets/image/register-flow'
import { emptyPolicyImg } from '@/assets/image/policy'
import { showToast, ToastEnum } from '@/core/toast'
import { Colors, Sizes } from '@/theme'

import { Button } from '../Button'
import {
  BorderButton,
  BorderlessButton,
  CircleBackButton,
  CircleCameraButton,
  HandleDocsButton,
  HighlightSquareRoundButton,
  SolidButton,
  SquareRoundButton,
} from '../buttons'
import { PageBanner, StageBanner } from '../Banner'
import { Card } from '../Card'
import { Chip } from '../Chip'
import { CheckItemButton, Consent, GenderGroup, RadioButton } from '../choices'
import { AlertDialogComponent } from '../dialogs/AlertDialog'
import { CustomBottomSheet } from '../dialogs/CustomBottomSheet'
import * as errorPopups from '../dialogs/errorPopups'
import { TooltipModal } from '../dialogs/TooltipModal'
import { Header, HeaderAction, SupportPill } from '../Header'
import { SeparateLine, TearLine } from '../lines'
import { Link } from '../Link'
import { Notice } from '../Notice'
import { MenuRow } from '../MenuRow'
import { Message } from '../NoticePage'
import { Picture } from '../Picture'
import { ProgressBar } from '../ProgressBar'
import { ProgressStrip } from '../ProgressStrip'
import { DataRow, ItemRow, Rows, TotalRow } from '../rows'
import { SectionTitle } from '../SectionTitle'
import { Skeleton } from '../Skeleton'
import { TabStrip } from '../TabStrip'
import { Tag } from '../Tag'
import { Text } from '../Text'
import { TextLink } from '../TextLink'
import { textLooks, type TextLook } from '../textLooks'

import { fieldPieces } from './fieldPieces'

const nothing = () => {}

/** Opens what lies over the screen. */
function Opener({
  title,
  children,
}: {
  title: string
  /**
   * Called on every render, closed or open: first with false, then with true after the link is
   * pressed, and with false again once close has run. The layer is therefore part of the tree from
   * the start and must itself show nothing while isOpen is false.
   */
  children: (isOpen: boolean, close: () => void) => ReactNode
}) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <Link title={title} onPress={() => setIsOpen(true)} />
      {children(isOpen, () => setIsOpen(false))}
    </>
  )
}

/**
 * The strip is given its selection from outside, so the index must live here for a press to show.
 * It counts from 0 in the order of titles: 0 is 'Tất cả' and 3 is 'Chờ xử lý'.
 */
function Tabs() {
  const [selected, setSelected] = useState(0)
  return (
    <TabStrip
      titles={['Tất cả', 'Hiệu lực', 'Hết hạn', 'Chờ xử lý']}
      selected={selected}
      onSelect={setSelected}
    />
  )
}

/**
 * The type of a toast also becomes its React key and link title further down, so no two rows may
 * share one. as const keeps each type and text exact rather than widened.
 */
const toasts = [
  { type: ToastEnum.AddedWishlist, text1: 'Added to Wishlist', text2: 'Hide' },
  { type: ToastEnum.Warning, text1: 'Network connection lost', text2: 'Hide' },
  { type: ToastEnum.ErrorSystem, text1: 'Upload failed', text2: 'Contact' },
  { type: ToastEnum.SignUpToast, text1: 'Sign up successfully', text2: 'Hide' },
  { type: ToastEnum.RemovePhotoClaim, text1: 'Your photo has been removed', text2: 'Undo' },
] as const

/** Every piece of the kit in its states. */
export const pieces: Record<string, () => ReactNode> = {
  // Goes through textLooks itself, so a look added there turns up here without a change.
  // Object.keys gives plain strings, hence the cast back to TextLook. Capitals with stacked marks
  // reach higher than plain ones, so the sample shows up a line height that is too tight.
  Texts: () => (
    <Card>
      {(Object.keys(textLooks) as TextLook[]).map((look) => (
        <Text key={look} look={look}>
          {look} Ấm Ứng Đỗ Nghĩa
        </Text>
      ))}
    </Card>
  ),
  Headers: () => (
    <View style={styles.edgeToEdge}>
      <Header end={<HeaderAction title="Cancel" onPress={nothing} />} />
      <ProgressStrip steps={5} current={4} />
      <StageBanner
        picture={reviewInformationBannerImg}
        product="Chăm sóc sức khoẻ gia đình"
        stage="Xem lại và xác nhận"
      />
      <Header end={<SupportPill />} />
      <PageBanner
        picture={policyClaimBannerImg}
        height={150}
        title="Bồi thường"
        text="Quản lý tất cả yêu cầu của bạn"
      />
    </View>
  ),
  // The disabled Continue gets no handler at all. In the rows, grows shares out the width: Cancel
  // and Skip take equal halves, while Submit takes what Male and Female leave. The handler's prop
  // differs: HandleDocsButton, SolidButton, BorderButton and BorderlessButton take action, the
  // others onPress.
  Buttons: () => (
    <Card isForm style={styles.column}>
      <Button title="Continue" onPress={nothing} />
      <Button title="Continue" disabled />
      <View style={styles.row}>
        <Button look="second" title="Cancel" style={styles.grows} onPress={nothing} />
        <Button look="plain" title="Skip" style={styles.grows} onPress={nothing} />
      </View>
      <View style={styles.row}>
        <SquareRoundButton title="Submit" disabled={false} style={styles.grows} onPress={nothing} />
        <HighlightSquareRoundButton title="Male" isSelected onPress={nothing} />
        <HighlightSquareRoundButton title="Female" onPress={nothing} />
      </View>
      <HandleDocsButton icon={docIconImg} title="Download Policy" subTitle="PDF, 1.2 MB" action={nothing} />
      <View style={styles.row}>
        <CircleBackButton isOnPaper onPress={nothing} />
        <CircleBackButton onPress={nothing} />
        <CircleCameraButton onPress={nothing} />
        <Button look="small" title="+ Add" onPress={nothing} />
        <Button look="smallSecond" title="Add" onPress={nothing} />
      </View>
      <SolidButton title="SolidButton" action={nothing} marginBottom={1} />
      <BorderButton title="BorderButton" action={nothing} noMargin />
      <BorderlessButton title="BorderlessButton" action={nothing} noMargin />
      <Link title="Forgot mPin" isLeadingAway onPress={nothing} />
    </Card>
  ),
  // The choices are fixed in the samples and the handlers do nothing, so no press changes what is
  // passed in: Consent is given isAccepted again on every render. The quoted space before the link
  // is needed because JSX drops a space at the end of a line.
  Choices: () => (
    <Card isForm>
      <GenderGroup name="Gender" groups={[{ title: 'Male' }, { title: 'Female', isSelected: true }]} />
      <GenderGroup readonly groups={[{ title: 'Male' }, { title: 'Female', isSelected: true }]} />
      <RadioButton info={{ title: 'One choice of its own', isSelected: true, isBoldTitle: true }} />
      <CheckItemButton info={{ title: 'Fire', titleVn: 'Cháy nổ', isSelected: true }} />
      <CheckItemButton info={{ title: 'Flood', titleVn: 'Ngập lụt' }} />
      <Consent name="I agree to the Terms & Conditions" isAccepted onChange={nothing}>
        I agree to the{' '}
        <TextLink onPress={nothing}>Terms & Conditions and Policy on Personal Data Protection</TextLink>
      </Consent>
      <View style={styles.row}>
        <Chip title="Filter" sign="filter" onPress={nothing} />
        <Chip title="Promotion" isSelected onPress={nothing} />
        <Chip title="Premium" endSign="sort" onPress={nothing} />
      </View>
    </Card>
  ),
  ...fieldPieces,
  Tabs: () => <Tabs />,
  // The address stands in braces because a quoted JSX attribute would keep \n as two characters
  // instead of breaking the line. Amounts are ready-made texts and nothing adds them up, so a
  // changed item needs its total changed by hand: 480,700 + 50,000 gives the 530,700 above.
  Rows: () => (
    <View>
      <SectionTitle
        title="Bên mua bảo hiểm"
        end={<Link isSmall title="Xem tất cả" isLeadingAway onPress={nothing} />}
      />
      <Card isList>
        <Rows>
          <DataRow label="Họ và tên" value="Nguyễn Thị Mai" kind="identity" />
          <DataRow label="Ngày sinh" value="12/03/1990" />
          <DataRow
            label="Địa chỉ"
            value={'12/4 Nguyễn Thị Minh Khai,\nPhường Đa Kao, Quận 1,\nTP. Hồ Chí Minh'}
          />
          <DataRow
            label="Phí bảo hiểm"
            value="2.250.000 đ"
            kind="amount"
            isStruck
            note="(Sau khi giảm 10%)"
          />
        </Rows>
      </Card>
      <SectionTitle title="Payment Summary" />
      <Card>
        <TotalRow label="Total premium" value="530,700 đ" />
        <TearLine />
        <ItemRow label="Compulsory Car Insurance" value="480,700 đ" note="VAT included" />
        <ItemRow label="Driver and passenger accident" value="50,000 đ" note="for 5 seats" />
        <SeparateLine title="Or" />
        <View style={styles.row}>
          <Tag title="Sức khoẻ" />
          <Tag title="-10%" look="discount" />
          <Tag title="Chỉ dành cho huỷ hợp đồng" look="hint" />
        </View>
        <ProgressBar name="Tiến độ" share={0.6} />
      </Card>
    </View>
  ),
  Menu: () => (
    <Card isList>
      <MenuRow icon={docIconImg} title="Documents" onPress={nothing} />
      <MenuRow
        icon={warnInfoIcon}
        title="Refund"
        end={<Tag title="New" look="hint" />}
        isLast
        onPress={nothing}
      />
    </Card>
  ),
  // JSX folds the line break after "progress" into one space, so the sentence runs on. The
  // deadline is plain text, and nothing here counts down to it.
  Notice: () => (
    <Notice icon={<Picture source={warnInfoIcon} size={18} />}>
      Please complete your payment before: <Text semibold>23:54 - 30/06/2025</Text> otherwise your progress
      will be cancelled
    </Notice>
  ),
  Loading: () => <Skeleton />,
  Empty: () => (
    <Card>
      <Message
        picture={emptyPolicyImg}
        title="You don’t have any policy yet."
        text="Let us protect your loved one in a snap!"
        answers={[{ title: 'Get Protection Now', onPress: nothing }]}
      />
    </Card>
  ),
  // position stands before the spread, so top is a default that a row with its own position would
  // override. The link shows the value of type, not the toast's text.
  Toasts: () => (
    <View style={styles.row}>
      {toasts.map((toast) => (
        <Link key={toast.type} title={toast.type} onPress={() => showToast({ position: 'top', ...toast })} />
      ))}
    </View>
  ),
  // Every runtime export of errorPopups becomes a link with its popup, so that module must export
  // nothing but components that take visible and onClose. In the alert both buttons run the same
  // close, so the choice between them has no further effect here.
  Dialogs: () => (
    <View style={styles.row}>
      {Object.entries(errorPopups).map(([name, Popup]) => (
        <Opener key={name} title={name}>
          {(visible, close) => <Popup visible={visible} onClose={close} />}
        </Opener>
      ))}
      <Opener title="AlertDialogComponent">
        {(visible, close) => (
          <AlertDialogComponent
            isModalVisible={visible}
            isNoImage
            title="The picture is invalid"
            subTitle="Please try to scan your picture again"
            positiveButtonText="Try Again"
            onPressPositive={close}
            negativeButtonText="Cancel"
            onPressNegative={close}
          />
        )}
      </Opener>
      <Opener title="TooltipModal">
        {(visible, close) => (
          <TooltipModal visible={visible} onOkButton={close}>
            <Text look="body">The name as it stands on your citizen card.</Text>
          </TooltipModal>
        )}
      </Opener>
      <Opener title="CustomBottomSheet">
        {(visible, close) => (
          <CustomBottomSheet visible={visible} onClose={close} title="Sort by">
            <Text look="body">Content</Text>
          </CustomBottomSheet>
        )}
      </Opener>
    </View>
  ),
}

/**
 * edgeToEdge cancels a side inset of Sizes.Medium; with another inset around it, the headers would
 * fall short of the edge or overhang it.
 */
const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -Sizes.Medium },
  column: { gap: Sizes.Regular, backgroundColor: Colors.White },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Sizes.Regular },
  grows: { flex: 1 },
})
