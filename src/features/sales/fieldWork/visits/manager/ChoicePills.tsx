/*
 * Draws a group of pills that wrap over several lines, each a checkbox that reports its value when
 * pressed. Nothing is remembered here: the caller owns chosen and has to add or remove the value
 * himself, since onPress says the same for ticking and unticking.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { colors } from '#/ui/common/theme/colors';
import { commonStyles } from '#/ui/sales/commonStyles';
import { TouchTick } from '#/ui/sales/TouchTick';

interface Props<Value> {
  title?: string;
  /**
   * The value is also the React key, so no two choices of a group may share one.
   */
  choices: { value: Value; label: string }[];
  /**
   * Looked up with includes, so the type counts: '1' in here doesn't tick a choice whose value is
   * the number 1.
   */
  chosen: readonly Value[];
  onPress: (value: Value) => void;
  tickModule?: string;
}

/** Several answers to one question, of which any number may be chosen. */
export const ChoicePills = <Value extends Id>({
  title,
  choices,
  chosen,
  onPress,
  tickModule = 'tabList.0',
}: Props<Value>) => (
  <View style={styles.group}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.pills}>
      {choices.map(({ value, label }, itemIndex) => (
        <TouchTick
          key={value}
          accessibilityRole="checkbox"
          aria-checked={chosen.includes(value)}
          tickModule={tickModule}
          tickParam={{ itemKey: value, itemIndex, itemName: label }}
          onPress={() => onPress(value)}
        >
          <Text
            style={[styles.pill, chosen.includes(value) ? commonStyles.activeIcon : commonStyles.selectIcon]}
          >
            {label}
          </Text>
        </TouchTick>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  group: { gap: 10 },
  title: { fontSize: 12, color: colors.grey },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  pill: { paddingVertical: 7, paddingHorizontal: 14, overflow: 'hidden' },
});
