/*
 * Draws a grid of choices and keeps the chosen keys in a draft that starts from `value`. A press
 * in the grid is turned into a key, run through the choice rules and the limit, and then stored
 * and reported, or dropped without a change. Cells are drawn from the same draft, by the owner's
 * `renderItem` or by the built-in `Cell`.
 */
import type { ReactNode } from 'react';
import type { ImageSourcePropType, StyleProp } from 'react-native';
import { chosenAfterPress } from '#/platform/choice';
import { useDraft } from '#/ui/base/core/useDraft';
import { CommonIcon } from '../icons/CommonIcon';
import { Grid } from '../layout/Grid';
import { CStyleSheet, Image, Text, View } from '../primitives';
import type { TextStyle, ViewStyle } from '../theme/resolve';

type Key = string | number;
/** A text's key is its place, a record's its value. */
export type CheckBoxItem = string | { value: Key; label: string };

export interface CheckBoxProps<Item extends CheckBoxItem> {
  data: readonly Item[];
  /** The chosen keys. A new list takes the place of what is shown. */
  value?: readonly Key[] | null;
  multiple?: boolean;
  /** Keys of choices that exclude every other. */
  singleValues?: readonly Key[];
  /** A press on what is chosen takes the choice back. */
  allowDeselected?: boolean;
  /** What is chosen stays, also beside others. */
  keepsChosen?: boolean;
  /** 0 for any number. */
  maxSelectedNumber?: number;
  onReachMaxSelectedNumber?: () => void;
  /**
   * `item` is the pressed one, also when the press took it out of the choice; `value` is the whole
   * list after the press.
   */
  onChange?: (change: { item: Item; value: Key[]; label: string; index: number }) => void;
  columns?: number;
  /** The space between the rows and between the columns. */
  vertical?: number;
  horizontal?: number;
  renderItem?: (cell: { item: Item; isSelected: boolean; index: number }) => ReactNode;
  itemStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  numberOfLabelLines?: number;
  /** Takes the place of the kit's tick; null for none. */
  checkedImage?: ImageSourcePropType | null;
  /** Anything but "checked" hides the tick. */
  type?: 'checked' | (string & {});
  style?: StyleProp<ViewStyle>;
}

/**
 * Shared, so that a missing `value` is the same list in each render and doesn't pass for a new
 * one.
 */
const none: readonly Key[] = [];

/** A grid of choices. It keeps what is chosen until its owner hands it another list. */
export function CheckBox<Item extends CheckBoxItem>(props: CheckBoxProps<Item>) {
  const { data, multiple = true, singleValues = none, allowDeselected = true, maxSelectedNumber = 0 } = props;
  const { columns = 3, vertical = 12, horizontal = 12 } = props;
  const value = props.value ?? none;
  const [chosen, setChosen] = useDraft(value, value);

  // In `['a', 'b']` the key of "b" is 1, so reordering texts moves the choice to another text.
  // Records keep theirs, as the key is their `value`.
  const keyOf = (item: Item, index: number) => (typeof item === 'string' ? index : item.value);
  const labelOf = (item: Item) => (typeof item === 'string' ? item : item.label);

  const rule = { multiple, allowDeselected, isSingle: (key: Key) => singleValues.includes(key) };
  const press = (item: Item, index: number) => {
    const key = keyOf(item, index);
    // Must come before the rule, which could otherwise take the pressed key out.
    if (props.keepsChosen && chosen.includes(key)) return;
    const next = chosenAfterPress(chosen, key, rule);
    // No list means that the press changes nothing, so the owner isn't told.
    if (!next) return;
    // Measures the list after the press, not before it. With a limit of 2, a result of 3 keys is
    // refused and reported through `onReachMaxSelectedNumber`, while one of 2 passes, for example
    // when a choice is taken back at the limit.
    if (maxSelectedNumber > 0 && next.length > maxSelectedNumber) {
      props.onReachMaxSelectedNumber?.();
      return;
    }
    setChosen(next);
    props.onChange?.({ item, value: next, label: labelOf(item), index });
  };

  return (
    <Grid
      data={data}
      columns={columns}
      verticalSpace={vertical}
      horizontalSpace={horizontal}
      style={[{ paddingHorizontal: 12 }, props.style]}
      itemStyle={styles.place}
      onPress={press}
      renderItem={(item, index) => {
        const isSelected = chosen.includes(keyOf(item, index));
        // The owner's cell replaces the built-in one with its styles and tick, but presses still
        // come through the grid.
        if (props.renderItem) return props.renderItem({ item, isSelected, index });
        // `label` and `isSelected` stand after the spread, so nothing in the props can override
        // them.
        return <Cell {...props} label={labelOf(item)} isSelected={isSelected} />;
      }}
    />
  );
}

type Look = 'itemStyle' | 'textStyle' | 'numberOfLabelLines' | 'checkedImage' | 'type';
type CellProps = Pick<CheckBoxProps<CheckBoxItem>, Look> & { label: string; isSelected: boolean };

/**
 * The tick needs a chosen cell, `type` "checked" and a `checkedImage` other than null. Undefined
 * gives the kit's icon, a source gives that picture.
 */
function Cell({ label, isSelected, type = 'checked', checkedImage, ...props }: CellProps) {
  return (
    <View style={[styles.cell, isSelected && styles.chosenCell, props.itemStyle]}>
      <Text
        numberOfLines={props.numberOfLabelLines}
        style={[styles.label, isSelected && styles.chosenLabel, props.textStyle]}
      >
        {label}
      </Text>
      {isSelected &&
        type === 'checked' &&
        checkedImage !== null &&
        (checkedImage ? (
          <Image source={checkedImage} style={[styles.mark, styles.picture]} />
        ) : (
          <CommonIcon
            name="ic_tick"
            size={16}
            color="$text_color_revert"
            style={[styles.mark, styles.tick]}
          />
        ))}
    </View>
  );
}

/**
 * The mark lies in the lower right corner out of the flow, so choosing doesn't change a cell's
 * size; `overflow` clips it to the round corner.
 */
const styles = CStyleSheet.create({
  place: { justifyContent: 'center' },
  cell: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 3,
    overflow: 'hidden',
    borderRadius: '$borderRadius_s',
    backgroundColor: '$crm_content_bg_color',
  },
  chosenCell: { backgroundColor: '$primary_color' },
  label: { color: '$text_color', fontSize: '$font_size', textAlign: 'center' },
  chosenLabel: { color: '$text_color_revert' },
  mark: { position: 'absolute', right: 0, bottom: 0 },
  picture: { width: 20, height: 20 },
  tick: { padding: 2 },
});
