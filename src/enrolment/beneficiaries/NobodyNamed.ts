import { profileImg } from '@/assets/image/journey'
import { questionDialog } from '@/components/dialogs/dialogRow'

/** What happens without beneficiaries depends on the product, which gives the words. */
export default questionDialog({ picture: profileImg, answers: [{ title: 'okIGetIt', answer: true }] })
