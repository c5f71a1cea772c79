import { isValidElement, type ReactElement, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { WayBack } from '#/platform/navigation';
import { TouchableOpacity, TouchableWithoutFeedback } from '../../base/core/touchables';
import { colors } from '../../common/theme/colors';
import { type StyleOverrides, type Theme, useStyles } from '../../common/theme/plainStyles';
import { ImageIcon } from '../ImageIcon';

export interface HeaderProps {
  /** Who gives none at all gets no title row, only what stands under it. One that is still to come has its row. */
  title?: string | ReactElement;
  /** Lets the title wrap. */
  multiline?: boolean;
  /** A text beside the back arrow, or what takes the place of both. */
  left?: string | ReactElement;
  /** The name of the back arrow's image. */
  arrow?: string;
  /** Leads out of the page, unless the page says otherwise. */
  onBack?: () => void;
  right?: string | ReactElement;
  /** Makes a button as high as the bar of the text at the right. */
  onPressRight?: () => void;
  isRightDisabled?: boolean;
  /** Leaves room for the phone's status bar. */
  statusBar?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  children?: ReactNode;
}

const around = { top: 20, bottom: 20, left: 20, right: 20 };
const besideRight = { left: 12, right: 16 };

/** The title bar of a page. */
export function Header(props: HeaderProps) {
  const { title, multiline = false, statusBar = true, children } = props;
  const styles = useStyles(createStyles, props.styles);
  return (
    <View style={[styles.wrapper, !statusBar && own.noStatusBar, props.style]}>
      {'title' in props && (
        <View style={styles.main}>
          <View style={styles.left}>
            <Left {...props} styles={styles} />
          </View>
          <View style={styles.headerTitle}>
            {isValidElement(title) ? (
              <View style={own.fill}>{title}</View>
            ) : (
              <Text numberOfLines={multiline ? undefined : 1} style={styles.headerContent}>
                {title}
              </Text>
            )}
          </View>
          <View style={styles.right}>
            <Right {...props} styles={styles} />
          </View>
        </View>
      )}
      {children}
    </View>
  );
}

interface PartProps extends Omit<HeaderProps, 'styles'> {
  styles: ReturnType<typeof createStyles>;
}

function Left({ left, arrow = 'icon/new/icon_black_arrow_left', onBack, styles }: PartProps) {
  const wayBack = useContext(WayBack);
  const leave = onBack ?? wayBack;
  if (isValidElement(left)) return <View style={own.fill}>{left}</View>;
  if (!leave) return null;
  return (
    <TouchableWithoutFeedback
      accessibilityRole="button"
      accessibilityLabel="返回"
      hitSlop={around}
      onPress={leave}
    >
      <View style={own.back}>
        <ImageIcon icon={arrow} style={own.backArrow} />
        {!isEmpty(left) && (
          <Text numberOfLines={1} style={[styles.headerSubText, own.shrinking]}>
            {left}
          </Text>
        )}
      </View>
    </TouchableWithoutFeedback>
  );
}

function Right({ right, onPressRight, isRightDisabled, styles }: PartProps) {
  if (isValidElement(right)) return right;
  if (isEmpty(right)) return null;
  if (!onPressRight) {
    return (
      <Text numberOfLines={1} style={[styles.headerSubText, own.shrinking]}>
        {right}
      </Text>
    );
  }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={isRightDisabled}
      hitSlop={besideRight}
      style={own.rightButton}
      onPress={onPressRight}
    >
      <Text numberOfLines={1} style={[styles.link, isRightDisabled && own.disabled]}>
        {right}
      </Text>
    </TouchableOpacity>
  );
}

/** Leaves more than half of the bar to the title. A wider part pushes the title away rather than lie over it. */
const side = { minWidth: '20%', maxWidth: '50%', flexDirection: 'row', alignItems: 'center' } as const;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    wrapper: {
      paddingTop: theme.$status_height,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: theme.$border_color_base,
      backgroundColor: theme.$fill_base,
    },
    main: { flexDirection: 'row', height: 44, paddingHorizontal: theme.$h_spacing_lg },
    left: { ...side },
    headerTitle: { flex: 1, justifyContent: 'center' },
    right: { ...side, justifyContent: 'flex-end' },
    headerContent: {
      fontSize: theme.$font_size_lg,
      fontWeight: 'bold',
      color: theme.$color_text_base,
      textAlign: 'center',
    },
    headerSubText: { fontSize: theme.$font_size_md, color: theme.$color_text_base },
    link: { fontSize: 14, color: colors.blue },
  });

const own = StyleSheet.create({
  noStatusBar: { paddingTop: 0 },
  fill: { flex: 1 },
  back: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  backArrow: { width: 11, height: 18, marginRight: 4 },
  shrinking: { flexShrink: 1 },
  rightButton: { flexShrink: 1, height: '100%', justifyContent: 'center' },
  disabled: { color: colors.lightGrey },
});
