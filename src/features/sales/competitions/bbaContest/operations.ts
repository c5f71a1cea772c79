import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type {
  BBAColumn,
  BBAMonth,
  BBARanking,
  CarCellInfo,
  CarGroup,
  CarQuotaInfo,
  PollenScene,
} from './records';

interface OfScene {
  scene_id: Id | undefined;
}

/** What the salespeople are ranked by; without it, the whole contest. */
interface OfColumn {
  type?: Id;
}

export const bbaContestOperations = {
  getColumn: operation<BBAColumn[], void>({ loading: false }),
  /** The months of a column, the latest last; without one, those that have CAR values. */
  getBBASearchButton: operation<BBAMonth[], OfColumn>({ loading: false }),
  getBBAList: operation<BBARanking, Pick<BBAMonth, 'key' | 'type'>>(),
  /** The rules, as a text. */
  getBBARule: operation<string, OfColumn>({ loading: false }),
  getMedalList: operation<BBARanking, void>(),
  /** Whether the user may see how his CAR value comes about. */
  processQuotaIsShow: operation<{ process_quota_is_show?: boolean | number }, void>({ loading: false }),
  getProcessQuotaInfo: operation<CarQuotaInfo, OfScene>(),
  getMedalSill: operation<{ medal_sill?: CarCellInfo[] }, OfScene>(),
  getPollenScene: operation<PollenScene[], void>(),
  getPollenInfo: operation<CarGroup[], OfScene>(),
};
