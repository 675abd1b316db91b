// Written by scripts/pictures/draw.mjs.
import page_10005_ENs_1 from './products/10005/en/10005-en-0.svg'
import page_10005_ENs_2 from './products/10005/en/10005-en-1.svg'
import page_10005_ENs_3 from './products/10005/en/10005-en-2.svg'
import page_10005_ENs_4 from './products/10005/en/10005-en-3.svg'
import page_10005_ENs_5 from './products/10005/en/10005-en-4.svg'
import page_10005_ENs_6 from './products/10005/en/10005-en-5.svg'
import page_10005_ENs_7 from './products/10005/en/10005-en-6.svg'
import page_10005_ENs_8 from './products/10005/en/10005-en-7.svg'
import page_10005_VIs_1 from './products/10005/vi/10005-vi-0.svg'
import page_10005_VIs_2 from './products/10005/vi/10005-vi-1.svg'
import page_10005_VIs_3 from './products/10005/vi/10005-vi-2.svg'
import page_10005_VIs_4 from './products/10005/vi/10005-vi-3.svg'
import page_10005_VIs_5 from './products/10005/vi/10005-vi-4.svg'
import page_10005_VIs_6 from './products/10005/vi/10005-vi-5.svg'
import page_10005_VIs_7 from './products/10005/vi/10005-vi-6.svg'
import page_10005_VIs_8 from './products/10005/vi/10005-vi-7.svg'
import page_30001_ENs_1 from './products/30001/en/30001-0-v2-en.svg'
import page_30001_ENs_2 from './products/30001/en/30001-1-v2-en.svg'
import page_30001_ENs_3 from './products/30001/en/30001-2-v2-en.svg'
import page_30001_ENs_4 from './products/30001/en/30001-3-v2-en.svg'
import page_30001_ENs_5 from './products/30001/en/30001-4-v2-en.svg'
import page_30001_ENs_6 from './products/30001/en/30001-5-v2-en.svg'
import page_30001_ENs_7 from './products/30001/en/30001-6-v2-en.svg'
import page_30001_VIs_1 from './products/30001/vi/30001-0-v2-vi.svg'
import page_30001_VIs_2 from './products/30001/vi/30001-1-v2-vi.svg'
import page_30001_VIs_3 from './products/30001/vi/30001-2-v2-vi.svg'
import page_30001_VIs_4 from './products/30001/vi/30001-3-v2-vi.svg'
import page_30001_VIs_5 from './products/30001/vi/30001-4-v2-vi.svg'
import page_30001_VIs_6 from './products/30001/vi/30001-5-v2-vi.svg'
import page_30001_VIs_7 from './products/30001/vi/30001-6-v2-vi.svg'
import page_30001_VIs_8 from './products/30001/vi/30001-7-v2-vi.svg'
import page_30002_SAME_EN_VI_1 from './products/30002/30002-0-v2.svg'
import page_30002_SAME_EN_VI_2 from './products/30002/30002-1-v2.svg'
import page_30002_SAME_EN_VI_3 from './products/30002/30002-2-v2.svg'
import page_30002_SAME_EN_VI_4 from './products/30002/30002-3-v2.svg'
import page_30002_SAME_EN_VI_5 from './products/30002/30002-4-v2.svg'
import page_30002_SAME_EN_VI_6 from './products/30002/30002-5-v2.svg'
import page_30002_SAME_EN_VI_7 from './products/30002/30002-6-v2.svg'
import page_30002_SAME_EN_VI_8 from './products/30002/30002-7-v2.svg'
import page_30002_SAME_EN_VI_9 from './products/30002/30002-8-v2.svg'
import page_VODADEDA_SAME_EN_VI_1 from './products/VODADEDA/SKGD-vi-0.svg'
import page_VODADEDA_SAME_EN_VI_2 from './products/VODADEDA/SKGD-vi-1.svg'
import page_VODADEDA_SAME_EN_VI_3 from './products/VODADEDA/SKGD-vi-2.svg'
import page_VODADEDA_SAME_EN_VI_4 from './products/VODADEDA/SKGD-vi-3.svg'
import page_VODADEDA_SAME_EN_VI_5 from './products/VODADEDA/SKGD-vi-4.svg'
import page_VODADEDA_SAME_EN_VI_6 from './products/VODADEDA/SKGD-vi-5.svg'
import page_VODADEDA_SAME_EN_VI_7 from './products/VODADEDA/SKGD-vi-6.svg'
import page_VODADEDA_SAME_EN_VI_8 from './products/VODADEDA/SKGD-vi-7.svg'
import page_30005_ENs_1 from './products/30005/en/30005-1-v2-en.svg'
import page_30005_ENs_2 from './products/30005/en/30005-2-v2-en.svg'
import page_30005_ENs_3 from './products/30005/en/30005-3-v2-en.svg'
import page_30005_ENs_4 from './products/30005/en/30005-4-v2-en.svg'
import page_30005_ENs_5 from './products/30005/en/30005-5-v2-en.svg'
import page_30005_ENs_6 from './products/30005/en/30005-6-v2-en.svg'
import page_30005_VIs_1 from './products/30005/vi/30005-1-v2-vi.svg'
import page_30005_VIs_2 from './products/30005/vi/30005-2-v2-vi.svg'
import page_30005_VIs_3 from './products/30005/vi/30005-3-v2-vi.svg'
import page_30005_VIs_4 from './products/30005/vi/30005-4-v2-vi.svg'
import page_30005_VIs_5 from './products/30005/vi/30005-5-v2-vi.svg'
import page_30005_VIs_6 from './products/30005/vi/30005-6-v2-vi.svg'

