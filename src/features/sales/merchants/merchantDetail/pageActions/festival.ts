import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { merchantDetailOperations } from '../operations';
import type { MerchantStore } from '../shared/MerchantStore';

const { saveCompanyTag } = callsOf(merchantDetailOperations);

/** The tag of merchants who stay open through the Spring Festival. */
const OPEN_AT_FESTIVAL = { tag_code: 111, tag_key: 'SERVICE_FEATURES' };

/** Lets the salesperson say whether the merchant stays open through the Spring Festival. */
export async function askFestivalState(merchant: MerchantStore) {
  const change = merchant.isOpenAtFestival ? { name: '取消不打烊', key: '2' } : { name: '不打烊', key: '1' };
  const key = await nativeBridge.alert({
    msg: '请设置当前商户春节期间的营业状态',
    direction: 'column',
    buttons: [
      { name: '取消', key: 'cancel' },
      { ...change, textColor: colors.blue },
    ],
  });
  if (!key || key === 'cancel') return;
  await saveCompanyTag({ company_id: merchant.companyId, op_type: Number(key), ...OPEN_AT_FESTIVAL });
  await nativeBridge.showToast('设置成功', 'success');
  merchant.fetchInfo();
}
