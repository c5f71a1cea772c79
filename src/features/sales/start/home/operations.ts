import { operation } from '#/shell/sales/operation';
import type { Advertisement } from '../../blocks/advertisement';
import type { HomeInfo } from './records';

export const homeOperations = {
  homePageHomeIndex: operation<HomeInfo, void>({ loading: false }),
  homePageAdInfo: operation<Advertisement, { scene_key: 'pop_img' }>({ loading: false }),
};
