import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import type { RuleWindow } from './records';

const NOTHING = ['-', '-'];

/** Explains a figure. */
export function RuleTable({
  title,
  desc,
  table_title = NOTHING,
  table_info = [NOTHING, NOTHING],
}: RuleWindow) {
  return (
    <View style={styles.box}>
      {!isEmpty(title) && <Text style={styles.title}>{title}</Text>}
      {!isEmpty(desc) && (
        <Text numberOfLines={2} style={styles.subtitle}>
          {desc}
        </Text>
      )}
      <View style={styles.table}>
        {[table_title, ...table_info].map((cells, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
          <View key={row} style={[styles.row, row === 0 ? styles.head : styles.line]}>
            {cells.map((text, column) => (
              <Text
                // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
                key={column}
                numberOfLines={1}
                style={[styles.cell, row === 0 && styles.name, column > 0 && styles.divided]}
              >
                {text}
              </Text>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

const BORDER = '#E8E8E8';

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', alignItems: 'center', padding: 16, backgroundColor: colors.white },
  title: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  subtitle: { height: 40, fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.darkGrey },
  table: {
    alignSelf: 'stretch',
    marginTop: 8,
    borderWidth: 1,
    borderRadius: 4,
    overflow: 'hidden',
    borderColor: BORDER,
  },
  row: { height: 40, flexDirection: 'row' },
  head: { backgroundColor: '#FAFAFA' },
  line: { borderTopWidth: 1, borderTopColor: BORDER },
  cell: {
    flex: 1,
    paddingHorizontal: 4,
    fontSize: 14,
    lineHeight: 40,
    textAlign: 'center',
    color: 'rgba(0, 0, 0, 0.65)',
  },
  name: { fontWeight: 'bold', color: 'rgba(0, 0, 0, 0.85)' },
  divided: { borderLeftWidth: 1, borderLeftColor: BORDER },
});
