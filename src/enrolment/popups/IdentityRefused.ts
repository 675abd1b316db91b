/*
 * Asks for another scan; the title comes from the asker.
 */
import { questionDialog } from '@/components/dialogs/dialogRow'

export default questionDialog({ text: 'pleaseTryScanYourNIDAgain', answers: [{ title: 'ok', answer: true }] })
