import { getRecord, setRecord } from '#/platform/storage';

export const searchFields = [
  { value: '0', title: '商户名称', field: 'name', click: 'name' },
  { value: '1', title: '商户地址', field: 'address', click: 'address' },
  { value: '2', title: ' 手 机 号 ', field: 'phone', click: 'phone' },
  { value: '3', title: ' 商 户 ID ', field: 'search_company_id', click: 'storeId' },
] as const;
/** What a keyword is looked for in. */
export type SearchField = (typeof searchFields)[number];

/** A keyword as the services know it: numbers that are pasted can come in groups and with the country's. */
export const keywordFor = (keyword: string, field: string) =>
  ['phone', 'search_company_id'].includes(field) ? keyword.replace(/[\s-]/g, '').replace('+86', '') : keyword;

const STORAGE_KEY = 'searchName';

/** The field that was chosen last on this phone. */
export async function lastSearchField(): Promise<SearchField> {
  const stored = await getRecord<Pick<SearchField, 'value'>>(STORAGE_KEY);
  return searchFields.find(({ value }) => value === stored?.value) ?? searchFields[0];
}

export const keepSearchField = ({ title, value }: SearchField) => setRecord(STORAGE_KEY, { title, value });
