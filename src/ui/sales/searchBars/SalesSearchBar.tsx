import { useState } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { TapView } from '#/ui/base/core/TapView';
import { useDraft } from '#/ui/base/core/useDraft';
import type { InputProps } from '#/ui/base/Input';
import { Text, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { StaticIcon } from '../StaticIcon';
import { SearchBar } from './SearchBar';

interface SalesSearchBarProps {
  /** The text at first. A new one takes the place of what is shown. */
  value?: string;
  placeholder?: string;
  placeholderTextColor?: ColorValue;
  /** Every change of the text, also when it is cleared or the search is cancelled. */
  onChange?: (text: string) => void;
  /** The keyboard's search key. */
  onSubmit?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onCancel?: () => void;
  /** Properties of the text field, which go before ours. */
  inputProps?: InputProps;
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
}

/** A search field that keeps its text and offers "取消" while the user types. */
export function SalesSearchBar({
  value = '',
  placeholder,
  placeholderTextColor = colors.hint,
  onChange,
  onSubmit,
  onFocus,
  onBlur,
  onCancel,
  inputProps,
  style,
  innerStyle,
}: SalesSearchBarProps) {
  const [text, setText] = useDraft(value, value);
  const [isTyping, setTyping] = useState(false);
  const change = (typed: string) => {
    setText(typed);
    onChange?.(typed);
  };
  const leave = () => {
    setTyping(false);
    onBlur?.();
  };
  const cancel = () => {
    change('');
    leave();
    onCancel?.();
  };
  return (
    <View style={[styles.bar, style]}>
      <SearchBar
        value={text}
        placeholder={placeholder}
        onChange={change}
        onSubmit={onSubmit}
        inputProps={{
          placeholderTextColor,
          prefixIcon: () => <StaticIcon icon="icon/black_search" size={14} />,
          onFocus() {
            setTyping(true);
            onFocus?.();
          },
          onBlur: leave,
          ...inputProps,
        }}
        style={styles.search}
        styles={{ inner: [styles.field, innerStyle] }}
      />
      {isTyping && (
        // Works at the first tap, which a phone also takes for one beside the field: it ends typing.
        <TapView
          accessibilityRole="button"
          hitSlop={8}
          onPress={cancel}
          onStartShouldSetResponder={() => false}
          style={styles.cancel}
        >
          <Text style={styles.cancelText}>取消</Text>
        </TapView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  search: { flex: 1, paddingHorizontal: 0, paddingVertical: 0 },
  field: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: 2,
    backgroundColor: colors.ground,
  },
  cancel: { width: 30, marginLeft: 16, alignItems: 'center' },
  cancelText: { fontSize: 14, color: colors.ink },
});
