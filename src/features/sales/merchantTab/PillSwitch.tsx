/*
 * Draws a row of pills and marks the one whose key equals `chosen`. It keeps no choice of its own:
 * a press hands the key to `onChoose`, and the mark moves only when the parent passes a new
 * `chosen`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TouchTick } from '#/common-components/sales/TouchTick';

/**
 * One key type ties the three together, so a caller with a union of literal keys gets that union
 * back in `onChoose` rather than a plain string.
 */
interface Props<Key extends string | number> {
  pills: readonly { key: Key; title: string }[];
  /**
   * A key that belongs to no pill leaves them all unmarked.
   */
  chosen: Key;
  onChoose: (key: Key) => void;
}

/** Pills to switch what a list shows. */
export const PillSwitch = <Key extends string | number>({ pills, chosen, onChoose }: Props<Key>) => (
  <View style={styles.row}>
    {pills.map(({ key, title }, index) => (
      <TouchTick
        key={key}
        role="tab"
        aria-selected={key === chosen}
        tickModule="switch.0"
        tickParam={{ itemKey: key, itemIndex: index, itemName: title }}
        style={[styles.pill, key === chosen && styles.chosenPill]}
        onPress={() => onChoose(key)}
      >
        <Text style={[styles.text, key === chosen && styles.chosenText]}>{title}</Text>
      </TouchTick>
    ))}
  </View>
);

/**
 * The pill's radius of 13 is half its height of 26, which makes the ends round, so the two have to
 * change together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: '#FFFFFF',
  },
  pill: {
    minWidth: 64,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 13,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#CCCCCC',
  },
  chosenPill: { borderColor: '#3072F6', backgroundColor: '#EBF1FE' },
  text: { fontSize: 12, color: '#666666' },
  chosenText: { color: '#3072F6' },
});
