import { operation } from '#/shell/sales/operation';
import type { Advertisement } from '../../blocks/advertisement';

export interface FullScreenAdvertisement extends Advertisement {
  /** Seconds that it stays. */
  ad_time?: number | string;
  /** 1 lets the user skip it. */
  can_skip?: number | string;
}

export const startAdvertisementOperations = {
  advertise: operation<FullScreenAdvertisement, { scene_key: 'relogin' }>({ loading: false }),
};
