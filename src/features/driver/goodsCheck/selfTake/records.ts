import type { ServerButtonGrid } from '#/shell/driver/widgets/serverRecords';
import type { GoodsListAnswer } from '../warehouse/records';

export interface SelfTakeAnswer extends GoodsListAnswer {
  handleButtons?: ServerButtonGrid;
  /** Missing while no channel is bound. */
  channelCode?: string;
}
