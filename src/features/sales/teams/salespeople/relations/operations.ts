import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';

/** A kind of change; the merchants whom it happened to are asked for by its value. */
export interface ChangeTab {
  key_en: string;
  key_name: string;
  key_value: number;
}

export interface DayFigure {
  name: string;
  value: number | string;
  desc?: string;
}

/** Some kinds come as cards, others as a name with a text. */
export interface ChangedMerchant extends StoreCardData {
  companyId?: number;
  companyName?: string;
  extraInfoText?: string;
}

export const relationOperations = {
  getCompanyChangeListTab: operation<ChangeTab[], void>(),
  fetchCompanyHistoryList: operation<
    ChangedMerchant[],
    { status: number; dateKey: string; point: { lat: Figure; lon: Figure } }
  >({ loading: false }),
  historyStatInfo: operation<DayFigure[], { dateKey: string }>({ loading: false }),
  getBdQuotaInfo: operation<DayFigure[], { quota: 'will_legacy_num'; dateKey: string }>({ loading: false }),
};
