import type { StyleProp } from 'react-native';
import { CStyleSheet } from '../primitives';
import type { TextStyle, ViewStyle } from '../theme/resolve';

interface PillLook {
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** What rows of choices have in common for their callers. */
export interface PillRowProps<Item> {
  data?: readonly Item[];
  /** The field that holds the label; nothing is drawn without it. */
  labelKey?: keyof Item;
  /** Several choices at once. */
  multi?: boolean;
  /** A press on what is chosen takes the choice back. */
  allowDeselected?: boolean;
  /** The space to the right of and below every choice. */
  intervalHorizontal?: number;
  intervalVertical?: number;
  styles?: { itemStyles?: PillLook; selectedItemStyles?: PillLook; defaultItemStyles?: PillLook };
  style?: StyleProp<ViewStyle>;
}

type Rules = Pick<PillRowProps<unknown>, 'multi' | 'allowDeselected'>;

/** The choice after a press, in ascending order; `undefined` when the press doesn't count. */
export function choose(chosen: readonly number[], index: number, { multi, allowDeselected = true }: Rules) {
  const others = multi ? chosen.filter(other => other !== index) : [];
  if (!chosen.includes(index)) others.push(index);
  else if (!allowDeselected) return undefined;
  return others.sort((a, b) => a - b);
}

type Intervals = Pick<PillRowProps<unknown>, 'intervalHorizontal' | 'intervalVertical'>;

/** Beside and between the choices every press counts for the nearest. */
export function pillReach({ intervalHorizontal = 8, intervalVertical = 8 }: Intervals) {
  const [beside, above] = [intervalHorizontal / 2, intervalVertical / 2];
  return { left: beside, right: beside, top: above, bottom: above };
}

type Looks = Pick<PillRowProps<unknown>, 'styles' | 'intervalHorizontal' | 'intervalVertical'>;

export function pillLook(chosen: boolean, props: Looks): Required<PillLook> {
  const { styles = {}, intervalHorizontal = 8, intervalVertical = 8 } = props;
  const own = chosen ? styles.selectedItemStyles : styles.defaultItemStyles;
  return {
    style: [
      {
        marginRight: intervalHorizontal,
        marginBottom: intervalVertical,
        backgroundColor: chosen ? '$primary_color' : '$crm_content_bg_color',
      },
      styles.itemStyles?.style,
      own?.style,
    ],
    textStyle: [
      { color: chosen ? '$text_color_revert' : '$text_color_secondary' },
      styles.itemStyles?.textStyle,
      own?.textStyle,
    ],
  };
}

export const pillStyles = CStyleSheet.create({
  // Grows with a label that needs a second line.
  pill: { minHeight: 32, flexShrink: 1, justifyContent: 'center', borderRadius: '$borderRadius_m' },
  label: { marginHorizontal: 12, marginVertical: 6, fontSize: '$font_size_hint' },
});
