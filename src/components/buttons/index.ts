export { HandleDocsButton } from './HandleDocsButton'
export {
  BorderButton,
  BorderlessButton,
  HighlightSquareRoundButton,
  SolidButton,
  SolidRoundButton,
  SquareRoundButton,
} from './namedLooks'
export { CircleBackButton, CircleCameraButton } from './roundButtons'
export { SocialButton } from './SocialButton'
