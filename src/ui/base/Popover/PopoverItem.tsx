/*
 * Draws one menu row, an optional icon followed by a single line of text, and reports its press.
 * Inside a popover, `mode` and `onPress` come from the clone that the popover makes, so the row
 * matches the bubble's colours and closes the menu.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from '../core/touchables';
import { Icon } from '../icons/Icon';
import { type IconName, iconSvgMap } from '../icons/iconSvgMap';
import type { ThemeNew } from '../theme';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

const createStyles = (theme: ThemeNew) => ({
  wrapper: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.popover_item_padding_h,
    paddingVertical: theme.popover_item_padding_v,
  } satisfies ViewStyle,
  textStyle: { fontSize: theme.font_size_sm },
});

export interface PopoverItemProps {
  icon?: IconName | ReactNode;
  iconSize?: number;
  text?: string;
  /** The popover gives its own. */
  mode?: 'light' | 'dark';
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

export function PopoverItem(props: PopoverItemProps) {
  const { icon, iconSize = 20, text, mode = 'light', onPress } = props;
  const theme = useThemeNew();
  const styles = useStyleNew(createStyles, props.styles);
  // Only a string that is a key of `iconSvgMap` goes through `Icon`. An element is drawn as given,
  // so `iconSize` and the mode's colour do not reach it.
  const isNamed = typeof icon === 'string' && icon in iconSvgMap;
  // Used for a named icon and the text alike. A colour in `styles.textStyle` comes later in the
  // list and so changes the text alone.
  const color = mode === 'light' ? theme.text_color : 'white';
  return (
    <TouchableWithoutFeedback onPress={onPress}>
      <View style={[styles.wrapper, props.style]}>
        {isNamed ? <Icon icon={icon as IconName} size={iconSize} color={color} /> : icon}
        <Text
          numberOfLines={1}
          style={[
            { color },
            styles.textStyle,
            Boolean(icon) && { marginLeft: theme.popover_item_text_margin_l },
          ]}
        >
          {text}
        </Text>
      </View>
    </TouchableWithoutFeedback>
  );
}
