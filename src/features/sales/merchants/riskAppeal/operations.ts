import { operation } from '#/shell/sales/operation';
import type { AppealConfig, AppealRecord } from './records';

export const riskAppealOperations = {
  goToLitigation: operation<AppealConfig>(),
  submitLitigation: operation<
    unknown,
    {
      company_id: number | string;
      content: { item_id?: number | string; title: string }[];
      video: { item_id?: number | string; content: string[] }[];
    }
  >({ once: true }),
  litigationRecordList: operation<{ list?: AppealRecord[]; total?: number }>(),
};
