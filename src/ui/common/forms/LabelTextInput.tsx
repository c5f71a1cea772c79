import { type Ref, useImperativeHandle, useState } from 'react';
import { CStyleSheet, Text, TextInput, type TextInputProps, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';

type Key = string | number;

interface LabelTextInputHandle {
  value(): string;
}

interface LabelTextInputProps extends Omit<TextInputProps, 'value' | 'onChangeText' | 'ref'> {
  /** Stands before the text, on its first line. */
  label?: string;
  /** The text at first; later changes don't count. */
  value?: string | null;
  onChangeText?: (text: string) => void;
  /** The user deleted into the label of an empty text. The input shows no more. */
  onDelete?: () => void;
  /** The texts of all inputs that share the limit, this one under `keyIndex`. */
  area: readonly { key: Key; value?: string | null }[];
  keyIndex?: Key;
  maxTotal: number;
  styles?: StyleOverrides<typeof stylesDefault>;
  ref?: Ref<LabelTextInputHandle>;
}

const FONT_SIZE = 14;
/** Of a blank, in nearly every font. */
const BLANK_WIDTH = FONT_SIZE / 4;

export function LabelTextInput(props: LabelTextInputProps) {
  const { label = '', value, onChangeText, onDelete, area, keyIndex, maxTotal, ref, style, ...input } = props;
  const styles = useStyles(stylesDefault, props.styles);
  const [text, setText] = useState(value ?? '');
  /** So many blanks keep the place of the label free. */
  const [blanks, setBlanks] = useState(label.length);
  const [deleted, setDeleted] = useState(false);
  useImperativeHandle(ref, () => ({ value: () => text }));
  if (deleted) return null;

  const edit = (typed: string) => {
    const left = Math.min(typed.length - typed.trimStart().length, blanks);
    // Whoever has pressed on the label types in front of the blanks that are left.
    const behind = ' '.repeat(blanks - left) + text;
    const isAdded = typed.length > blanks + text.length && typed.endsWith(behind);
    const next = isAdded ? typed.slice(left, -behind.length || undefined) + text : typed.slice(left);
    const others = area.filter(({ key }) => key !== keyIndex);
    const limit = others.reduce((rest, other) => rest - (other.value?.length ?? 0), maxTotal);
    // A text that is too long already can still be shortened.
    if (next.length > limit && next.length >= text.length) return;
    setText(next);
    onChangeText?.(next);
    if (text === '' && next === '' && left < blanks) {
      setDeleted(true);
      onDelete?.();
    }
  };

  return (
    <View>
      <TextInput
        {...input}
        multiline
        scrollEnabled={false}
        underlineColorAndroid="transparent"
        value={' '.repeat(blanks) + text}
        onChangeText={edit}
        style={[styles.textInput, style]}
      />
      <View pointerEvents="none" style={own.label}>
        <Text
          allowFontScaling={false}
          style={styles.left}
          onLayout={({ nativeEvent }) => setBlanks(Math.ceil(nativeEvent.layout.width / BLANK_WIDTH))}
        >
          {label}:
        </Text>
      </View>
    </View>
  );
}

const stylesDefault = CStyleSheet.create({
  left: { color: '$text_color_sub', fontSize: FONT_SIZE, lineHeight: 20 },
  textInput: { paddingTop: 0, paddingBottom: 10, color: '$text_color', fontSize: FONT_SIZE, lineHeight: 20 },
});

const own = CStyleSheet.create({
  label: { position: 'absolute', top: 0, left: 0 },
});
