/*
 * Draws a pressable row with an optional title and description, used for the sheet's choices and
 * for its footer button alike.
 */
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '../core/touchables';
import { useStyleNew } from '../theme/hooks';
import { type ActionSheetStyles, createStyles } from './styles';

export interface ActionSheetItemProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  desc?: string;
  descStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: ActionSheetStyles;
}

export function ActionSheetItem(props: ActionSheetItemProps) {
  const { title, desc, onPress } = props;
  // With `styles` left out the row falls back to the theme's look. The caller's `style`,
  // `titleStyle` and `descStyle` come last in their arrays and win over it.
  const styles = useStyleNew(createStyles, props.styles);
  return (
    <TouchableOpacity onPress={onPress}>
      <View style={[styles.cellWrapper, props.style]}>
        {Boolean(title) && <Text style={[styles.cellTitleStyle, props.titleStyle]}>{title}</Text>}
        {Boolean(desc) && <Text style={[styles.cellDescStyle, props.descStyle]}>{desc}</Text>}
      </View>
    </TouchableOpacity>
  );
}
