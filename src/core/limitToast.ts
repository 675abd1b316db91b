import { fill, I18n } from '@/i18n'

import { showToast, ToastEnum, ToastPositionEnum } from './toast'

/** Tells that a list of the user's is full. */
export const showLimit = (limit: number) =>
  showToast({
    type: ToastEnum.Warning,
    position: ToastPositionEnum.Bottom,
    text1: fill(I18n.exceedTheAllowedAmount, { '{%s%}': limit }),
    text2: I18n.hide,
  })
