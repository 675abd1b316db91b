import type { Text } from './catalogue/subCategories.ts'

interface DocumentKind {
  /** Compared with what the app knows: "Term & Condition" opens the pages of the terms. */
  code: string
  name: Text
  isBuiltIn?: boolean
}

/** The documents of every product, by the name that the gateway gives them. */
export const documents: Record<string, DocumentKind> = {
  TermsAndConditions: {
    code: 'Term & Condition',
    name: ['Terms and Conditions', 'Điều khoản và Điều kiện'],
    isBuiltIn: true,
  },
  ClaimGuide: { code: 'Claim Guide', name: ['Claim guideline', 'Hướng dẫn yêu cầu bồi thường'] },
  Exclusions: { code: 'Exclusions', name: ['Exclusions', 'Điều khoản loại trừ'] },
}

export const documentId = (productId: string, name: string, language: 'en' | 'vi') =>
  [productId, name, language].join('~')
