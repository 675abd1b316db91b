import { EbaoLanguageEnum } from '@/backend'
import { inLanguage } from '@/core/language'

/** The `LangId` of a request: the gateway answers in one language. */
export const gatewayLanguage = () => inLanguage(EbaoLanguageEnum.Vietnamese, EbaoLanguageEnum.English)
