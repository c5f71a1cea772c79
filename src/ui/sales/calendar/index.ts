export { DateRangeView, type DateRangeViewProps } from './DateRangeView';
export { WeekCalendar, type WeekCalendarProps } from './WeekCalendar';
