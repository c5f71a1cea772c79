import type { Id } from '#/platform/navigation';
import { CORP_URL } from '#/shell/sales/environment';
import { urlAppendParams } from '#/shell/sales/webAddress';

/** What "RNWebView" needs to show the page on which a merchant proves what he is. */
export const certificationPage = (companyId: Id) => ({
  title: false as const,
  webUrl: urlAppendParams(`${CORP_URL}/crm/verify/index`, { company_id: companyId }),
});
