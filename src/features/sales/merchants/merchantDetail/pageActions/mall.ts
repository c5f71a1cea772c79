import { isEmpty } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { merchantDetailOperations } from '../operations';
import type { MerchantStore } from '../shared/MerchantStore';

const { getBdOrder } = callsOf(merchantDetailOperations);

interface Mall {
  url?: string;
  /** He has no mall of his own yet, only prices to ask for. */
  isEnquiry: boolean;
  title: string;
}

/** Finds the merchant's mall, and opens it when the salesperson has closed what the service says about it. */
export async function openMall({ companyId }: MerchantStore, open: (mall: Mall) => void) {
  const { tip, url, crm_mall_order } = await getBdOrder({ company_id: companyId });
  const isEnquiry = isEmpty(url) || isEmpty(crm_mall_order);
  if (tip) await nativeBridge.alertInTurn({ msg: tip });
  open({ url, isEnquiry, title: isEnquiry ? '商品询价' : '商户商城' });
}
