import type { PageParams } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { assessmentOperations } from '../operations';

const { getBaseVisitDetail, getNewRebornDetail, getPoolVisitDetail, getDriverVisitDetail, getAccDetail } =
  callsOf(assessmentOperations);

export interface Target {
  title: string;
  /** What the service knows it by; tabs where there are several. */
  parts: { label: string; action?: string; unit: string }[];
  load: typeof getAccDetail;
  caption: string;
  /** Opens on the latest period in place of the first one. */
  opensLatest?: boolean;
  /** Shows people or teams in place of figures. */
  covers?: boolean;
  /** What can be exchanged, in words. */
  exchanges?: string;
}

const part = (label: string, action?: string, unit = '个') => ({ label, action, unit });
const visits = { title: '拜访目标', load: getDriverVisitDetail, caption: '周目标' };

const targets: Record<string, Target[]> = {
  ViewBaseVisitAim: [
    {
      title: '基础拜访目标',
      parts: [part('有效拜访', 'base.valid'), part('价值拜访', 'base.value')],
      load: getBaseVisitDetail,
      caption: '周日均目标',
      opensLatest: true,
      exchanges: '可用价值拜访数',
    },
  ],
  ViewNewResurgent: [
    {
      title: '新开复活目标',
      parts: [part('新开复活', 'new_reborn.default'), part('新开复活留存', 'new_reborn.remain')],
      load: getNewRebornDetail,
      caption: '周目标',
    },
  ],
  ViewPrivateVisitAim: [
    { title: '私海拜访目标', parts: [part('私海拜访')], load: getPoolVisitDetail, caption: '月目标' },
  ],
  ViewDriverVisitDetail: [
    { ...visits, parts: [part('拜访客户', 'visit.client'), part('拜访覆盖', 'visit.cover')] },
    { ...visits, parts: [part('拜访天数', 'visit.days')] },
  ],
  ViewManageWardenDetail: [
    {
      title: '有效陪访目标',
      parts: [part('天数', 'valid_acc.days', '天'), part('次数', 'valid_acc.nums', '次')],
      load: getAccDetail,
      caption: '周目标',
      opensLatest: true,
      exchanges: '可用价值陪访数',
    },
    {
      title: '价值陪访目标',
      parts: [part('价值陪访', 'value_acc.default', '天')],
      load: getAccDetail,
      caption: '周目标',
      exchanges: '可用价值陪访数',
    },
    ...['acc_cover.salemanager', 'acc_cover.manager'].map(action => ({
      title: '陪访覆盖',
      parts: [part('陪访覆盖', action, '天')],
      load: getAccDetail,
      caption: '月目标',
      covers: true,
    })),
  ],
};

/** The target that a page shows, and which part of it first. */
export function targetOf(routeName: string, { action }: PageParams = {}) {
  for (const target of targets[routeName] ?? []) {
    const place = target.parts.findIndex(known => known.action === action);
    if (place >= 0) return { target, place };
  }
  return { target: targets[routeName][0], place: 0 };
}
