import { useState } from 'react';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';

const SHORT = 6;

interface TableCell {
  text?: string | number;
  /** Its share of the line, which is otherwise divided equally. */
  share?: number;
}

interface Props {
  /** The first line is the header. */
  lines: TableCell[][];
  /** The first cells stand at the left edge, the last ones at the right. */
  toEdges?: boolean;
}

const edgeOf = (index: number, cells: number) => {
  if (index === 0) return 'left';
  return index === cells - 1 ? 'right' : 'center';
};

/** A table of a service. A long one shows its first lines until the driver asks for the rest. */
export function FoldingTable({ lines, toEdges }: Props) {
  const [unfolded, setUnfolded] = useState<Props['lines']>();
  const isShort = lines.length > SHORT && unfolded !== lines;
  return (
    <View style={styles.table}>
      {(isShort ? lines.slice(0, SHORT) : lines).map((cells, line) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines of an answer never move
        <View key={line} style={line === 0 ? styles.header : styles.line}>
          {cells.map(({ text, share }, index) => (
            <Text
              // biome-ignore lint/suspicious/noArrayIndexKey: nor do its cells
              key={index}
              style={[
                line === 0 ? styles.name : styles.value,
                { flex: share ?? 1 / cells.length },
                { textAlign: toEdges ? edgeOf(index, cells.length) : 'center' },
              ]}
            >
              {text}
            </Text>
          ))}
        </View>
      ))}
      {isShort && (
        <Text accessibilityRole="button" style={styles.more} onPress={() => setUnfolded(lines)}>
          展开查看更多
        </Text>
      )}
    </View>
  );
}

const line = { flexDirection: 'row', alignItems: 'center', marginHorizontal: 12, gap: 4 } as const;

const styles = CStyleSheet.create({
  table: { marginBottom: 10 },
  header: { ...line, minHeight: 40, backgroundColor: '$page_bg_color' },
  line: { ...line, minHeight: 28, borderBottomWidth: 1, borderColor: '$border_color' },
  name: { fontSize: 12, color: '$text_color_sub' },
  value: { fontSize: 12, color: '$text_color' },
  more: { lineHeight: 28, fontSize: 12, color: '$text_color_sub', textAlign: 'center' },
});
