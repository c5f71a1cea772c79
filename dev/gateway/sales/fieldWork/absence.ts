/*
 * Serves the reporting of absences: the choices for the form, the filing of a new absence and a
 * filtered, paged list. A salesperson's list starts from the same generated past entries, and new
 * ones go to its front. Reasons and statuses are kept as codes and become texts and colours only
 * in answerOf, when a list is answered.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { absenceOperations } from '#/features/sales/fieldWork/absence/operations';
import type { Absence } from '#/features/sales/fieldWork/absence/records';
import config from '#config';
import { type Handlers, pageOf, salesAnswersTo } from '../../sample';
import { ownOf } from '../whose';

const reasons: Record<string, string> = { 1: '事假', 2: '病假', 3: '年假', 10: '外出培训' };
const check_statuses: Record<string, string> = { 1: '审批中', 2: '已通过', 3: '已驳回' };
const colors: Record<string, string> = { 1: '#FF9600', 2: '#30C790', 3: '#FD615B' };

interface SampleAbsence {
  reason: string;
  status: string;
  from: string;
  to: string;
  filed: Dayjs;
}

const dayBefore = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');

/**
 * Index 2 starts 9 + 22 = 31 days ago, ends 31 - 2 = 29 days ago and is rejected; it was filed the
 * day before it starts.
 */
const past = Array.from({ length: 23 }, (_, index): SampleAbsence => {
  const from = 9 + index * 11;
  return {
    reason: Object.keys(reasons)[index % 4],
    status: index % 5 === 2 ? '3' : '2',
    from: dayBefore(from),
    to: dayBefore(from - (index % 3)),
    filed: dayjs()
      .subtract(from + 1, 'day')
      .hour(9)
      .minute(30),
  };
});

const answerOf = ({ reason, status, from, to, filed }: SampleAbsence, index: number): Absence => ({
  title: reasons[reason],
  from_dt: from,
  to_dt: to,
  create_time: filed.format('MM-DD HH:mm'),
  status_text: check_statuses[status],
  status_color: colors[status],
  detail_url: index % 4 === 3 ? '' : `${config.CRM_MOBILE}/report?day=${from}`,
});

export default (): Handlers => {
  // The array is copied so that unshift adds to one list and leaves past as it is.
  const absencesOf = ownOf(() => [...past]);
  return salesAnswersTo(absenceOperations, {
    getReportConfig: () => ({ reasons, check_statuses, tips: '请假三天以上需提前一周报备，并附上交接人。' }),
    submitReport({ reason = '', from_dt = '', to_dt = '' }, person) {
      absencesOf(person).unshift({ reason, status: '1', from: from_dt, to: to_dt, filed: dayjs() });
      return {};
    },
    getReportList({ reason, check_status, page, size }, person) {
      // A filter that is null or undefined falls back to the absence's own value and so matches.
      // Others are compared strictly with string codes, so the number 2 would match nothing.
      const found = absencesOf(person).filter(
        absence =>
          (reason ?? absence.reason) === absence.reason &&
          (check_status ?? absence.status) === absence.status,
      );
      return pageOf(found.map(answerOf), { pageNum: page, pageSize: size });
    },
  });
};
