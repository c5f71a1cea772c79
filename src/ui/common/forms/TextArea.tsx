/*
 * Shows a text that the owner holds, and reports each edit together with `textKey`, so that one
 * handler can serve several boxes. The input, the count and the icon are laid out in a box of
 * fixed height, and a touchable around it sends presses on the empty parts to the input. Nothing
 * typed is kept here: without a new `value` from the owner the box goes on showing the old one.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, TextInput as TextInputElement } from 'react-native';
import { CommonIcon } from '../icons/CommonIcon';
import type { CommonIconName } from '../icons/names';
import { CStyleSheet, Text, TextInput, TouchableWithoutFeedback, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { ViewStyle } from '../theme/resolve';

interface TextAreaProps<Key = unknown> {
  value?: string | null;
  placeholder?: string;
  /**
   * Without it 99 is the limit. A longer `value` is still shown whole, and the count then reads,
   * for example, 120/99.
   */
  maxLength?: number;
  /** Follows the count of characters. */
  countUnit?: string;
  /** Handed back with every report. */
  textKey?: Key;
  onGetText?: (text: string, textKey: Key) => void;
  onFocus?: () => void;
  /** The icon was pressed. Speech input is the page's work. */
  onMic?: (textKey: Key) => void;
  /**
   * An empty string hides the icon just as `showIcon` false does.
   */
  icon?: CommonIconName | '';
  showIcon?: boolean;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof stylesDefault>;
  ref?: Ref<TextInputElement>;
}

/** A box for several lines, with a count of their characters and a microphone. */
export function TextArea<Key = unknown>(props: TextAreaProps<Key>) {
  const { maxLength = 99, icon = 'ic_mic', showIcon = true, onGetText, onMic } = props;
  const value = props.value ?? '';
  // The cast lets callers leave `textKey` out; the callbacks then receive `undefined` in its
  // place.
  const textKey = props.textKey as Key;
  const styles = useStyles(stylesDefault, props.styles);
  const input = useRef<TextInputElement>(null);
  // The input is needed here for `focus` and by the caller through `ref`, so the inner ref is the
  // real one and the caller's is filled from it.
  useImperativeHandle(props.ref, () => input.current as TextInputElement, []);
  const box = (
    <View style={[styles.outBox, props.style]}>
      <TextInput
        ref={input}
        autoFocus={props.autoFocus}
        multiline
        placeholder={props.placeholder}
        // What was spoken may be longer: the next key must not cut it off.
        maxLength={Math.max(maxLength, value.length)}
        value={value}
        onChangeText={text => onGetText?.(text, textKey)}
        onFocus={props.onFocus}
        style={styles.textInput}
      />
      <View pointerEvents="box-none" style={styles.bottom}>
        <Text style={styles.textCount}>{`${value.length}/${maxLength}${props.countUnit ?? ''}`}</Text>
        {showIcon && icon && (
          <TouchableWithoutFeedback
            accessibilityLabel="语音输入"
            hitSlop={{ top: 16, bottom: 8, left: 20, right: 16 }}
            onPress={() => onMic?.(textKey)}
          >
            <View style={styles.icon}>
              <CommonIcon name={icon} size={16} color="$text_color_secondary" />
            </View>
          </TouchableWithoutFeedback>
        )}
      </View>
    </View>
  );
  // `accessible={false}` keeps the wrapper from merging the input and the icon into a single
  // element for screen readers.
  return (
    <TouchableWithoutFeedback accessible={false} onPress={() => input.current?.focus()}>
      {box}
    </TouchableWithoutFeedback>
  );
}

/**
 * The heights depend on each other: 12 of top padding, 68 of input and 32 of bottom padding make
 * 112. The `bottom` row lies over that bottom padding, so changing one of these numbers means
 * changing the others.
 */
export const stylesDefault = CStyleSheet.create({
  outBox: {
    height: 112,
    paddingTop: 12,
    paddingHorizontal: 12,
    paddingBottom: 32,
    borderWidth: 0,
    borderColor: '$border_color',
    borderRadius: '$borderRadius_l',
    backgroundColor: '$crm_content_bg_color',
  },
  textInput: { height: 68, color: '$text_color', fontSize: '$font_size_hint' },
  bottom: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  textCount: { marginRight: 8, color: '$text_color_sub', fontSize: '$font_size_hint' },
  icon: { marginRight: 16 },
});
