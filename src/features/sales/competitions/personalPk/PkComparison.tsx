import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import type { PkDetail, PkSide } from './records';

/** The figures of both sides against each other. */
export function PkComparison({ pk }: { pk: PkDetail }) {
  const { promoter = {}, receiver = {}, quota_description: names = {} } = pk;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Side side={promoter} />
        <Side side={receiver} isRight />
      </View>
      <Bar name={names.gmv} left={promoter.gmv} right={receiver.gmv} />
      <Bar name={names.coefficient} left={promoter.coefficient} right={receiver.coefficient} />
    </View>
  );
}

const Side = ({ side: { name, org_path_name }, isRight }: { side: PkSide; isRight?: boolean }) => (
  <View style={styles.side}>
    <Text numberOfLines={1} style={[styles.name, isRight && styles.right]}>
      {name}
    </Text>
    <Text numberOfLines={1} style={[styles.team, isRight && styles.right]}>
      {org_path_name}
    </Text>
  </View>
);

interface BarProps {
  name?: string;
  left?: PkSide['gmv'];
  right?: PkSide['gmv'];
}

function Bar({ name, left = 0, right = 0 }: BarProps) {
  const [ours, theirs] = [left, right].map(value => Math.max(Number(value) || 0, 0));
  // Nobody is ahead before there is something to compare.
  const isEven = ours + theirs === 0;
  return (
    <View style={styles.bar}>
      <Text style={styles.barName}>{name}</Text>
      <View style={styles.row}>
        <View style={[styles.left, { flexGrow: isEven ? 1 : ours }]} />
        <View style={[styles.rest, { flexGrow: isEven ? 1 : theirs }]} />
      </View>
      <View style={styles.row}>
        <Text style={styles.value}>{left}</Text>
        <Text style={styles.value}>{right}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 330,
    gap: 32,
    marginHorizontal: 16,
    padding: 16,
    // The badge of a settled battle reaches in here.
    paddingTop: 48,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 2 },
  side: { width: '46%', gap: 4 },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  team: { fontSize: 12, color: colors.grey },
  right: { textAlign: 'right' },
  bar: { gap: 8 },
  barName: { fontSize: 12, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  left: {
    minWidth: 10,
    height: 20,
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
    backgroundColor: colors.red,
  },
  rest: {
    minWidth: 10,
    height: 20,
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.blue,
  },
  value: { fontSize: 10, color: colors.darkGrey },
});
