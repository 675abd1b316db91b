import type { Text } from './catalogue/subCategories.ts'

/** A picture of a thing with words beside it; ";" parts the lines. */
export interface Banner {
  thing: string
  title: Text
  lines: Text
  /** Where it leads. */
  planId: string
}

/** They take turns at the top of the home screen. */
export const heroBanners: Record<string, Banner> = {
  family: {
    thing: 'meal',
    title: ['Everyone at table,;everyone safe.', 'Bữa cơm đủ mặt,;cả nhà yên tâm.'],
    lines: ['Family health;from 98,000 đ a month', 'Sức khỏe gia đình;từ 98.000 đ mỗi tháng'],
    planId: 'MIC-FH_1',
  },
  motorbike: {
    thing: 'scooter',
    title: ['Two minutes,;and off you go.', 'Chỉ hai phút,;lăn bánh ngay.'],
    lines: ['Motorbike insurance;from 66,000 đ a year', 'Bảo hiểm xe máy;từ 66.000 đ mỗi năm'],
    planId: 'NG_MC_1',
  },
  travel: {
    thing: 'plane',
    title: ['Go far,;come back happy.', 'Đi thật xa,;về thật vui.'],
    lines: ['International travel;from 110,000 đ a trip', 'Du lịch quốc tế;từ 110.000 đ mỗi chuyến'],
    planId: 'BLI-TR_1',
  },
}

/** The offers of the day, between the sections. */
export const flashBanners: Record<string, Banner> = {
  gift: {
    thing: 'gift',
    title: ['Buy 1, get 1', 'Mua 1 tặng 1'],
    lines: ['Motorbike insurance, today only', 'Bảo hiểm xe máy, hết hôm nay'],
    planId: 'NG_MC_1',
  },
  accident: {
    thing: 'plaster',
    title: ['20% off', 'Giảm 20%'],
    lines: ['Personal accident, this week only', 'Bảo hiểm tai nạn, chỉ trong tuần này'],
    planId: 'PVI-PA_1',
  },
}
