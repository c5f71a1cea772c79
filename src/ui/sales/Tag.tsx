/*
 * Draws a one-line label whose type picks its ground and text colour from the theme, with a cross
 * beside the text if it is closeable. It keeps no state: a press on the cross only calls
 * `onClose`, and the owner has to take the tag away. The caller's styles come last and win over
 * the computed ones.
 */
import {
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TouchableWithoutFeedback } from '../base/core/touchables';
import { useTheme } from '../common/theme/plainStyles';
import { ImageIcon } from './ImageIcon';

interface TagProps {
  text: string;
  /**
   * The last member lets any string through while editors still suggest the named ones.
   */
  type?: 'primary' | 'primary-reverse' | 'important' | 'important-reverse' | 'message' | (string & {});
  /** Of the font. */
  size?: number;
  closeable?: boolean;
  /** A press on the text, and one on the cross. */
  onClick?: () => void;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Widens the touch area of the cross, whose icon has a size of only 8, by 10 on each side.
 */
const around = { top: 10, bottom: 10, left: 10, right: 10 };
/**
 * Decides the shift on iOS: "新品" is lowered by 1, "满3" is not.
 */
const hasDigit = (text: string) => /\d/.test(text);

/** A small coloured label. */
export function Tag({ text, type = 'primary', size = 12, closeable = false, ...props }: TagProps) {
  const theme = useTheme();
  const looks: Record<string, { ground?: string; color: string } | undefined> = {
    primary: { ground: theme.$global_base, color: theme.$color_reverse },
    'primary-reverse': { ground: theme.$global_base_4, color: theme.$global_base },
    important: { ground: theme.$global_important, color: theme.$color_reverse },
    'important-reverse': { ground: '#FCD9D2', color: theme.$global_important },
    message: { ground: theme.$fill_msg, color: theme.$color_text_msg },
  };
  // An unknown type has no ground and takes the reverse text colour, so the caller's `style`
  // should bring a background.
  const { ground, color } = looks[type] ?? { color: theme.$color_reverse };
  // Only a font size of exactly 14 gets the height of 24; others, larger ones too, get 18.
  return (
    <View
      style={[
        styles.tag,
        {
          height: size === 14 ? 24 : 18,
          paddingHorizontal: theme.$h_spacing_sm,
          borderRadius: theme.$radius_xs,
          backgroundColor: ground,
        },
        Platform.OS === 'android' && styles.raised,
        props.style,
      ]}
    >
      <TouchableWithoutFeedback onPress={props.onClick}>
        <Text
          numberOfLines={1}
          style={[
            styles.text,
            Platform.OS === 'ios' && !hasDigit(text) && styles.lowered,
            { fontSize: size, color },
            props.textStyle,
          ]}
        >
          {text}
        </Text>
      </TouchableWithoutFeedback>
      {closeable && (
        <TouchableWithoutFeedback accessibilityLabel="删除" hitSlop={around} onPress={props.onClose}>
          <View style={styles.close}>
            <ImageIcon icon="/icon/new/icon_white_close" size={8} />
          </View>
        </TouchableWithoutFeedback>
      )}
    </View>
  );
}

/**
 * The text may shrink, so a long one is cut short and leaves room for the cross.
 */
const styles = StyleSheet.create({
  tag: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  text: { flexShrink: 1 },
  // Characters without a digit among them sit a little high in their line.
  lowered: { paddingTop: 1 },
  raised: { paddingBottom: 1 },
  close: { marginLeft: 5 },
});
