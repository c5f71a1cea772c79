import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { ResultTag } from '../shared/ResultTag';
import type { Side } from '../shared/records';
import { figureOf, isOwn, nameOf, sharesOf } from '../shares';
import { ShareBar } from './ShareBar';

interface Props {
  title?: string;
  result?: number | string;
  sides?: Side[];
}

/** How a contest ended, side by side. */
export const RecordCard = ({ title, result, sides = [] }: Props) =>
  sides.length > 0 && (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <ResultTag result={result} />
      </View>
      {sharesOf(sides).map(({ side, share }, place) => (
        <ShareBar
          // biome-ignore lint/suspicious/noArrayIndexKey: a side is its place
          key={place}
          title={isOwn(side) ? '我方' : nameOf(side)}
          share={share}
          value={figureOf(side)}
          color={isOwn(side) ? colors.red : colors.blue}
        />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  card: { gap: 12, margin: 12, padding: 16, borderRadius: 8, backgroundColor: '#1D2866' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.white },
});
