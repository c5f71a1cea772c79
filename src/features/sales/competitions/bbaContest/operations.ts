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

export const bbaContestOperations = {
  getColumn: operation<BBAColumn[]>({ loading: false }),
  /** The months of a column, the latest last; without one, those that have CAR values. */
  getBBASearchButton: operation<BBAMonth[], { type?: Id }>({ loading: false }),
  getBBAList: operation<BBARanking, Pick<BBAMonth, 'key' | 'type'>>(),
  getMedalList: operation<BBARanking>(),
  /** Whether the user may see how his CAR value comes about. */
  processQuotaIsShow: operation<{ process_quota_is_show?: boolean | number }>({ loading: false }),
  getProcessQuotaInfo: operation<CarQuotaInfo, OfScene>(),
  getMedalSill: operation<{ medal_sill?: CarCellInfo[] }, OfScene>(),
  getPollenScene: operation<PollenScene[]>(),
  getPollenInfo: operation<CarGroup[], OfScene>(),
};
