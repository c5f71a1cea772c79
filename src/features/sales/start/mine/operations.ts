import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { Ranking } from '#/ui/sales/dataCards/RankHeader';
import type { CustomFigure } from '#/ui/sales/figureGrids/CustomData';
import type { CouponReview, FigureGroup, Funds, MineLayout, Violations } from './records';

/** Figures to choose from. Of a group, the first list holds those that are chosen. */
export interface ChoiceGroup {
  group_name?: string;
  group_en_name: string;
  quota_list?: { name?: string; desc?: string; itme_list?: CustomFigure[] }[];
}

export interface HeadImage {
  imgUrl: string;
  title?: string;
}

export interface RankQuery {
  range: string;
  date: string;
  quota: string;
}

/** What rankings can be chosen by, in three steps. */
export interface RankTitle {
  name?: string;
  name_en?: string;
  list?: { name?: string; name_key?: string; list?: { name?: string; name_en?: string }[] }[];
}

interface RankAnswer {
  data?: { titles?: RankTitle[]; [field: string]: unknown };
}

export const mineOperations = {
  userCenterLayout: operation<MineLayout, void>({ loading: false }),
  rankingEntry: operation<{ entry_is_show?: boolean | number | string; entry_list?: Ranking[] }, void>(),
  showRank: operation<{ rank_is_show?: boolean | number }, void>({ loading: false }),
  getRankList: operation<RankAnswer, RankQuery>(),
  getPersonCenterData: operation<Violations, void>(),
  getUserExpenses: operation<Funds, void>(),
  getCouponReview: operation<CouponReview, void>(),

  getPersonCenterQuotaData: operation<FigureGroup[], { date_type: Id }>(),
  getDiyQuota: operation<ChoiceGroup[], void>(),
  saveDiyQuota: operation<
    unknown,
    { quota_data: readonly Record<string, readonly (string | undefined)[]>[] }
  >(),

  getHeadImgList: operation<HeadImage[], void>(),
  /** Answers a message for the user. */
  setUserHeadImg: operation<string, { head_img: string }>(),
};
