import { type ReactNode, type Ref, useState } from 'react';
import {
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { goOnTypingIn } from '#/platform/ui/goOnTypingIn';
import { useKeyboardImperativeHandleRef } from '#/platform/ui/useKeyboardImperativeHandleRef';
import { FieldArea } from './core/FieldArea';
import { TapView } from './core/TapView';
import { Icon } from './icons/Icon';
import type { IconName } from './icons/iconSvgMap';
import type { ThemeNew } from './theme';
import { useStyleNew, useThemeNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';

const createStyles = (theme: ThemeNew) => ({
  inputWrapper: {
    flexDirection: 'row',
    alignItems: 'center',
    position: 'relative',
    borderWidth: theme.input_border_width,
    paddingLeft: theme.input_padding_left,
  } satisfies ViewStyle,
  inputInnerContent: {
    flex: 1,
    marginRight: theme.input_inner_margin_right,
    paddingTop: 0,
    paddingBottom: 0,
    paddingLeft: 0,
    color: theme.text_color,
    fontSize: theme.font_size_sm,
    textAlignVertical: 'center',
  } satisfies TextStyle,
  searchIconWrapper: { marginRight: theme.prefix_icon_margin_right },
});

type Replaced = 'style' | 'onChange' | 'onChangeText' | 'onFocus' | 'onBlur';

/** What the box doesn't know reaches the text input. */
export interface InputProps extends Omit<TextInputProps, Replaced> {
  prefixIcon?: IconName | (() => ReactNode);
  /** While true, which it is at first, no prefix icon is drawn. */
  hideIconOnFocus?: boolean;
  /** The icon that clears the text. */
  suffixIcon?: IconName | (() => ReactNode);
  clearable?: boolean | string;
  /** "center" keeps an empty box without the focus centred. */
  inputAlign?: string;
  disabled?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  onChange?: (text: string) => void;
  /** The keyboard's submit key. */
  onSearch?: (text: string) => void;
  onClear?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  ref?: Ref<TextInput>;
}

/** A text field in a box, with an icon before it and one that clears it. */
export function Input({
  prefixIcon,
  hideIconOnFocus = true,
  suffixIcon = 'icon_wrong_circle_filled',
  clearable,
  inputAlign,
  disabled,
  onFocus,
  onBlur,
  onChange,
  onSearch,
  onClear,
  style,
  styles: overrides,
  ref,
  ...rest
}: InputProps) {
  const field = useKeyboardImperativeHandleRef(ref);
  const theme = useThemeNew();
  const styles = useStyleNew(createStyles, overrides);
  const [align, setAlign] = useState(inputAlign);
  const centred = align === 'center';

  const suffix = () => {
    if (typeof suffixIcon === 'function') return suffixIcon();
    return (
      <View style={{ marginRight: theme.clear_icon_right_position }}>
        <Icon icon={suffixIcon} size={theme.suffix_icon_size} color={theme.text_color_sub} />
      </View>
    );
  };

  const prefix = () => {
    if (typeof prefixIcon === 'function') return prefixIcon();
    return (
      <View style={styles.searchIconWrapper}>
        <Icon icon={prefixIcon} size={theme.prefix_icon_size} color={theme.text_color_sub} />
      </View>
    );
  };

  return (
    <FieldArea
      field={disabled ? undefined : field}
      style={[styles.inputWrapper, centred && { justifyContent: 'center' }, style]}
    >
      {!hideIconOnFocus && prefixIcon && prefix()}
      <TextInput
        autoCapitalize="none"
        placeholderTextColor={theme.text_color_hint}
        editable={!disabled}
        textAlign="left"
        {...rest}
        ref={field}
        // As wide as its text, so that the icon stands beside it.
        style={[styles.inputInnerContent, centred && { flex: -1 }]}
        onFocus={() => {
          setAlign('left');
          onFocus?.();
        }}
        onBlur={() => {
          if (!rest.value) setAlign(inputAlign);
          onBlur?.();
        }}
        onChangeText={onChange}
        onSubmitEditing={event => {
          rest.onSubmitEditing?.(event);
          onSearch?.(event.nativeEvent.text);
        }}
      />
      {clearable && !disabled && typeof rest.value === 'string' && rest.value !== '' && (
        // Works at the first tap, which a touchable leaves to the page while the keyboard is open.
        <TapView
          accessibilityRole="button"
          accessibilityLabel="清除"
          onPress={() => {
            onClear?.();
            onChange?.('');
            goOnTypingIn(field.current);
          }}
        >
          {suffix()}
        </TapView>
      )}
    </FieldArea>
  );
}
