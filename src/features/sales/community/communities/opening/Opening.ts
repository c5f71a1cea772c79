import { reaction } from 'mobx';
import { keyedStores } from '#/features/sales/blocks/keyedStores';
import { fromJson } from '#/platform/functions';
import type { PageBase } from '#/shell/sales/PageBase';
import type { ClueRecord } from '../shared/records';
import { FilledClue } from './FilledClue';

/** The steps to a new community share what is filled in, so that going back and forth stores and loses nothing twice. */
const openings = keyedStores(() => new FilledClue('opening'));

export interface OpeningParams {
  /** What is stored of the community. */
  itemInfo?: ClueRecord | string;
  /** Names the opening to the steps after the first. */
  opening?: string;
}

/** The opening that a page belongs to, and its name. */
export function openingOf(
  page: Pick<PageBase<OpeningParams>, 'params' | 'addParams' | 'untilUnmount' | 'keepFresh'>,
) {
  const { itemInfo, opening } = page.params ?? {};
  const clue = fromJson<ClueRecord>(itemInfo) ?? {};
  const key = opening ?? `${clue.kp_id ?? 'new'}/${clue.poi_id ?? 'new'}`;
  const store = openings.of(page, key);
  store.begin(clue);
  page.keepFresh(store.stored);
  page.untilUnmount(
    reaction(
      () => store.clue,
      itemInfo => page.addParams({ opening: key, itemInfo }),
    ),
  );
  return { store, key };
}
