import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { checkValidNum, clamp, floorTo, numFormat } from '#/platform/numbers';
import { usePendingInput } from './pendingInput';

type StepperSource = 'minus' | 'plus' | 'input';

export interface StepperRules {
  /** Owned by the caller, who passes back what `onChange` reports. */
  value?: number;
  onChange?: (value: number, source: StepperSource) => void;
  /**
   * Gets each text that comes into the field by a key, a step or the end of typing: what can't be taken as it stands is reported
   * as the nearest number.
   */
  onType?: (text: string) => void;
  min?: number;
  max?: number;
  step?: number;
  /** Digits after the point, shown and reported. */
  decimalLength?: number;
  disabled?: boolean;
  /** The pause in ms after which a typed number is reported. */
  debounce?: number;
}

const PRESS_MS = 300;

type Limits = Pick<StepperRules, 'min' | 'max' | 'decimalLength'>;

/** How a number stands in the field: within its limits, and with no more digits than can be typed. */
export const standingNumber = (
  number: number | null | undefined,
  { min = 0, max = 999, decimalLength = 0 }: Limits,
) => numFormat(clamp(number ?? Number.NaN, min, floorTo(max, decimalLength)), decimalLength);

/** The behaviour of a number control with a minus, a plus and a field between them, whatever it looks like. */
export function useStepper(rules: StepperRules) {
  const { value, onChange, min = 0, max = 999, step = 1, decimalLength = 0, disabled = false } = rules;
  const format = (number?: number | null) => standingNumber(number, rules);

  const largest = floorTo(max, decimalLength);
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(() => format(value));
  const [drawn, setDrawn] = useState({ value, decimalLength });
  /** What was reported of a number that the user still types: the text is his until he is done. */
  const reported = useRef<number>(undefined);

  const commit = (typed: string, source: StepperSource, isDone = true) => {
    const before = reported.current;
    reported.current = undefined;
    const formatted = typed === '' ? '' : format(Number(typed));
    if (formatted === '') return;
    const number = Number(formatted);
    if (!isDone) reported.current = number;
    if (number !== value && number !== before) onChange?.(number, source);
    else if (isDone) setText(formatted);
  };
  const pending = usePendingInput((typed, isDone) => commit(typed, 'input', isDone), rules.debounce ?? 500);

  // A new range alone leaves a typed text alone.
  if (!Object.is(drawn.value, value) || drawn.decimalLength !== decimalLength) {
    setDrawn({ value, decimalLength });
    if (value === undefined || value !== reported.current) {
      setText(format(value));
      // What was typed before counts no more.
      reported.current = undefined;
      pending.drop();
    }
  }

  const press = (source: 'minus' | 'plus') => () => {
    pending.drop();
    if (input.current?.isFocused()) input.current.blur();
    const from = text === '' ? 0 : Number(format(Number(text)));
    const next = format(source === 'plus' ? from + step : from - step);
    rules.onType?.(next);
    commit(next, source);
  };

  const field = {
    ref: input,
    value: text,
    editable: !disabled,
    selectTextOnFocus: true,
    keyboardType: 'numeric',
    returnKeyType: 'done',
    underlineColorAndroid: 'transparent',
    onChangeText(typed: string) {
      // What stands there is what will be reported: nothing that would be rounded away or is too large.
      const [whole, ...decimals] = checkValidNum(typed).split('.');
      const exact = [whole, ...decimals.map(digits => digits.slice(0, decimalLength))].join('.');
      // Without empty decimals: ⌫ would take only those.
      const valid = Number(exact) > largest ? String(largest) : exact;
      rules.onType?.(valid);
      setText(valid);
      pending.hold(valid);
    },
    onBlur() {
      pending.flush();
      if (text !== '' && !Number.isNaN(Number(text))) return;
      const restored = format(value ?? 0);
      setText(restored);
      // The press that has taken the cursor still means the empty field.
      setTimeout(() => rules.onType?.(restored), PRESS_MS);
      commit(restored, 'input');
    },
  } as const;
  /** What the text field and the two buttons are drawn with. */
  return {
    field,
    // What stands there counts, also while it is typed. An emptied field goes on from 0.
    minus: { disabled: disabled || Number(text) <= min, onPress: press('minus') },
    plus: { disabled: disabled || (text !== '' && Number(text) >= largest), onPress: press('plus') },
  };
}
