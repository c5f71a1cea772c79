import { isValidElement, type ReactElement, useState } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
import { theme } from '../common/theme/plainTheme';

type Note = string | ReactElement;

interface TimelineStep {
  /** Notes beside the line. */
  left?: readonly Note[];
  right?: readonly Note[];
  /** Takes the place of the dot. */
  marker?: ReactElement;
}

interface TimelineProps {
  rows: readonly TimelineStep[];
  activeIndex?: number;
}

const hasDigit = (note?: Note) => typeof note === 'string' && /\d/.test(note);

/** Steps along a vertical line. */
export function Timeline({ rows, activeIndex }: TimelineProps) {
  /** The widest notes at the left keep the line straight. */
  const [leftWidth, setLeftWidth] = useState(0);
  const notes = (side: readonly Note[] = [], beside?: readonly Note[]) =>
    side.map((note, place) =>
      isValidElement(note) ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: notes have nothing else that tells them apart
        <View key={place}>{note}</View>
      ) : (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: notes have nothing else that tells them apart
          key={place}
          style={[
            place === 0 ? styles.title : styles.note,
            Platform.OS === 'ios' && hasDigit(beside?.[place]) && styles.besideDigits,
          ]}
        >
          {note}
        </Text>
      ),
    );
  return (
    <View>
      {rows.map(({ left, right, marker }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a step is known by its place alone
        <View key={index} style={styles.step}>
          <View
            style={[styles.left, { minWidth: leftWidth }]}
            onLayout={({ nativeEvent }) => setLeftWidth(width => Math.max(width, nativeEvent.layout.width))}
          >
            {notes(left)}
          </View>
          <View style={styles.lineColumn}>
            {marker ?? (
              <>
                <View style={[styles.line, styles.above, index === 0 && styles.hidden]} />
                <View style={[styles.dot, index === activeIndex && styles.activeDot]} />
              </>
            )}
            <View style={[styles.line, styles.below]} />
          </View>
          <View style={styles.right}>{notes(right, left)}</View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row' },
  left: { alignItems: 'flex-end' },
  lineColumn: { width: 32, alignItems: 'center' },
  right: { flex: 1, paddingBottom: 20 },
  title: { fontSize: theme.$font_size_base, color: theme.$color_text_base },
  note: { marginTop: 2, fontSize: theme.$font_size_sm, color: theme.$color_text_third },
  // Figures are a little lower than characters.
  besideDigits: { paddingTop: 1, paddingBottom: 2 },
  line: { width: StyleSheet.hairlineWidth, backgroundColor: theme.$border_color_base },
  above: { height: 4 },
  below: { flex: 1 },
  hidden: { opacity: 0 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.$border_color_base },
  activeDot: { backgroundColor: theme.$global_base },
});
