export { CalendarList, type CalendarListProps, type ChosenDays } from './CalendarList';
export * from './dates';
export * from './marks';
export {
  type CalendarSheetOptions,
  calendarSheet,
  PopupCalendarList,
  type PopupCalendarListProps,
  popupCalendarList,
} from './PopupCalendarList';
