import { merchantPool, Pool } from '#/features/sales/blocks/merchantPool';

/** The salesperson's own merchants, with the filters that his list shares with the map of tomorrow's visits. */
export class OwnMerchants {
  /** How many there are, whatever he filters. */
  total = 0;
  readonly source = merchantPool(Pool.private, {
    onAnswer: total => {
      this.total = total;
    },
  });
}
