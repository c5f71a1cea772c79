import type { merchantPool } from '#/features/sales/blocks/merchantPool';

/** The salesperson's own merchants, with the filters that his list shares with the map of tomorrow's visits. */
export type OwnMerchants = ReturnType<typeof merchantPool>;
