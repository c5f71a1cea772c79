import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDraft } from '../../base/core/useDraft';
import { Input, type InputProps } from '../../base/Input';
import { type StyleOverrides, type Theme, useStyles } from '../../common/theme/plainStyles';
import { ImageIcon } from '../ImageIcon';

interface SearchBarProps {
  /** The text at first. A new one takes the place of what is shown. */
  value?: string;
  placeholder?: string;
  onChange?: (text: string) => void;
  /** The keyboard's search key. */
  onSubmit?: (text: string) => void;
  /** More properties of the text field. */
  inputProps?: InputProps;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** A field to search in, which keeps its text. */
export function SearchBar({
  value = '',
  placeholder = '请输入',
  onChange,
  onSubmit,
  ...props
}: SearchBarProps) {
  const styles = useStyles(createStyles, props.styles);
  const [text, setText] = useDraft(value, value);
  return (
    <View style={[styles.wrapper, props.style]}>
      <View style={styles.inner}>
        <Input
          value={text}
          placeholder={placeholder}
          returnKeyType="search"
          clearable
          hideIconOnFocus={false}
          prefixIcon={() => <ImageIcon icon="/icon/new/icon_search" size={14} />}
          suffixIcon={() => (
            <View style={styles.cancel}>
              <ImageIcon icon="/icon/new/icon_close_circle" size={12} />
            </View>
          )}
          onChange={typed => {
            setText(typed);
            onChange?.(typed);
          }}
          onSearch={() => onSubmit?.(text)}
          style={own.field}
          styles={{ inputInnerContent: StyleSheet.flatten(styles.input) }}
          {...props.inputProps}
        />
      </View>
    </View>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    wrapper: { paddingVertical: 8, paddingHorizontal: 12 },
    inner: {
      flexDirection: 'row',
      alignItems: 'center',
      height: 32,
      paddingHorizontal: 12,
      borderRadius: theme.$radius_xs,
      backgroundColor: theme.$fill_body,
    },
    input: { flex: 1, marginLeft: 6, marginRight: 6, color: theme.$color_text_base, overflow: 'hidden' },
    cancel: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  });

const own = StyleSheet.create({ field: { flex: 1, alignSelf: 'stretch', borderWidth: 0, paddingLeft: 0 } });
