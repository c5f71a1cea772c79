import { StyleSheet, Text, TextInput, View } from 'react-native';
import { withPoint } from '#/platform/numbers';
import { Good } from '#/ui/common/cards/Good/Good';
import { colors } from '#/ui/common/theme/colors';
import { problemOf } from './batch';
import { inCents, type NewPrice } from './prices';

interface Props {
  raised: NewPrice;
  report: (click: 'focusPrice' | 'typePrice') => void;
  onType: (price: string) => void;
}

/** Goods with the price that they shall have, and what is wrong with it. */
export function RaiseCard({ raised, report, onType }: Props) {
  const { unit, price } = raised;
  const problem = problemOf(raised);
  return (
    <View style={styles.card}>
      <Good data={unit.card} showType={{ hidePriceTag: true, hideTags: true }} />
      <View style={styles.row}>
        <Text style={styles.label}>单价上调至：</Text>
        <TextInput
          value={price}
          keyboardType="numeric"
          accessibilityLabel={`${unit.card.title}单价`}
          style={styles.input}
          selectTextOnFocus
          onFocus={() => report('focusPrice')}
          onChangeText={text => {
            report('typePrice');
            onType(withPoint(text));
          }}
          onBlur={() => onType(inCents(raised))}
        />
        <Text style={styles.label}>/{unit.unitName}</Text>
      </View>
      {problem && <Text style={styles.problem}>{problem}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 12, paddingBottom: 16, backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  label: { fontSize: 14, color: colors.ink },
  input: { width: 72, height: 40, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  problem: { marginTop: 8, marginHorizontal: 16, fontSize: 12, color: '#F74C0A' },
});
