import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { handleFloat } from '#/platform/numbers';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { colors } from '#/ui/common/theme/colors';
import { RoleTag } from '#/ui/sales/cards/storeFields/RoleTag';
import { TabInfo } from '#/ui/sales/dataCards/figures';
import { ShadowCard } from '../../blocks/ShadowCard';
import { compassParams, salespersonParams } from '../../blocks/salespeople/salespersonPages';
import type { FoundSalesperson } from './shared/operations';

const money = (amount: unknown) => handleFloat(amount, 2, true);
const figures = [
  { key: 'company_new', title: '新开', write: handleFloat },
  { key: 'company_resur', title: '复活', write: handleFloat },
  { key: 'day_live', title: '日活', write: handleFloat },
  { key: 'sku_avg', title: 'SKU', write: handleFloat },
  { key: 'all_money', title: '订单总额', write: money },
] as const;

/** A salesperson with the figures of his day; the amount of his orders opens his compass. */
export function SalespersonRow({ info }: { info: FoundSalesperson }) {
  const { goPage } = usePageMoves();
  const open = () => goPage('SaleDetail', salespersonParams(info));
  const large = figures.find(({ key }) => key === info.filter);
  return (
    <ShadowCard style={styles.frame}>
      <TouchableOpacity activeOpacity={0.8} style={styles.card} onPress={open}>
        <View style={styles.head}>
          <View style={styles.person}>
            <View style={styles.names}>
              <Text numberOfLines={1} style={styles.name}>
                {info.bd_name}
              </Text>
              <RoleTag roleCode={info.role_code} />
            </View>
            <Text style={styles.org}>{info.org_name}</Text>
          </View>
          {large && (
            <Text style={styles.large}>
              {large.key === 'all_money' && '¥'}
              {large.write(info[large.key])}
            </Text>
          )}
        </View>
        <TabInfo
          colums={5}
          tabs={figures.map(({ key, title, write }) => ({ key, title, value: write(info[key]) }))}
          onPress={key => (key === 'all_money' ? goPage('ViewCompass', compassParams(info)) : open())}
        />
      </TouchableOpacity>
    </ShadowCard>
  );
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: 10 },
  card: { borderRadius: 4, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', paddingTop: 16, paddingHorizontal: 16 },
  person: { flex: 1, gap: 4 },
  names: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  org: { fontSize: 12, color: colors.grey },
  large: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
});
