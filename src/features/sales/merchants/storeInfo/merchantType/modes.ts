import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { storeInfoOperations } from '../operations';
import type { MainType, TypeNode } from '../records';

const calls = callsOf(storeInfoOperations);

interface Mode {
  /** So many kinds a merchant may have. */
  most: number;
  /** The form that opened the page saves the choice itself. */
  handsBack: boolean;
  hint: string;
  tree: (companyId: Id) => Promise<TypeNode[]>;
  search: (companyId: Id, keyword: string) => Promise<MainType[]>;
}

const mall: Mode = {
  most: 5,
  handsBack: false,
  hint: '请输入类型名称',
  tree: company_id => calls.getCompanyMallTypes({ company_id }),
  search: (company_id, keyword) => calls.searchCompanyMallTypes({ company_id, keyword }),
};

const modes: Record<string, Mode | undefined> = {
  edit: {
    most: 3,
    handsBack: true,
    hint: '选择门面中出现的主营菜品，通过率会更高哦',
    tree: () => calls.getCompanyMainTypeV2(),
    search: (_, keyword) => calls.searchCompanyMainTypeV2({ keyword }),
  },
  demand: { ...mall, handsBack: true },
  client: {
    ...mall,
    handsBack: true,
    tree: company_id => calls.getKpClueMainTypes({ company_id }),
    search: (company_id, keyword) => calls.getKpClueMainTypes({ company_id, keyword }),
  },
};

/** How kinds of business are chosen, by who asks for them: without a form the merchant's own are changed. */
export const modeOf = (from = '') => modes[from] ?? mall;
