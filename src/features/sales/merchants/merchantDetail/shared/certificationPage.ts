import { CORP_URL } from '#/shell/sales/environment';
import { urlAppendParams } from '#/shell/sales/webAddress';

/** What "RNWebView" needs to show the page on which a merchant proves what he is. */
export const certificationPage = (companyId: string) => ({
  title: false,
  webUrl: urlAppendParams(`${CORP_URL}/crm/verify/index`, { company_id: companyId }),
});
