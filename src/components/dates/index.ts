export { Calendar } from './Calendar'
export { CalendarModal } from './CalendarModal'
export { DateField } from './DateField'
export { TimeField } from './TimeField'
