/*
 * Shows the answer to a question handed over whole.
 */
import { useParams } from '@/core/navigation'

import { Answer } from '../faq/Answer'

export default function DetailFAQ() {
  return <Answer question={useParams<'DetailFAQ'>().faqItem} />
}
