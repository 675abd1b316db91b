export * from './address'
export { PageBanner, StageBanner } from './Banner'
export { Button, type ButtonLook, type ButtonProps } from './Button'
export {
  BorderButton,
  BorderlessButton,
  CircleBackButton,
  CircleCameraButton,
  HandleDocsButton,
  HighlightSquareRoundButton,
  SocialButton,
  SolidButton,
  SolidRoundButton,
  SquareRoundButton,
} from './buttons'
export { Card } from './Card'
export { Chip } from './Chip'
export {
  CheckItemButton,
  ChoiceGroup,
  ChoiceRow,
  Consent,
  GenderGroup,
  RadioButton,
  RadioButtonFilterGroup,
  type ChoiceItem,
} from './choices'
export { CloseButton } from './CloseButton'
export { Cloth } from './Cloth'
export * from './codes'
export * from './countdown'
export * from './dates'
export { DefaultStatusBar } from './DefaultStatusBar'
export { ActionModal } from './dialogs/ActionModal'
export { AlertDialogComponent } from './dialogs/AlertDialog'
export { CommonToolTip } from './dialogs/CommonToolTip'
export { CustomBottomSheet } from './dialogs/CustomBottomSheet'
export { Drawer } from './dialogs/Drawer'
export { messageDialog } from './dialogs/dialogRow'
export { MessageDialog, type Answer } from './dialogs/MessageDialog'
export { Covered, useModalRule } from './dialogs/modalRule'
export { TooltipModal } from './dialogs/TooltipModal'
export * from './documents'
export * from './fields'
export {
  BankTransferNavBar,
  CustomHeader,
  Header,
  HeaderAction,
  HeaderBack,
  ProductNavBar,
  SupportPill,
} from './Header'
export { HtmlText } from './HtmlText'
export { LangDropDown } from './LangDropDown'
export { SeparateLine, SlimLine, TearLine } from './lines'
export { Link } from './Link'
export { CustomsActivityIndicatorComponent } from './Loader'
export { MenuRow } from './MenuRow'
export { Notice } from './Notice'
export { Message, noticePage, NoticePage } from './NoticePage'
export { PageDots } from './PageDots'
export * from './person'
export * from './pickers'
export { Picture, type PictureHandle } from './Picture'
export { Press, type PressProps } from './Press'
export { ProgressBar } from './ProgressBar'
export { ProgressStrip } from './ProgressStrip'
export { DataRow, ItemRow, Rows, TotalRow } from './rows'
export { Screen } from './Screen'
export { SectionTitle } from './SectionTitle'
export { Sign, type SignName } from './Sign'
export { Skeleton } from './Skeleton'
export { TabStrip } from './TabStrip'
export { ChipText, Tag } from './Tag'
export { AlignTextEnum, DecorationLineTextEnum, Text, TransformTextEnum, type TextProps } from './Text'
export { TextLink } from './TextLink'
export { ToastHost } from './ToastHost'
