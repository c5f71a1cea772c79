import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';
import type { SalespersonFigure, SalespersonRecord } from './operations';
import { QuotaBar } from './QuotaBar';
import { compassParams } from './salespersonPages';

interface Props {
  info: SalespersonRecord;
  onPress: () => void;
}

function pressFigure({ key }: SalespersonFigure, person: SalespersonRecord) {
  if (key === 'amount') nativeBridge.jumpToModule('V-IRE', 'ViewCompass', compassParams(person));
}

/** A salesperson to choose or to look at, with his figures; the amount of his orders opens his compass. */
export const SalerCard = ({ info, onPress }: Props) => (
  <TouchableOpacity activeOpacity={0.8} style={styles.card} onPress={onPress}>
    {Boolean(info.bd_name) && (
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.name}>
          {info.bd_name}
        </Text>
        {Boolean(info.role_name) && <Tag text={info.role_name} style={styles.role} />}
      </View>
    )}
    {Boolean(info.org_name) && <Text style={styles.org}>{info.org_name}</Text>}
    <QuotaBar list={info.list} onPress={figure => pressFigure(figure, info)} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: { padding: 12, gap: 8, borderRadius: 8, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  role: { backgroundColor: colors.blue },
  org: { fontSize: 12, color: colors.grey },
});
