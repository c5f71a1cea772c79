import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { AppealConfig, AppealRecord } from './records';

export const riskAppealOperations = {
  goToLitigation: operation<AppealConfig, { company_id: Id }>(),
  submitLitigation: operation<
    unknown,
    {
      company_id: Id;
      content: { item_id?: Id; title: string }[];
      video: { item_id?: Id; content: string[] }[];
    }
  >({ once: ['company_id'] }),
  litigationRecordList: operation<
    { list?: AppealRecord[]; total?: number },
    { company_id?: Id; page_num: number; page_size: number }
  >(),
};
