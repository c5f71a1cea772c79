import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { DropProtectClaim } from './records';

export const dropProtectOperations = {
  getDropProtectTask: operation<DropProtectClaim, { company_id: Id }>(),
};
