import { createContext, isValidElement, type ReactNode, useContext } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Badge } from '../Badge';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconSvgMap';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import { createStyles, type TabsStyles } from './styles';

export interface TabContextValue {
  /** Plain titles, or each title in a pill. */
  type?: 'default' | 'capsule';
  /** The row of titles scrolls sideways. Its titles show no badges. */
  isScroll?: boolean;
  activeIndex: number;
  /** With the type "block" all scrolling pills are `capsuleWidth` wide. */
  capsuleWidth?: number;
  capsuleWidthType?: 'block' | 'auto';
  /** From a title's right edge to its badge. */
  badgeOffset?: number;
}

export const TabContext = createContext<TabContextValue>({ activeIndex: 0 });

export interface TabProps {
  /** Given by `Tabs`. */
  index?: number;
  title?: string;
  /** Takes the place of icon, title and badge. */
  titleSlot?: ReactNode;
  icon?: IconName;
  iconColor?: string;
  iconSize?: number;
  showBadge?: boolean;
  badgeText?: number | string;
  style?: StyleProp<ViewStyle>;
  styles?: TabsStyles;
  /** The pane, which `Tabs` draws. */
  children?: ReactNode;
}

const WIDEST = 128;

/** A title in a row of tabs. */
export function Tab(props: TabProps) {
  const {
    type,
    isScroll,
    activeIndex,
    capsuleWidth,
    capsuleWidthType,
    badgeOffset = 0,
  } = useContext(TabContext);
  const styles = useStyleNew(createStyles, props.styles);
  const theme = useThemeNew();
  const { titleSlot, icon, badgeText = 0 } = props;
  if (isValidElement(titleSlot)) return <View style={props.style}>{titleSlot}</View>;

  const active = props.index === activeIndex;
  const capsule = type === 'capsule';
  const widest = isScroll && { maxWidth: WIDEST };
  const activeColor = capsule ? theme.text_color_revert : theme.primary_color;
  return (
    <View style={props.style}>
      <View
        style={
          capsule
            ? [
                styles.capsuleWrapper,
                isScroll && capsuleWidthType === 'block' ? { width: capsuleWidth } : widest,
                active && styles.capsuleActiveWrapper,
              ]
            : widest || styles.defaultItemWrapper
        }
      >
        {icon && (
          <Icon
            icon={icon}
            size={props.iconSize || 14}
            color={active ? activeColor : props.iconColor}
            style={styles.tabItemIcon}
          />
        )}
        <View style={shrinking}>
          <Text
            numberOfLines={1}
            style={[styles.tabItemText, active && (capsule ? styles.capsuleActiveText : styles.activeText)]}
          >
            {props.title}
          </Text>
        </View>
        {!isScroll && props.showBadge && (
          <Badge text={badgeText} style={{ position: 'absolute', top: -8, right: badgeOffset }} />
        )}
      </View>
    </View>
  );
}

const shrinking = { flexShrink: 1 };
