import { isValidElement, type ReactNode, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from '../../base/core/touchables';
import { Icon } from '../../base/icons/Icon';
import type { IconName } from '../../base/icons/iconSvgMap';
import type { ThemeNew } from '../../base/theme';
import { useStyleNew, useThemeNew } from '../../base/theme/hooks';
import type { StyleOverrides } from '../../base/theme/mergeStyles';
import { hexToRgba } from '../../base/utils';
import { Marquee } from './Marquee';
import { Ticker } from './Ticker';

const createStyles = (theme: ThemeNew) => ({
  wrapper: {
    position: 'relative',
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.notice_bar_horizontal_padding,
  } satisfies ViewStyle,
  contentWrapper: {
    position: 'relative',
    flex: 1,
    paddingVertical: theme.notice_bar_vertical_padding,
    overflow: 'hidden',
  } satisfies ViewStyle,
  leftWrapper: { marginRight: theme.notice_bar_icon_margin },
  rightWrapper: { marginLeft: theme.notice_bar_icon_margin },
});

const toneColors = (theme: ThemeNew) => ({
  waiting: theme.waiting_color,
  error: theme.error_color,
  warning: theme.warning_color,
  success: theme.success_color,
});

export interface NoticeBarProps {
  /** Chooses the colours. */
  type?: keyof ReturnType<typeof toneColors>;
  /** A bar that scrolls vertically rolls through several texts; otherwise the first one shows. */
  text: string | string[];
  backgroundColor?: string;
  /** Of the background that comes from the type. */
  opacity?: number;
  textColor?: string;
  leftIcon?: IconName;
  leftIconColor?: string;
  leftSlot?: ReactNode;
  rightIcon?: IconName;
  rightIconColor?: string;
  rightSlot?: ReactNode;
  /** Takes the text's place. */
  contentSlot?: ReactNode;
  /** In points per second. */
  speed?: number;
  /** Without it only a text that doesn't fit moves, and several texts roll. */
  scrollable?: boolean;
  /** Lets the text take two lines. */
  wrapable?: boolean;
  scrollDirection?: 'horizontal' | 'vertical';
  onPressLeft?: () => void;
  onPressText?: () => void;
  onPressRight?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** A tinted line of text whose ends may hold an icon. */
export function NoticeBar(props: NoticeBarProps) {
  const { type = 'waiting', opacity = 0.15, speed = 50, scrollable, scrollDirection = 'horizontal' } = props;
  const theme = useThemeNew();
  const styles = useStyleNew(createStyles, props.styles);
  const [width, setWidth] = useState(0);

  const tone = toneColors(theme)[type] || theme.waiting_color;
  const texts = [props.text].flat();
  const [first = ''] = texts;
  const text = {
    style: { fontSize: theme.font_size_sm, color: props.textColor || tone } satisfies TextStyle,
    numberOfLines: props.wrapable ? 2 : 1,
  };
  const rolls = scrollDirection !== 'horizontal';

  return (
    <View
      style={[
        styles.wrapper,
        { backgroundColor: props.backgroundColor || hexToRgba(tone, opacity) },
        props.style,
      ]}
    >
      <End
        icon={props.leftIcon}
        color={props.leftIconColor || tone}
        slot={props.leftSlot}
        style={styles.leftWrapper}
        onPress={props.onPressLeft}
      />
      <TouchableWithoutFeedback onPress={props.onPressText}>
        <View
          style={[styles.contentWrapper, rolls && { paddingVertical: 0 }]}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        >
          {isValidElement(props.contentSlot) ? (
            props.contentSlot
          ) : rolls ? (
            <Ticker key={texts.join('\n')} {...{ texts, text, width, scrollable }} />
          ) : (
            <Marquee key={first} {...{ text, width, scrollable, speed }}>
              {first}
            </Marquee>
          )}
        </View>
      </TouchableWithoutFeedback>
      <End
        icon={props.rightIcon}
        color={props.rightIconColor || tone}
        slot={props.rightSlot}
        style={styles.rightWrapper}
        onPress={props.onPressRight}
      />
    </View>
  );
}

interface EndProps {
  icon?: IconName;
  color: string;
  slot?: ReactNode;
  style: ViewStyle;
  onPress?: () => void;
}

function End({ icon, color, slot, style, onPress }: EndProps) {
  const { notice_bar_icon_size: size } = useThemeNew();
  if (!icon && !slot) return null;
  return (
    <TouchableWithoutFeedback onPress={onPress}>
      <View style={style}>
        {slot ? isValidElement(slot) && slot : <Icon icon={icon} size={size} color={color} />}
      </View>
    </TouchableWithoutFeedback>
  );
}
