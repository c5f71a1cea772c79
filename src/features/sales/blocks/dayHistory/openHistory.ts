import type { Id, PageNavigation } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { goPage } from '#/shell/sales/openPage';
import { blockOperations, type MenuEntry } from '../operations';
import type { DayParams } from './DayHistory';

const { getVipMenun } = callsOf(blockOperations);

const all = { value: 0, is_default: 1, name: '全部' };

/** The kinds of merchants as a history takes them. */
export const historyMenu = (kinds: readonly MenuEntry[]) =>
  JSON.stringify(kinds.map(kind => ({ ...kind, title: kind.name })));

/** The kinds of merchants that histories and figures can be narrowed down to. */
export async function merchantKinds(): Promise<MenuEntry[]> {
  const kinds = await getVipMenun();
  return Array.isArray(kinds) && kinds.length > 0 ? kinds : [all];
}

interface Asked extends Omit<DayParams, 'vipMenuList'> {
  /** What happened to the merchants. */
  dataType?: Id;
}

/** Opens what happened on one day; where nothing else is asked for, to the usual kind of merchants. */
export const openHistory = submitOnce(
  async (
    navigation: PageNavigation,
    routeName: 'VisitHistory' | 'StoreHistory',
    { poolType, ...asked }: Asked,
  ) => {
    const kinds = await merchantKinds();
    const usual = kinds.filter(kind => Number(kind.is_default)).at(-1)?.value ?? 0;
    if (!navigation.isFocused()) return;
    goPage(navigation, routeName, {
      ...asked,
      poolType: poolType ?? usual,
      vipMenuList: historyMenu(kinds),
    });
  },
);
