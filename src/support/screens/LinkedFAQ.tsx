import { useParams } from '@/core/navigation'

import { Answer } from '../faq/Answer'
import { findQuestion, useFaq } from '../faq/faq'

/** The answer that a link leads to. */
export default function LinkedFAQ() {
  const { categoryId, faqId } = useParams<'DetailFAQDeepLinkScreen'>()
  return <Answer isInPlace question={findQuestion(useFaq(), categoryId, faqId)} />
}
