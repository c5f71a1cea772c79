import type { PageNavigation } from '#/platform/navigation';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { goPage } from '#/shell/sales/openPage';
import { blockOperations, type MenuEntry } from '../operations';

const { getVipMenun } = callsOf(blockOperations);

const all = { value: 0, is_default: 1, name: '全部' };

/** The kinds of merchants as a history takes them. */
export const historyMenu = (kinds: readonly MenuEntry[]) =>
  JSON.stringify(kinds.map(kind => ({ ...kind, title: kind.name })));

/** The kinds of merchants that a history can be narrowed down to. */
export async function merchantKinds(): Promise<MenuEntry[]> {
  const kinds = await getVipMenun();
  return Array.isArray(kinds) && kinds.length > 0 ? kinds : [all];
}

/** Opens what happened on one day; `data_type` says what. */
export async function openHistory(
  navigation: PageNavigation,
  routeName: 'VisitHistory' | 'StoreHistory',
  { data_type, pool_type }: { data_type?: string; pool_type?: string },
) {
  if (!data_type) return;
  try {
    goPage(navigation, routeName, {
      dataType: data_type,
      poolType: pool_type || 0,
      vipMenuList: historyMenu(await merchantKinds()),
    });
  } catch (failure) {
    reportFault(failure);
  }
}
