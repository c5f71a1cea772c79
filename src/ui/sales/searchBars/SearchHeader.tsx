import { type ReactNode, useRef } from 'react';
import type { TextInput as FrameworkInput, StyleProp, TextInputProps } from 'react-native';
import { StyleSheet } from 'react-native';
import { CommonIcon } from '../../common/icons/CommonIcon';
import { Text, TextInput, TouchableOpacity, TouchableWithoutFeedback, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { topHeight } from '../../common/theme/palette';
import type { ViewStyle } from '../../common/theme/resolve';
import { StaticIcon } from '../StaticIcon';

export interface SearchHeaderProps {
  /** The page keeps the text. */
  textValue?: string | number;
  hintText?: string;
  onChangeText?: (text: string) => void;
  /** The keyboard's search key. */
  onSearch?: TextInputProps['onSubmitEditing'];
  onClickDelete?: () => void;
  /** "取消" and the back arrow. */
  onClickCancel?: () => void;
  /** A press on the field, which also puts the cursor into it. */
  onClickItem?: () => void;
  onFocus?: () => void;
  autoFocus?: boolean;
  /** The field only shows its text, and a press on it leads elsewhere. */
  onPressField?: () => void;
  /** Shows a back arrow. */
  showLeft?: boolean;
  /** Shows "取消". */
  showRight?: boolean;
  /** Small corners in place of round ends, and a larger back arrow. */
  isSquare?: boolean;
  hasMagnifier?: boolean;
  /** Stands before the field. */
  before?: ReactNode;
  /** How wide the text may grow. */
  maxWidth?: number;
  otherStyle?: StyleProp<ViewStyle>;
}

/** The top bar of a search page. */
export function SearchHeader({
  textValue = '',
  hintText,
  onChangeText,
  onSearch,
  onClickDelete,
  onClickCancel,
  onClickItem,
  onFocus,
  autoFocus,
  onPressField,
  showLeft = false,
  showRight = true,
  isSquare = false,
  hasMagnifier = false,
  before,
  maxWidth = 170,
  otherStyle,
}: SearchHeaderProps) {
  const input = useRef<FrameworkInput>(null);
  const focus = () => {
    input.current?.focus();
    onClickItem?.();
  };
  return (
    <View style={[styles.bar, otherStyle]}>
      {showLeft && (
        <TouchableWithoutFeedback
          accessibilityRole="button"
          accessibilityLabel="返回"
          onPress={onClickCancel}
        >
          <View style={styles.side}>
            <StaticIcon icon="icon/iOS-arrow/arrow_light_black_large" size={isSquare ? 22 : 18} />
          </View>
        </TouchableWithoutFeedback>
      )}
      {before}
      <TouchableWithoutFeedback accessibilityRole={onPressField && 'search'} onPress={onPressField ?? focus}>
        <View style={[styles.field, isSquare && styles.squareField, !showRight && styles.lastField]}>
          {hasMagnifier && (
            <CommonIcon name="ic_search" size={16} color={colors.grey} style={styles.magnifier} />
          )}
          {onPressField ? (
            <Text numberOfLines={1} style={[styles.shown, textValue === '' && styles.hint]}>
              {textValue === '' ? hintText : textValue}
            </Text>
          ) : (
            <TextInput
              ref={input}
              autoFocus={autoFocus}
              value={String(textValue)}
              placeholder={hintText}
              returnKeyType="search"
              underlineColorAndroid="transparent"
              onChangeText={onChangeText}
              onSubmitEditing={onSearch}
              onFocus={() => onFocus?.()}
              style={[styles.input, { maxWidth }]}
            />
          )}
          {textValue !== '' && !onPressField && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="清除"
              hitSlop={10}
              onPress={onClickDelete}
              style={styles.delete}
            >
              <StaticIcon icon="icon/icon_dele_g" size={18} />
            </TouchableOpacity>
          )}
        </View>
      </TouchableWithoutFeedback>
      {showRight && (
        <TouchableOpacity accessibilityRole="button" onPress={onClickCancel} style={styles.side}>
          <Text style={styles.cancel}>取消</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingTop: topHeight, backgroundColor: colors.white },
  side: { justifyContent: 'center', paddingLeft: 10, paddingRight: 15 },
  field: {
    flex: 1,
    height: 36,
    marginVertical: 4,
    marginLeft: 8,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 100,
    backgroundColor: '#F3F3F3',
  },
  squareField: { borderRadius: 4 },
  lastField: { marginRight: 16 },
  magnifier: { marginLeft: 12, marginRight: -9 },
  shown: { flex: 1, marginHorizontal: 17, fontSize: 14, color: colors.ink },
  hint: { color: colors.hint },
  input: {
    flex: 1,
    height: 36,
    marginLeft: 17,
    paddingVertical: 8,
    paddingHorizontal: 0,
    fontSize: 14,
    color: colors.ink,
  },
  delete: { marginLeft: 'auto', marginRight: 10, paddingLeft: 5 },
  cancel: { paddingVertical: 6, fontSize: 16, textAlign: 'center', color: colors.darkGrey },
});
