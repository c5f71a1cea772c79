import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from './core/touchables';
import { Icon } from './icons/Icon';
import type { ThemeNew } from './theme';
import { useStyleNew, useThemeNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';

const LONGEST_TITLE = 11;

const whites = ['#fff', '#ffffff', 'rgb(255, 255, 255)', 'rgba(255, 255, 255, 1)'];

const createStyles = (theme: ThemeNew) => {
  const line = (size: number) =>
    ({ fontSize: size, textAlignVertical: 'center', includeFontPadding: false }) satisfies TextStyle;
  return {
    navBarWrapper: {
      position: 'relative',
      flexDirection: 'row',
      alignItems: 'center',
      width: '100%',
      height: theme.navbar_height,
      paddingHorizontal: theme.navbar_padding,
    } satisfies ViewStyle,
    leftWrapper: { flexDirection: 'row' } satisfies ViewStyle,
    leftTextStyle: { fontSize: theme.font_size_sm },
    titleWrapper: {
      alignItems: 'center',
      justifyContent: 'center',
      height: theme.navbar_height,
      paddingVertical: 4,
      overflow: 'visible',
    } satisfies ViewStyle,
    titleTextWrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: theme.font_size_xl,
    } satisfies ViewStyle,
    titleText: line(theme.font_size_xl),
    titleEllipsis: {},
    subTitleTextWrapper: {
      marginTop: 6,
      height: theme.font_size_hint,
      justifyContent: 'center',
    } satisfies ViewStyle,
    subTitleText: line(theme.font_size_hint),
    rightWrapper: { flexDirection: 'row', alignItems: 'center' } satisfies ViewStyle,
    rightTextStyle: { fontSize: theme.font_size_sm },
  };
};

interface NavBarProps {
  title?: string;
  subTitle?: string;
  leftArrow?: boolean;
  rightEllipsis?: boolean;
  leftText?: string;
  rightText?: string;
  /** These elements take the place of all that an area shows. */
  leftSlot?: ReactNode;
  titleSlot?: ReactNode;
  rightSlot?: ReactNode;
  /** Texts and icons are light on any colour but white, which stands for the theme's own ground. */
  bgColor?: string;
  /** A line under the bar, which `borderStyle` changes. */
  border?: boolean;
  borderStyle?: ViewStyle;
  leftIconColor?: string;
  rightIconColor?: string;
  onPressLeft?: () => void;
  onPressTitle?: () => void;
  onPressRight?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

interface AreaProps {
  testID: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const Area = ({ testID, onPress, style, children }: AreaProps) => (
  <TouchableWithoutFeedback testID={testID} onPress={onPress}>
    <View style={style}>{children}</View>
  </TouchableWithoutFeedback>
);

const isGiven = (slot: ReactNode) => slot !== undefined && slot !== null;
const elementOnly = (slot: ReactNode) => (isValidElement(slot) ? slot : null);

/** A page's top bar. The title stays in its middle, whatever stands beside it. */
export function NavBar({ title = '', subTitle, bgColor = '#FFFFFF', ...props }: NavBarProps) {
  const theme = useThemeNew();
  const styles = useStyleNew(createStyles, props.styles);
  const white = whites.includes(bgColor.toLowerCase());
  const color = white ? theme.text_color : theme.text_color_revert;
  const letters = [...title];
  const long = letters.length > LONGEST_TITLE;

  const left = () => (
    <View style={styles.leftWrapper}>
      {props.leftArrow && (
        <Icon
          icon="icon_left_outlined"
          size={theme.icon_size}
          color={props.leftIconColor || color}
          style={{ marginRight: theme.icon_margin_right }}
        />
      )}
      {Boolean(props.leftText) && <Text style={[{ color }, styles.leftTextStyle]}>{props.leftText}</Text>}
    </View>
  );

  const middle = () => (
    <Area testID="title" onPress={props.onPressTitle} style={styles.titleWrapper}>
      <View style={styles.titleTextWrapper}>
        <Text style={[{ color }, styles.titleText]}>
          {long ? letters.slice(0, LONGEST_TITLE - 1).join('') : title}
        </Text>
        {long && <Text style={[{ color }, styles.titleEllipsis]}>...</Text>}
      </View>
      {Boolean(subTitle) && (
        <View style={styles.subTitleTextWrapper}>
          <Text
            style={[
              { color: white ? theme.text_color_sub : theme.text_color_sub_revert },
              styles.subTitleText,
            ]}
          >
            {subTitle}
          </Text>
        </View>
      )}
    </Area>
  );

  const right = () => (
    <View style={[styles.rightWrapper, { paddingRight: theme.boundary_padding }]}>
      {Boolean(props.rightText) && <Text style={[{ color }, styles.rightTextStyle]}>{props.rightText}</Text>}
      {props.rightEllipsis && (
        <Icon
          icon="icon_ellipsis_outlined"
          size={theme.icon_size}
          color={props.rightIconColor || color}
          style={{ marginLeft: theme.icon_margin_right }}
        />
      )}
    </View>
  );

  return (
    <View
      style={[
        styles.navBarWrapper,
        { backgroundColor: white ? theme.container_bg_color : bgColor },
        props.border && [{ borderBottomWidth: 1, borderBottomColor: theme.border_color }, props.borderStyle],
        props.style,
      ]}
    >
      <Area
        testID="left"
        onPress={props.onPressLeft}
        style={[own.side, { left: 0, paddingLeft: theme.boundary_padding }]}
      >
        {isGiven(props.leftSlot) ? elementOnly(props.leftSlot) : left()}
      </Area>
      <View style={own.middle}>{isGiven(props.titleSlot) ? elementOnly(props.titleSlot) : middle()}</View>
      <Area
        testID="right"
        onPress={props.onPressRight}
        style={[own.side, { right: 0, alignItems: 'flex-end' }]}
      >
        {isGiven(props.rightSlot) ? elementOnly(props.rightSlot) : right()}
      </Area>
    </View>
  );
}

const own = StyleSheet.create({
  side: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', zIndex: 10 },
  middle: { flex: 1, alignItems: 'center' },
});
