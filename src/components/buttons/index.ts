export { HandleDocsButton } from './HandleDocsButton'
export { HighlightSquareRoundButton } from './HighlightSquareRoundButton'
export { CircleBackButton } from './CircleBackButton'
export { SocialButton } from './SocialButton'
