/*
 * Shows choices as pills and keeps the places of the chosen ones in its own state, which starts
 * from `defaultSelIndexs`. A press asks `choose` for the next list; if there is one, it is stored
 * and then told to the owner. The look of a pill follows from the same state.
 */
import { useState } from 'react';
import { CStyleSheet, Text, TouchableWithoutFeedback, View } from '../primitives';
import { choose, type PillRowProps, pillLook, pillReach, pillStyles } from './pills';

interface SelectorProps<Item> extends PillRowProps<Item> {
  /** The choice at first; later changes don't count. */
  defaultSelIndexs?: readonly number[];
  /** Told the chosen places in ascending order. */
  onPress?: (indexes: number[]) => void;
}

/** A wrapping row of choices that keeps what is chosen. */
export function Selector<Item>(props: SelectorProps<Item>) {
  const { data = [], labelKey, defaultSelIndexs = [], onPress } = props;
  const [chosen, setChosen] = useState(defaultSelIndexs);
  // Stands after the hook, which must run in each render, also when there is nothing to show.
  if (!labelKey || !data.length) return null;

  const press = (index: number) => {
    const next = choose(chosen, index, props);
    // No list means that the press is not allowed to change anything, so the owner hears nothing.
    if (!next) return;
    setChosen(next);
    onPress?.(next);
  };

  const pill = (item: Item, index: number) => {
    // Choices are known by place, not by content: if `data` is reordered, the same places stay
    // chosen.
    const active = chosen.includes(index);
    const look = pillLook(active, props);
    return (
      <TouchableWithoutFeedback
        key={index}
        accessibilityRole={props.multi ? 'checkbox' : 'radio'}
        aria-checked={active}
        hitSlop={pillReach(props)}
        onPress={() => press(index)}
      >
        <View style={[pillStyles.pill, look.style]}>
          <Text style={[pillStyles.label, { fontWeight: 'bold' }, look.textStyle]}>
            {String(item[labelKey])}
          </Text>
        </View>
      </TouchableWithoutFeedback>
    );
  };

  return <View style={[styleDefault.outBox, props.style]}>{data.map(pill)}</View>;
}

export const styleDefault = CStyleSheet.create({
  outBox: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: '$container_bg_color' },
});
