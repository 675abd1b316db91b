/*
 * Asks before signing out; only 'yesSignOut' carries an answer.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({
  title: 'areYouSureYouWantToSignOut',
  answers: [{ title: 'yesSignOut', answer: true }, { title: 'staySignedIn' }],
})