export const TNC_10005_ENs = [
  page_10005_ENs_1,
  page_10005_ENs_2,
  page_10005_ENs_3,
  page_10005_ENs_4,
  page_10005_ENs_5,
  page_10005_ENs_6,
  page_10005_ENs_7,
  page_10005_ENs_8,
]
export const TNC_10005_VIs = [
  page_10005_VIs_1,
  page_10005_VIs_2,
  page_10005_VIs_3,
  page_10005_VIs_4,
  page_10005_VIs_5,
  page_10005_VIs_6,
  page_10005_VIs_7,
  page_10005_VIs_8,
]
export const TNC_30001_ENs = [
  page_30001_ENs_1,
  page_30001_ENs_2,
  page_30001_ENs_3,
  page_30001_ENs_4,
  page_30001_ENs_5,
  page_30001_ENs_6,
  page_30001_ENs_7,
]
export const TNC_30001_VIs = [
  page_30001_VIs_1,
  page_30001_VIs_2,
  page_30001_VIs_3,
  page_30001_VIs_4,
  page_30001_VIs_5,
  page_30001_VIs_6,
  page_30001_VIs_7,
  page_30001_VIs_8,
]
export const TNC_30002_SAME_EN_VI = [
  page_30002_SAME_EN_VI_1,
  page_30002_SAME_EN_VI_2,
  page_30002_SAME_EN_VI_3,
  page_30002_SAME_EN_VI_4,
  page_30002_SAME_EN_VI_5,
  page_30002_SAME_EN_VI_6,
  page_30002_SAME_EN_VI_7,
  page_30002_SAME_EN_VI_8,
  page_30002_SAME_EN_VI_9,
]
export const TNC_VODADEDA_SAME_EN_VI = [
  page_VODADEDA_SAME_EN_VI_1,
  page_VODADEDA_SAME_EN_VI_2,
  page_VODADEDA_SAME_EN_VI_3,
  page_VODADEDA_SAME_EN_VI_4,
  page_VODADEDA_SAME_EN_VI_5,
  page_VODADEDA_SAME_EN_VI_6,
  page_VODADEDA_SAME_EN_VI_7,
  page_VODADEDA_SAME_EN_VI_8,
]
export const TNC_30005_ENs = [
  page_30005_ENs_1,
  page_30005_ENs_2,
  page_30005_ENs_3,
  page_30005_ENs_4,
  page_30005_ENs_5,
  page_30005_ENs_6,
]
export const TNC_30005_VIs = [
  page_30005_VIs_1,
  page_30005_VIs_2,
  page_30005_VIs_3,
  page_30005_VIs_4,
  page_30005_VIs_5,
  page_30005_VIs_6,
]

export const TNC_LOCAL_ASSETS_PRELOAD = [
  ...TNC_10005_ENs,
  ...TNC_10005_VIs,
  ...TNC_30001_ENs,
  ...TNC_30001_VIs,
  ...TNC_30002_SAME_EN_VI,
  ...TNC_VODADEDA_SAME_EN_VI,
  ...TNC_30005_ENs,
  ...TNC_30005_VIs,
]
