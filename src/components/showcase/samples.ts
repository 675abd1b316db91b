/*
 * Supplies the names and product texts that the showcase scenes share, and a handler without
 * effect. samples is a function, so inLanguage runs anew on each call; scenes call it while
 * rendering, where a constant would keep the language of load time.
 */
import { inLanguage } from '@/core/language'

export const nothing = () => {}

/** What people and products are called in the examples, in the current language. */
export const samples = () => ({
  person: 'Nguyễn Thị Mai',
  husband: 'Trần Quốc Bảo',
  number: '079190012345',
  product: inLanguage('Chăm sóc sức khoẻ gia đình', 'Family Health Care'),
  plan: inLanguage('Gói Vàng', 'Gold Plan'),
  planNote: inLanguage(
    'Điều trị nội trú, ngoại trú và tai nạn cho cả gia đình.',
    'Private rooms and direct billing at 180 hospitals.',
  ),
  carProduct: inLanguage('Bảo hiểm vật chất ô tô', 'Car Damage Insurance'),
  hospitalization: inLanguage('Điều trị nội trú do ốm đau, bệnh tật hoặc tai nạn', 'Hospitalization'),
  outpatient: inLanguage('Điều trị ngoại trú', 'Outpatient Benefit'),
  dental: inLanguage('Chăm sóc răng', 'Dental Benefit'),
  self: inLanguage('Bản thân', 'Myself'),
  relation: inLanguage('Chồng', 'Husband'),
})
