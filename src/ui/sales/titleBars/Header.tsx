import { isValidElement, type ReactElement, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { WayBack } from '#/platform/navigation';
import { TouchableOpacity, TouchableWithoutFeedback } from '../../base/core/touchables';
import { colors } from '../../common/theme/colors';
import { type StyleOverrides, type Theme, useStyles } from '../../common/theme/plainStyles';
import { ImageIcon } from '../ImageIcon';

export interface HeaderProps {
  /** Without it there is no title row, only what stands under it. */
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
  const { title, multiline = false, left, right, statusBar = true, children } = props;
  const { arrow = 'icon/new/icon_black_arrow_left' } = props;
  const styles = useStyles(createStyles, props.styles);
  const wayBack = useContext(WayBack);
  const onBack = props.onBack ?? wayBack;
  return (
    <View style={[styles.wrapper, !statusBar && own.noStatusBar, props.style]}>
      {!isEmpty(title) && (
        <View style={styles.main}>
          <View style={styles.left}>
            {isValidElement(left) ? (
              <View style={own.fill}>{left}</View>
            ) : (
              onBack && (
                <TouchableWithoutFeedback
                  accessibilityRole="button"
                  accessibilityLabel="返回"
                  hitSlop={around}
                  onPress={onBack}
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
              )
            )}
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
            {isValidElement(right)
              ? right
              : !isEmpty(right) &&
                (props.onPressRight ? (
                  <TouchableOpacity
                    accessibilityRole="button"
                    disabled={props.isRightDisabled}
                    hitSlop={besideRight}
                    style={own.rightButton}
                    onPress={props.onPressRight}
                  >
                    <Text numberOfLines={1} style={[styles.link, props.isRightDisabled && own.disabled]}>
                      {right}
                    </Text>
                  </TouchableOpacity>
                ) : (
                  <Text numberOfLines={1} style={[styles.headerSubText, own.shrinking]}>
                    {right}
                  </Text>
                ))}
          </View>
        </View>
      )}
      {children}
    </View>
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
