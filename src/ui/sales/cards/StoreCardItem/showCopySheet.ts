/*
 * Lets the user copy a merchant's id, name or both: it settles on one id and one name, waits for
 * the choice in a sheet, then fills the clipboard and confirms with a toast. The chosen key alone
 * links a button to its text, so the keys of the buttons and of `copies` must agree.
 */
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { Clipboard } from '#/ui/common/primitives';
import { salesServices } from '#/ui/sales/services';
import { colors } from '../../../common/theme/colors';

/** A merchant, spelled in one of the ways of our services and routes. */
export interface NamedStore {
  comp_id?: Id;
  company_id?: Id;
  companyId?: Id;
  comp_name?: string;
  company_name?: string;
  companyName?: string;
}

/**
 * Skips empty values, not falsy ones, so an id of 0 survives as '0'. As the result is a string,
 * 香满园 and 7 join to 香满园7.
 */
const firstOf = (...values: (Id | undefined)[]) => String(values.find(value => !isEmpty(value)) ?? '');

const choice = (name: string, key: string) => ({
  name,
  key,
  textColor: colors.ink,
  bold: false,
  fontSize: 16,
});

/** Offers to copy a merchant's id, his name or both. */
export async function showCopySheet(store: NamedStore) {
  const id = firstOf(store.comp_id, store.company_id, store.companyId);
  const name = firstOf(store.comp_name, store.company_name, store.companyName);
  const copies: Record<string, { text: string; done: string } | undefined> = {
    all: { text: name + id, done: '门店名和门店ID已复制' },
    comp_id: { text: id, done: '门店ID已复制' },
    comp_name: { text: name, done: '门店名已复制' },
  };
  const key = await salesServices().showSheet({
    titleDict: { title: '选择复制类型', color: colors.grey, bold: false, fontSize: 14 },
    buttons: [choice('全选', 'all'), choice('门店ID', 'comp_id'), choice('门店名称', 'comp_name')],
  });
  // No key, or one without an entry, leaves clipboard and toast alone.
  const copy = key && copies[key];
  if (!copy) return;
  Clipboard.setString(copy.text);
  salesServices().showToast(copy.done);
}
