import { StyleSheet, Text, View } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { Table, type TableCell } from '#/ui/common/tables/Table';
import { colors } from '#/ui/common/theme/colors';
import type { CategoryCell } from '../records';

const marks = {
  up: { name: 'ic_fold', color: colors.red },
  down: { name: 'ic_spread', color: colors.green },
} as const;
const markOf = (type = '') => (type in marks ? marks[type as keyof typeof marks] : undefined);

function Cell({ item, x, y }: TableCell<CategoryCell>) {
  const content = item?.content;
  if (Array.isArray(content)) {
    return (
      <View style={styles.notes}>
        {content.map(({ type, content }, index) => {
          const mark = markOf(type);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a note is its place
            <View key={index} style={styles.note}>
              <Text style={styles.small}>{content}</Text>
              {mark && <CommonIcon {...mark} size={8} />}
            </View>
          );
        })}
      </View>
    );
  }
  if (y === 0) return <Text style={styles.header}>{content}</Text>;
  if (x > 0) return <Text style={styles.text}>{content}</Text>;
  return (
    <Text numberOfLines={2} style={styles.name}>
      <Text style={styles.place}>{`${y}   `}</Text>
      {content}
    </Text>
  );
}

/** A merchant's categories, each with its figures. */
export const CategoryTable = ({ rows }: { rows: CategoryCell[][] }) => (
  <Table
    data={rows}
    leftColumnNum={1}
    renderItem={cell => <Cell {...cell} />}
    renderItemBoxStyle={({ x }) => [styles.cell, x === 0 ? styles.first : styles.other]}
  />
);

const styles = StyleSheet.create({
  cell: { maxWidth: 160, paddingHorizontal: 12 },
  first: { justifyContent: 'flex-start' },
  other: { justifyContent: 'flex-end' },
  notes: { alignItems: 'flex-end' },
  note: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  small: { fontSize: 10, color: colors.darkGrey },
  header: { fontSize: 12, color: colors.grey },
  text: { fontSize: 14, color: colors.ink },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  place: { fontWeight: 'normal', color: colors.grey },
});
