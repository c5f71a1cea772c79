import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { AnyPage } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { Item } from '#/ui/sales/formRows/Item';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { SmallTag } from '../../../blocks/SmallTag';
import { type ChosenMerchant, chooseMerchant } from './chooseMerchant';

/** Whose merchant a card shows, by its template. */
const pools: Record<string, string | undefined> = {
  A: '私海',
  K: '私海',
  B: '公海',
  L: '公海',
  D: '他人私海',
};

function MerchantCard({ merchant }: { merchant: ChosenMerchant }) {
  const pool = pools[merchant.tpl_type ?? ''];
  return (
    <View style={styles.merchant}>
      <View style={styles.line}>
        <StaticIcon icon="icon/icon_shop_b" />
        <Text style={styles.name}>{merchant.company_name}</Text>
        {pool && <SmallTag text={pool} color={colors.blue} ground={colors.paleBlue} />}
      </View>
      <Text style={styles.small}>{merchant.company_id}</Text>
      {!isEmpty(merchant.claim_op_bd_name) && <Text style={styles.small}>{merchant.claim_op_bd_name}</Text>}
      <View style={styles.line}>
        <Text style={[styles.small, styles.address]}>{merchant.address}</Text>
        <Text style={styles.small}>{merchant.distance}</Text>
      </View>
    </View>
  );
}

interface Props {
  page: Pick<AnyPage, 'askPage'>;
  /** Who can't double himself. Searches find both, often under one name. */
  companyId: Id;
  merchant?: ChosenMerchant;
  onChoose: (merchant: ChosenMerchant) => void;
}

/** The row of a form that asks which merchant another one doubles. */
export function DuplicateMerchant({ page, companyId, merchant, onChoose }: Props) {
  const choose = async () => {
    const chosen = await chooseMerchant(page, '0,2');
    if (chosen && String(chosen.company_id) === String(companyId)) nativeBridge.showToast('不能选择当前商户');
    else if (chosen) onChoose(chosen);
  };
  return (
    <View>
      <Item title="请选择重复商户" showArrow onPress={choose} />
      {merchant && <MerchantCard merchant={merchant} />}
    </View>
  );
}

const styles = StyleSheet.create({
  merchant: { gap: 6, padding: 16, backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  small: { fontSize: 12, lineHeight: 18, color: colors.grey },
  address: { flex: 1 },
});
