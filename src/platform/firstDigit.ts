import { useRef } from 'react';
import type { TextInputProps } from 'react-native';

/** The digit or point that one text has more than another one, wherever it came in. */
const addedDigit = (text: string, before: string) =>
  [...text].find(
    (sign, at) => /[\d.,，。]/.test(sign) && text.slice(0, at) + text.slice(at + sign.length) === before,
  );

/** Whether the page has put its largest number in the place of a typed one. Decimals that it leaves out are none of this. */
const isLimit = (value: string, typed: string) =>
  Number(value) < Number(typed) && !(value.includes('.') && typed.startsWith(value));

/**
 * Does by the texts what `selectTextOnFocus` promises of a number: the first digit typed after the field got the cursor takes
 * the place of what stands there. Selections are no help: browsers lose them, and people who press twice end them.
 */
export function useFirstDigit<Props extends TextInputProps>({ selectTextOnFocus, ...props }: Props) {
  /** What was typed since, and the text that the phone has meanwhile: a busy one still holds the old number around it. */
  const typing = useRef<{ typed: string; held?: string }>({ typed: '' });
  /** What the page was told last. */
  const told = useRef('');
  if (!selectTextOnFocus) return props;
  const { value = '', onFocus, onSelectionChange, onChangeText } = props;
  /** Fast fingers type on before the page has answered: until then, `value` says nothing of what was typed. */
  let isAnswered = true;
  const replacing: TextInputProps = {
    onFocus(event) {
      typing.current = { typed: '', held: value };
      told.current = value;
      onFocus?.(event);
    },
    onSelectionChange(event) {
      const { start, end } = event.nativeEvent.selection;
      // Android replaces the digit by itself, and doesn't tell when the same one takes its place.
      if (end - start === 1) typing.current = { typed: '' };
      // What somebody selects has nothing to do with a number that was too large.
      if (end > start) told.current = value;
      onSelectionChange?.(event);
    },
    onChangeText(text) {
      const isAhead = !isAnswered;
      isAnswered = false;
      const isAtLimit = !isAhead && isLimit(value, told.current);
      const { typed, held = '' } = isAtLimit ? { typed: '', held: value } : typing.current;
      const digit = held || isAtLimit ? addedDigit(text, held) : undefined;
      // Fast fingers have taken a digit back before the phone has heard of its answer.
      const taken = typed && (isAhead || !addedDigit(text, value)) && addedDigit(held, text);
      if (taken && typed.endsWith(taken)) {
        typing.current = { typed: typed.slice(0, -1), held: text };
        told.current = typed.slice(0, -1);
        onChangeText?.(told.current);
        return;
      }
      // Who deletes then means another number, not this one without its end.
      if (isAtLimit && text === value.slice(0, -1)) {
        typing.current = { typed: '' };
        told.current = '';
        onChangeText?.('');
        return;
      }
      // Another zero and decimals still belong to the number that was too large.
      if (isAtLimit && digit && (/[^1-9]/.test(digit) || told.current.includes('.'))) {
        told.current += digit.replace(/\D/, '.');
        onChangeText?.(value);
        return;
      }
      // A point behind a whole number goes on with it.
      const goesOn = !typed && digit !== undefined && /\D/.test(digit) && /^\d+\D$/.test(text);
      const isNew = digit && !goesOn;
      typing.current = isNew ? { typed: typed + digit, held: text } : { typed: '' };
      told.current = isNew ? typed + digit : text;
      onChangeText?.(told.current);
    },
  };
  return { ...props, ...replacing };
}
