import { callHotline } from '@/core/links'
import { crash } from '@/platform/crash'

import { CrashlyticsEnum } from './names'

/** For whoever is at a loss. */
export function callSupporter() {
  crash.log(CrashlyticsEnum.CustomerCallHotlineSupporter)
  void callHotline()
}
