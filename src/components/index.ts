export { Button, type ButtonLook, type ButtonProps } from './Button'
export { Card } from './Card'
export { Chip } from './Chip'
export {
  CheckItemButton,
  ChoiceGroup,
  ChoiceRow,
  GenderGroup,
  RadioButton,
  RadioButtonFilterGroup,
  type ChoiceItem,
} from './choices'
export { DefaultStatusBar } from './DefaultStatusBar'
export {
  BankTransferNavBar,
  CustomHeader,
  Header,
  HeaderAction,
  HeaderBack,
  ProductNavBar,
  SupportPill,
} from './Header'
export { SeparateLine, SlimLine, TearLine } from './lines'
export { LangDropDown } from './LangDropDown'
export { Link } from './Link'
export { CustomsActivityIndicatorComponent } from './Loader'
export { Notice } from './Notice'
export { ProgressBar } from './ProgressBar'
export { ProgressStrip } from './ProgressStrip'
export { DataRow, ItemRow, Rows, TotalRow } from './rows'
export { Screen } from './Screen'
export { SectionTitle } from './SectionTitle'
export { Skeleton } from './Skeleton'
export { TabStrip } from './TabStrip'
export { ChipText, Tag } from './Tag'
export { HtmlText } from './HtmlText'
export { Press, type PressProps } from './Press'
export { Sign, type SignName } from './Sign'
export { AlignTextEnum, DecorationLineTextEnum, Text, TransformTextEnum, type TextProps } from './Text'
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
export { Cloth } from './Cloth'
export { ActionModal } from './dialogs/ActionModal'
export { AlertDialogComponent } from './dialogs/AlertDialog'
export { CommonToolTip } from './dialogs/CommonToolTip'
export { CustomBottomSheet } from './dialogs/CustomBottomSheet'
export { messageDialog } from './dialogs/dialogRow'
export { MessageDialog, type Answer } from './dialogs/MessageDialog'
export { useModalRule } from './dialogs/modalRule'
export { TooltipModal } from './dialogs/TooltipModal'
export { Message, noticePage, NoticePage } from './NoticePage'
export { Picture, type PictureHandle } from './Picture'
export { ToastHost } from './ToastHost'
export * from './address'
export * from './codes'
export * from './countdown'
export * from './dates'
export * from './fields'
export * from './pickers'
export * from './documents'
export * from './person'
