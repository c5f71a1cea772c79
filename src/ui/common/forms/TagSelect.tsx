/*
 * Turns a list of records into pressable pills and reports what a press asks for, holding no state
 * itself: the chosen places come in through props, and a pill changes its look once the owner
 * passes new ones. A press on a label goes through `choose`, a press on a cross hands the record
 * and its place to the owner, and the add pill just calls back.
 */
import { CommonIcon } from '../icons/CommonIcon';
import { CStyleSheet, Text, TouchableWithoutFeedback, View } from '../primitives';
import { choose, type PillRowProps, pillLook, pillReach, pillStyles } from './pills';
import { styleDefault as rowStyles } from './Selector';

/**
 * Places are indexes into `data`, so an owner that removes a record has to pass places that fit
 * the shorter list.
 */
interface TagSelectProps<Item> extends PillRowProps<Item> {
  /** The chosen places, which the owner keeps. */
  selectedIndexs?: readonly number[];
  /** Told the choice that a press asks for, in ascending order, and the pressed place. */
  onPress?: (indexes: number[], index: number) => void;
  /** The cross of a tag was pressed. Those that are `default` have none. */
  onDelete?: (item: Item, index: number) => void;
  canAdd?: boolean;
  onAdd?: () => void;
}

/** A wrapping row of tags to choose, delete and add. */
export function TagSelect<Item extends { default?: boolean }>(props: TagSelectProps<Item>) {
  const { data, labelKey, selectedIndexs = [], onPress, onDelete, canAdd = false, onAdd } = props;
  // An empty `data` passes this check, so the add pill can still stand alone in the row.
  if (!labelKey || !data) return null;

  const reach = pillReach(props);
  // `choose` works out the next places without touching the current ones. With `multi` and [0, 2],
  // a press on 1 asks for [0, 1, 2] and a press on 2 asks for [0]. It gives `undefined` for a
  // chosen tag when `allowDeselected` is false, and then the owner hears nothing.
  const press = (index: number) => {
    const next = choose(selectedIndexs, index, props);
    if (next) onPress?.(next, index);
  };

  // Label and cross are two touchables side by side. The label's reach ends at its right edge, so
  // that it doesn't claim presses meant for the cross. The cross reaches over its own right margin
  // of 10 and half the gap: 14 with the default interval of 8.
  const tag = (item: Item, index: number) => {
    const active = selectedIndexs.includes(index);
    const look = pillLook(active, props);
    return (
      <View key={index} style={[pillStyles.pill, styles.tag, look.style]}>
        <TouchableWithoutFeedback
          accessibilityRole={props.multi ? 'checkbox' : 'radio'}
          aria-checked={active}
          hitSlop={{ ...reach, right: 0 }}
          onPress={() => press(index)}
        >
          <View style={styles.label}>
            <Text style={[pillStyles.label, look.textStyle]}>{String(item[labelKey])}</Text>
          </View>
        </TouchableWithoutFeedback>
        {!item.default && (
          <TouchableWithoutFeedback
            accessibilityLabel="删除"
            hitSlop={{ top: 14, bottom: 14, left: 8, right: 10 + reach.right }}
            onPress={() => onDelete?.(item, index)}
          >
            <View style={styles.cross}>
              <CommonIcon
                name="ic_close"
                size={12}
                color={active ? '$text_color_revert' : '$text_color_sub'}
              />
            </View>
          </TouchableWithoutFeedback>
        )}
      </View>
    );
  };

  return (
    <View style={[styleDefault.outBox, props.style]}>
      {data.map(tag)}
      {canAdd && (
        <TouchableWithoutFeedback
          accessibilityRole="button"
          hitSlop={reach}
          onPress={onAdd && (() => onAdd())}
        >
          <View style={styleDefault.addView}>
            <CommonIcon name="ic_add" size={12} color="$text_color_sub" />
            <Text style={styleDefault.addText}>加标签</Text>
          </View>
        </TouchableWithoutFeedback>
      )}
    </View>
  );
}

export const styleDefault = CStyleSheet.create({
  outBox: rowStyles.outBox,
  addView: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 8,
    paddingHorizontal: 12,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: '$page_bg_color',
  },
  addText: { marginLeft: 3, color: '$text_color_sub', fontSize: 12 },
});

const styles = CStyleSheet.create({
  tag: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  label: { flexShrink: 1 },
  cross: { marginLeft: -4, marginRight: 10 },
});
