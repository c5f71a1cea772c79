import type { RouteName } from '#/shell/sales/routeNames';
import type { AssessmentSummary, Coverage, TargetFigure } from './records';

/** One target of the assessment, or two to switch between. */
export interface TargetCard {
  title: string;
  caption: string;
  figures: { name?: string; figure?: TargetFigure }[];
  /** People and teams take the place of figures. */
  coverage?: Coverage;
  /** The page with the whole target. */
  page: RouteName;
  params?: { action: string };
}

/** The targets that apply to the user. */
export function targetCards(summary: AssessmentSummary): TargetCard[] {
  const { base_visit, new_reborn_visit, pool_visit, driver_visit, valid_acc, value_acc, acc_cover } = summary;
  const cards: (TargetCard | undefined)[] = [
    base_visit && {
      title: '基础拜访',
      caption: '周日均目标',
      figures: [
        { name: '有效拜访', figure: base_visit.valid_visit },
        { name: '价值拜访', figure: base_visit.value_visit },
      ],
      page: 'ViewBaseVisitAim',
    },
    new_reborn_visit && {
      title: '新开复活',
      caption: '周目标',
      figures: [
        { name: '新开复活', figure: new_reborn_visit.new_reborn },
        { name: '新开复活留存', figure: new_reborn_visit.new_reborn_remain },
      ],
      page: 'ViewNewResurgent',
    },
    pool_visit && {
      title: '私海拜访',
      caption: '月目标',
      figures: [{ figure: pool_visit }],
      page: 'ViewPrivateVisitAim',
    },
    driver_visit && {
      title: '拜访天数',
      caption: '周目标',
      figures: [{ figure: driver_visit.days_visit }],
      page: 'ViewDriverVisitDetail',
      params: { action: 'visit.days' },
    },
    driver_visit && {
      title: '基础拜访',
      caption: '周目标',
      figures: [
        { name: '拜访客户', figure: driver_visit.client_visit },
        { name: '拜访覆盖', figure: driver_visit.cover_visit },
      ],
      page: 'ViewDriverVisitDetail',
    },
    valid_acc && {
      title: '有效陪访',
      caption: '周目标',
      figures: [
        { name: '天数', figure: valid_acc.days },
        { name: '次数', figure: valid_acc.nums },
      ],
      page: 'ViewManageWardenDetail',
      params: { action: 'valid_acc.days' },
    },
    value_acc && {
      title: '价值陪访',
      caption: '周目标',
      figures: [{ figure: value_acc }],
      page: 'ViewManageWardenDetail',
      params: { action: 'value_acc.default' },
    },
    acc_cover && {
      title: '陪访覆盖',
      caption: '月目标',
      figures: [],
      coverage: acc_cover,
      page: 'ViewManageWardenDetail',
      params: { action: Number(acc_cover.acc_type) === 2 ? 'acc_cover.salemanager' : 'acc_cover.manager' },
    },
  ];
  return cards.filter(card => card !== undefined);
}
