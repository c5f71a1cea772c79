/*
 * Lays out one form row and decides what a press on it does. An enabled row with options opens a
 * picker; otherwise a typed row focuses its input, and only then does the caller's `onPress`
 * count. The row is built once and wrapped by the case that applies, so it looks alike in all of
 * them. Props that aren't taken here go on to `ItemValue`, with a ref that lets a press on the row
 * reach the input.
 */
import { type ReactElement, useRef } from 'react';
import type { StyleProp, TextInput } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { PickerProps } from '../../common/pickers/Picker';
import { CStyleSheet, Text, TouchableWithoutFeedback, View } from '../../common/primitives';
import { rowLine } from '../../common/rowLine';
import { colors } from '../../common/theme/colors';
import type { ViewStyle } from '../../common/theme/resolve';
import { StaticIcon } from '../StaticIcon';
import { ItemValue, type ItemValueProps, type ValueType, valueColors } from './ItemValue';
import { PickerForCrmBase, type PickerForCrmBaseProps } from './PickerForCrmBase';

type PickerData<Value> = PickerForCrmBaseProps<Value>['data'];
/**
 * The arguments of the picker's `onOk` as a tuple, so that `onPickerOk` can take them unchanged
 * and get the options after them.
 */
type Picked<Value> = Parameters<NonNullable<PickerProps<Value>['onOk']>>;

interface ItemProps<Value> extends ItemValueProps, Pick<PickerProps<Value>, 'cols' | 'onDismiss'> {
  title?: string;
  titleType?: ValueType;
  /** Marks the title with an asterisk. */
  must?: boolean;
  /** Takes the place of the value. */
  right?: ReactElement;
  /** Stand beside the value. */
  before?: ReactElement;
  after?: ReactElement;
  /** A line under the row. */
  desc?: string;
  /** A line at the right under the row. */
  footer?: string;
  showArrow?: boolean;
  showLine?: boolean;
  wrap?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /**
   * Has no effect while the row opens a picker or is typed in.
   */
  onPress?: () => void;
  /** With options in it, a press opens a picker, and nothing can be typed. */
  pickerData?: PickerData<Value>;
  pickerValue?: PickerForCrmBaseProps<Value>['value'];
  onPickerOk?: (...picked: [...Picked<Value>, PickerData<Value>]) => void;
}

/** A row of a form: a label and a value to read, to type or to pick, with what its review came to. */
export function Item<Value = unknown>({
  title,
  titleType = 'primary',
  must = false,
  right,
  before,
  after,
  desc,
  footer,
  showArrow = false,
  showLine = false,
  wrap,
  disabled = false,
  onPress,
  pickerData = [],
  pickerValue,
  onPickerOk,
  cols,
  onDismiss,
  editable = false,
  ...value
}: ItemProps<Value>) {
  const field = useRef<TextInput>(null);
  // An empty list counts as no picker: until options arrive, an `editable` row can be typed in.
  const isPicker = pickerData.length > 0;
  // `right` replaces the value, so there would be no input to focus. The result also overrides
  // `editable` for `ItemValue`, which shows plain text when it is false.
  const isTyped = editable && !isPicker && !disabled && !right;
  // Read from `value` without being taken out of it, because `ItemValue` needs `editType` and
  // `tipInfo` too, for the colour.
  const isEdited = value.editType === 1;
  const reason = value.tipInfo?.reason;
  // The reason stands outside the inner view, so `wrap` doesn't move it. Its right padding of 30
  // is the row's usual 16 plus the 14 of the arrow, which makes it end where the arrow begins.
  const row = (
    <View style={styles.row}>
      <View style={[styles.inner, wrap]}>
        <View style={styles.top}>
          <Text allowFontScaling={false} style={[styles.title, { color: valueColors[titleType] }]}>
            {title}
          </Text>
          {must && <Text style={styles.must}>*</Text>}
          {before}
          {right ?? <ItemValue {...value} ref={field} editable={isTyped} />}
          {after}
          {showArrow && <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={14} />}
        </View>
        {!isEmpty(desc) && <Text style={styles.note}>{desc}</Text>}
        {!isEmpty(footer) && <Text style={[styles.note, styles.footer]}>{footer}</Text>}
      </View>
      {!isEdited && !isEmpty(reason) && (
        <Text style={[styles.reason, { paddingRight: showArrow ? 30 : 16 }]}>{reason}</Text>
      )}
      {showLine && <View style={rowLine} />}
    </View>
  );

  // The picker's root differs from that of the other cases. When options arrive later, React
  // mounts the row anew, and an input that was being typed in is lost with its focus.
  if (!disabled && isPicker) {
    return (
      <PickerForCrmBase
        data={pickerData}
        value={pickerValue}
        cols={cols}
        styles={pickerStyles}
        onDismiss={onDismiss}
        onOk={(...picked) => onPickerOk?.(...picked, pickerData)}
      >
        {row}
      </PickerForCrmBase>
    );
  }
  // `accessible={false}` leaves the input and its clear icon as elements of their own for screen
  // readers, instead of merging them into one.
  if (isTyped) {
    return (
      // The line of text is too low for a finger.
      <TouchableWithoutFeedback accessible={false} onPress={() => field.current?.focus()}>
        {row}
      </TouchableWithoutFeedback>
    );
  }
  // Without a press to offer, the row isn't wrapped and so isn't announced as a button.
  if (disabled || !onPress) return row;
  return (
    <TouchableWithoutFeedback accessibilityRole="button" onPress={onPress}>
      {row}
    </TouchableWithoutFeedback>
  );
}

const pickerStyles = {
  okText: { fontSize: 16, color: colors.blue },
  dismissText: { fontSize: 16, color: colors.grey },
};

/**
 * `maxWidth` keeps a long title from taking the room of the value. `footer` is applied after
 * `note` and must stay so, as it overrides its colour.
 */
const styles = CStyleSheet.create({
  row: { backgroundColor: '$container_bg_color' },
  inner: { padding: 16 },
  top: { flexDirection: 'row', alignItems: 'center' },
  title: { maxWidth: '70%', fontSize: 14, fontWeight: 'bold' },
  must: { top: 3, marginLeft: 5, fontSize: 14, color: colors.red },
  note: { marginTop: 8, fontSize: 12, color: '$text_color_sub' },
  footer: { textAlign: 'right', color: '$primary_color' },
  reason: { paddingLeft: 16, fontSize: 10, lineHeight: 22, textAlign: 'right', color: '#FD615A' },
});
