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

export const mineOperations = {
  userCenterLayout: operation<MineLayout>({ loading: false }),
  rankingEntry: operation<{ entry_is_show?: boolean | number | string; entry_list?: Ranking[] }>(),
  getPersonCenterData: operation<Violations>(),
  getUserExpenses: operation<Funds>(),
  getCouponReview: operation<CouponReview>(),

  getPersonCenterQuotaData: operation<FigureGroup[]>(),
  getDiyQuota: operation<ChoiceGroup[]>(),
  saveDiyQuota: operation(),

  getHeadImgList: operation<HeadImage[]>(),
  /** Answers a message for the user. */
  setUserHeadImg: operation<string>(),
};
