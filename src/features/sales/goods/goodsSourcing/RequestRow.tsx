import { StyleSheet, Text, View } from 'react-native';
import { momentText } from '#/features/sales/blocks/facts/momentText';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import type { SourcingRequestRecord } from './records';

interface Props {
  request: SourcingRequestRecord;
  /** Looks at what is sold already and comes close. */
  onSimilar: () => void;
}

/** What was asked for, and how far it has come. */
export function RequestRow({ request, onSimilar }: Props) {
  const { u_t, commodity_name, sale_class1_name, status_desc, status_cause } = request;
  const status = Number(request.status) || 0;
  return (
    <View style={styles.card}>
      {!isEmpty(u_t) && <Text style={styles.note}>{momentText(u_t)}</Text>}
      <View style={styles.goods}>
        <View style={styles.names}>
          <Text numberOfLines={2} style={styles.name}>
            {commodity_name}
          </Text>
          <Text style={styles.note}>{sale_class1_name}</Text>
        </View>
        <View style={styles.state}>
          {status !== 0 && <Text style={[styles.status, status < 0 && styles.bad]}>{status_desc}</Text>}
          {!isEmpty(status_cause) && <Text style={styles.cause}>{status_cause}</Text>}
        </View>
      </View>
      <Button size="small" width={72} height={28} style={styles.similar} onPress={onSimilar}>
        相似品
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12, borderRadius: 6, backgroundColor: colors.white },
  goods: { flexDirection: 'row', gap: 12 },
  names: { flex: 1, gap: 4 },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
  state: { maxWidth: '50%', alignItems: 'flex-end', gap: 4 },
  status: { fontSize: 14, fontWeight: 'bold', color: colors.blue },
  bad: { color: colors.red },
  cause: { fontSize: 12, textAlign: 'right', color: '#FD615A' },
  similar: { alignSelf: 'flex-end', borderWidth: 1, borderRadius: 14, borderColor: colors.lightGrey },
});
