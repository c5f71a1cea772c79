import { operation } from '#/shell/sales/operation';
import type { AppealConfig, AppealRecord } from './records';

export const riskAppealOperations = {
  goToLitigation: operation<AppealConfig>(),
  submitLitigation: operation({ once: true }),
  litigationRecordList: operation<{ list?: AppealRecord[]; total?: number }>(),
};
