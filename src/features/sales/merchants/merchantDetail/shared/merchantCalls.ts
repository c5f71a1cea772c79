import { callsOf } from '#/shell/sales/feature';
import { merchantDetailOperations } from '../operations';

/** What pages that edit a merchant ask and send themselves. The open merchant is loaded anew by his store. */
export const { getCompanyDetailNew, saveCompanyTag, saveCompanyManagePlace } =
  callsOf(merchantDetailOperations);
