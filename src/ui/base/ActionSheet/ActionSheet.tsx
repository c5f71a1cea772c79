/*
 * Builds a sheet of header, scrolling list and footer inside a popup at the bottom of the window.
 * The sheet merges the theme's styles with its caller's overrides once and hands the result to the
 * header, the footer and the rows. Named header and footer actions are shorthands that get
 * resolved to the same shapes a caller may pass as objects. The sheet keeps no state of its own:
 * presses go to the callbacks, and whether it is open depends on `visible`.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Separated } from '../core/Separated';
import { TouchableOpacity } from '../core/touchables';
import { Icon } from '../icons/Icon';
import { Popup, type PopupProps } from '../popup/Popup';
import { useStyleNew, useWindowDimensions } from '../theme/hooks';
import { ActionSheetItem, type ActionSheetItemProps } from './ActionSheetItem';
import { type ActionSheetStyles, createStyles, type Styles } from './styles';

interface HeaderAction {
  left?: ReactNode;
  /**
   * Without `left` the corner isn't drawn, so this handler has nothing to be pressed on; the same
   * holds for the right side.
   */
  onPressLeft?: () => void;
  right?: ReactNode;
  onPressRight?: () => void;
}

export interface ActionSheetProps
  extends Pick<PopupProps, 'visible' | 'maskClosable' | 'onOpen' | 'onClosed'> {
  /**
   * `styles` is left out because the sheet sets it on each row after spreading the action.
   */
  actions?: Omit<ActionSheetItemProps, 'styles'>[];
  title?: string;
  desc?: string;
  /** What the header's corners hold. */
  headerAction?: 'close' | 'cancel&confirm' | HeaderAction;
  /** The button under the list. */
  footerAction?:
    | 'confirm'
    | 'cancel'
    | Pick<ActionSheetItemProps, 'title' | 'titleStyle' | 'style' | 'onPress'>;
  /** The mask or the close icon was pressed. The sheet stays open until its owner clears `visible`. */
  onClose?: () => void;
  /**
   * Shared by the header's "cancel&confirm" and the footer's "confirm"; with both in use, either
   * press ends up here.
   */
  onConfirm?: () => void;
  onCancel?: () => void;
  /**
   * Replaces the whole header, and is called even when there is no title, description or action.
   */
  renderHeader?: () => ReactNode;
  /**
   * Replaces the rows together with their background, so `actions` is then ignored. The content
   * still stands inside the scroll view.
   */
  renderContent?: () => ReactNode;
  /** Only with a `footerAction`. */
  renderFooter?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: ActionSheetStyles;
}

/**
 * The parts get the merged styles in place of the caller's partial ones, so they can read any name
 * without a check.
 */
type PartProps = ActionSheetProps & { styles: Styles };

/** Choices that slide up from the window's lower edge. */
export function ActionSheet(props: ActionSheetProps) {
  const { visible, maskClosable, onOpen, onClose, onClosed, actions = [], renderContent } = props;
  // In a window 800 high the sheet grows to 560 at most. `style` comes later in the array, so a
  // caller can set another limit.
  const { height } = useWindowDimensions();
  const styles = useStyleNew(createStyles, props.styles);
  return (
    <Popup position="bottom" {...{ visible, maskClosable, onOpen, onClose, onClosed }}>
      <View style={[{ maxHeight: height * 0.7 }, styles.wrapper, props.style]}>
        <Header {...props} styles={styles} />
        <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={fixed.list}>
          {renderContent ? (
            renderContent()
          ) : (
            <View style={styles.contentWrapper}>
              <Separated divider={<View style={fixed.divider} />}>
                {actions.map((action, index) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: titles may repeat
                  <ActionSheetItem key={index} {...action} styles={styles} />
                ))}
              </Separated>
            </View>
          )}
        </ScrollView>
        <Footer {...props} styles={styles} />
      </View>
    </Popup>
  );
}

function Header(props: PartProps) {
  const { title, desc, headerAction, renderHeader, onClose, onCancel, onConfirm, styles } = props;
  if (renderHeader) return renderHeader();
  // An empty title counts as none. A header action alone is enough to draw the bar.
  if (!title && !desc && !headerAction) return null;
  // Built on each render, since the entries hold the callbacks and styles of the current props.
  const named: Record<string, HeaderAction> = {
    close: {
      right: <Icon icon="icon_wrong_outlined" size={16} color="#bfbfbf" />,
      onPressRight: onClose,
    },
    'cancel&confirm': {
      left: <Text style={styles.headerCancelText}>取消</Text>,
      onPressLeft: onCancel,
      right: <Text style={styles.headerConfirmText}>确定</Text>,
      onPressRight: onConfirm,
    },
  };
  // A string without an entry gives undefined, which is why the corners are read with `?.` below;
  // the title is still drawn then.
  const corners = typeof headerAction === 'string' ? named[headerAction] : headerAction;
  const hitSlop = styles.headerActionHitSlop;
  return (
    <View style={styles.headerWrapper}>
      {Boolean(title) && <Text style={styles.headerTitleStyle}>{title}</Text>}
      {Boolean(desc) && (
        <Text numberOfLines={2} style={styles.headerDescStyle}>
          {desc}
        </Text>
      )}
      <Corner onPress={corners?.onPressLeft} hitSlop={hitSlop} style={styles.headerLeftWrapper}>
        {corners?.left}
      </Corner>
      <Corner onPress={corners?.onPressRight} hitSlop={hitSlop} style={styles.headerRightWrapper}>
        {corners?.right}
      </Corner>
    </View>
  );
}

interface CornerProps {
  onPress?: () => void;
  hitSlop: Styles['headerActionHitSlop'];
  style: ViewStyle;
  children: ReactNode;
}

/**
 * A corner without content yields `false`, which React doesn't draw, so no invisible press area is
 * left over the header. The content itself reaches the touchable as `children` within the spread
 * props.
 */
const Corner = (props: CornerProps) => Boolean(props.children) && <TouchableOpacity {...props} />;

/**
 * Draws the button as one more list row, so it shares the row's layout and differs just by the
 * styles laid over it.
 */
function Footer({ footerAction, renderFooter, onConfirm, onCancel, styles }: PartProps) {
  if (!footerAction) return null;
  if (renderFooter) return renderFooter();
  const named: Record<string, ActionSheetItemProps> = {
    confirm: {
      title: '确定',
      titleStyle: styles.footerConfirmTitleStyle,
      style: styles.footerConfirmWrapper,
      onPress: onConfirm,
    },
    cancel: {
      title: '取消',
      titleStyle: styles.footerTitleStyle,
      style: styles.footerInnerWrapper,
      onPress: onCancel,
    },
  };
  // An action given as an object gets no footer styles from here: without its own `titleStyle` and
  // `style` it looks like a plain row.
  const action = typeof footerAction === 'string' ? named[footerAction] : footerAction;
  return (
    <View style={styles.footerWrapper}>
      <ActionSheetItem {...action} styles={styles} />
    </View>
  );
}

/**
 * A scroll view grows to fill its parent by default. With `flexGrow: 0` a short list keeps the
 * height of its rows, while a long one still shrinks and scrolls once the sheet is at its greatest
 * height, which leaves header and footer in place.
 */
const fixed = StyleSheet.create({
  list: { flexGrow: 0 },
  divider: { height: 0.5, backgroundColor: 'rgba(0, 0, 0, 0.09)' },
});
