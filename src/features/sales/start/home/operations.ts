import { operation } from '#/shell/sales/operation';
import type { Advertisement } from '../../blocks/advertisement';
import type { HomeInfo } from './records';

export const homeOperations = {
  homePageHomeIndex: operation<HomeInfo>({ loading: false }),
  homePageAdInfo: operation<Advertisement>({ loading: false }),
};
