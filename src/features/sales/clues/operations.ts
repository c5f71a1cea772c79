import { operation } from '#/shell/sales/operation';

export const clueOperations = {
  /** Compares places with those that are known already. */
  checkPoiSim: operation<{ tips?: string; list?: { repeat?: number }[] }>(),
  addPoi: operation(),
};
