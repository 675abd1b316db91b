import { questionDialog } from '@/components/dialogs/dialogRow'

/** Some products are sold in Vietnamese only. */
export default questionDialog({
  title: 'thisProductApplyOnlyForVietnamese',
  text: 'tavWillChangeToVietnameseLanguageIfYouWantToContinue',
  isInRow: true,
  answers: [
    { title: 'back', look: 'second' },
    { title: 'continue', answer: true, look: 'main' },
  ],
})
