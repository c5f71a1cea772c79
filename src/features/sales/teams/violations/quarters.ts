import dayjs from 'dayjs';
import { dayKey } from '#/ui/common/calendar/dates';

const names = ['一', '二', '三', '四'];

/** The quarter of a day and the three before it, each with its first day. */
export const quartersUpTo = (day: Date) =>
  [0, 1, 2, 3].map(back => {
    const month = dayjs(day).subtract(3 * back, 'month');
    const quarter = Math.floor(month.month() / 3);
    return {
      label: `${month.year()}年第${names[quarter]}季度`,
      value: dayKey(month.startOf('month').month(3 * quarter)),
    };
  });
