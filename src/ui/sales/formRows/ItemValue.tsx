import { useImperativeHandle, useRef, useState } from 'react';
import type { TextInput as FrameworkInput } from 'react-native';
import { isEmpty, same } from '#/platform/functions';
import { withPoint } from '#/platform/numbers';
import { goOnTypingIn } from '#/platform/ui/goOnTypingIn';
import { CStyleSheet, Text, TextInput, type TextInputProps } from '../../common/primitives';
import type { Token } from '../../common/theme/resolve';
import { IconButton } from '../IconButton';

export const valueColors = {
  primary: '$text_color',
  important: '$warning_color',
  cool: '$text_color_hint',
  blue: '$primary_color',
  cool66: '$text_color_secondary',
  warning: '$waiting_color',
} satisfies Record<string, Token>;

export type ValueType = keyof typeof valueColors;

/** What the review of a field came to. */
export interface TipInfo {
  /** 0 and 2 colour the value. */
  result?: number | string;
  reason?: string;
  /** 1 marks the value, too. */
  type?: number | string;
}

/** What isn't named here reaches the text input. */
export interface ItemValueProps extends Omit<TextInputProps, 'value' | 'style' | 'textAlign' | 'onPress'> {
  value?: string | number;
  valueType?: ValueType;
  textAlign?: 'left' | 'center' | 'right';
  /** How many lines the value may fill. */
  labelLines?: number;
  /** Of the text input, until several lines need more. */
  height?: number;
  /** Offers to clear what was typed. */
  clear?: boolean;
  /** 1 once the user has changed the value: it no longer shows what the review came to. */
  editType?: number;
  tipInfo?: TipInfo;
}

function reviewedColor(valueType: ValueType, result: TipInfo['result']) {
  if (valueType !== 'cool') {
    if (same(result, 0)) return valueColors.warning;
    if (same(result, 2)) return valueColors.important;
  }
  return valueColors[valueType];
}

/** The value of a form row, to read or to type. */
export function ItemValue({
  value,
  placeholder,
  valueType = 'primary',
  textAlign = 'right',
  labelLines = 1,
  // Chinese letters need as much on Android.
  height = 22,
  clear,
  editable,
  editType,
  tipInfo = {},
  ref,
  ...input
}: ItemValueProps) {
  const field = useRef<FrameworkInput>(null);
  useImperativeHandle(ref, () => field.current as FrameworkInput, []);
  const isEdited = editType === 1;
  const [textHeight, grow] = useState(0);
  if (editable) {
    const isFigure = input.keyboardType === 'numeric';
    const color = isEdited ? valueColors[valueType] : reviewedColor(valueType, tipInfo.result);
    return (
      <>
        <TextInput
          ref={field}
          value={String(value ?? '')}
          placeholder={placeholder}
          underlineColorAndroid="transparent"
          onContentSizeChange={({ nativeEvent }) => input.multiline && grow(nativeEvent.contentSize.height)}
          {...input}
          onChangeText={text => input.onChangeText?.(isFigure ? withPoint(text) : text)}
          // Several lines make a field higher by themselves on phones, but not one that has a height.
          style={[
            styles.input,
            { [input.multiline ? 'minHeight' : 'height']: Math.max(height, textHeight), textAlign, color },
          ]}
        />
        {clear && !isEmpty(value) && (
          <IconButton
            label="清除"
            icon="icon/new/icon_close_circle"
            size={12}
            style={styles.clear}
            onPress={() => {
              input.onChangeText?.('');
              goOnTypingIn(field.current);
            }}
          />
        )}
      </>
    );
  }
  const isMarked = !isEdited && !isEmpty(tipInfo.reason) && same(tipInfo.type, 1);
  const color = () => {
    if (isEmpty(value)) return valueColors.cool;
    if (isMarked || (isEdited && valueType !== 'cool')) return valueColors.primary;
    return reviewedColor(valueType, tipInfo.result);
  };
  return (
    <Text
      numberOfLines={labelLines}
      style={[styles.value, { textAlign, color: color() }, isMarked && styles.marked]}
    >
      {isEmpty(value) ? placeholder : value}
    </Text>
  );
}

const styles = CStyleSheet.create({
  input: { flex: 1, marginLeft: 8, padding: 0, borderWidth: 0, fontSize: 14 },
  clear: { marginLeft: 8 },
  value: { flex: 1, marginLeft: 8, fontSize: 14 },
  marked: {
    paddingVertical: 8,
    paddingRight: 4,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: 'rgba(253,97,91,0.08)',
  },
});
