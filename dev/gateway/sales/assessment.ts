import { assessmentOperations } from '#/features/sales/assessment/operations';
import type { TargetFigure, TargetSlot } from '#/features/sales/assessment/records';
import { type Handlers, salesAnswersTo } from '../sample';

const weekdays = ['周一', '周二', '周三', '周四', '周五', '周六'];
const weeks = ['12.01-12.07', '12.08-12.14', '12.15-12.21', '12.22-12.28'];

const slots = (names: string[], values: number[]): TargetSlot[] =>
  names.map((desc, index) => ({ desc, real_value: values[index] ?? 0, is_show: index < values.length }));

const figure = (target_value: number, real_value: number, week_list?: TargetSlot[]): TargetFigure => ({
  target_value,
  real_value,
  week_list,
});

/** People or teams, of which the first ones are reached. */
const covered = (names: string[], count: number): TargetSlot[] =>
  names.map((desc, index) => ({ desc, is_show: index < count ? 1 : 0 }));

export default (): Handlers =>
  salesAnswersTo(assessmentOperations, {
    getDeduction(_, { positions }) {
      const isManager = positions[0].role_name !== '销售';
      const common = { document_url: '/gateway/sales-h5/knowledges/assessment', is_protect: 1 };
      if (isManager)
        return {
          ...common,
          is_protect: 0,
          deduction_money: '120.00',
          valid_acc: {
            days: figure(3, 2, slots(weekdays, [1, 0, 1])),
            nums: figure(10, 12, slots(weekdays, [4, 0, 8])),
          },
          value_acc: figure(2, 1, slots(weeks, [2, 1, 0])),
          acc_cover: {
            ...figure(6, 4),
            acc_type: 2,
            acc_list: covered(['望京组', '国贸组', '双井组', '亚运村组', '中关村组', '五道口组'], 4),
          },
        };
      return {
        ...common,
        deduction_money: '60.00',
        base_visit: {
          valid_visit: figure(8, 6, slots(weekdays, [8, 3, 10])),
          value_visit: figure(3, 3, slots(weekdays, [3, 0, 5])),
        },
        new_reborn_visit: {
          new_reborn: figure(4, 1, slots(weeks, [4, 2, 1])),
          new_reborn_remain: figure(2, 0, slots(weeks, [0, 0])),
        },
        pool_visit: figure(120, 86),
        driver_visit: {
          days_visit: figure(5, 3, slots(weekdays, [1, 1, 1])),
          client_visit: figure(30, 21),
          cover_visit: figure(20, 20),
        },
      };
    },
  });
