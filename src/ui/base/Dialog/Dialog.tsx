/*
 * Shows a box with a title, a text and a row or column of buttons inside a popup. `Dialog` merges
 * the styles and sets up the popup, `Box` lays out the parts, and `Options` turns the short names
 * or a list into buttons. The render functions replace one part each, or the whole box. Visibility
 * belongs to the owner: a press calls back and changes nothing here.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Separated } from '../core/Separated';
import { TouchableOpacity } from '../core/touchables';
import { Icon } from '../icons/Icon';
import { Popup, type PopupProps } from '../popup/Popup';
import type { ThemeNew } from '../theme';
import { useStyleNew, useWindowDimensions } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

/**
 * The separators are named after the direction in which the options run. `verticalSeperator` is a
 * flat line between things above each other, and `horizontalSeperator` is an upright one between
 * neighbours. `overflow: 'hidden'` cuts the contents to the rounded corners.
 */
const createStyles = (theme: ThemeNew) => ({
  dialogWrapper: {
    width: theme.dialog_width,
    paddingTop: theme.dialog_wrapper_padding_t,
    borderRadius: theme.dialog_wrapper_radius,
    overflow: 'hidden',
    backgroundColor: theme.container_bg_color,
  } satisfies ViewStyle,
  headerStyle: {
    marginHorizontal: theme.dialog_header_margin_h,
    fontSize: theme.dialog_title_font_size,
    fontWeight: 'bold',
    textAlign: 'center',
    color: theme.text_color,
  } satisfies TextStyle,
  contentWrapper: { marginHorizontal: theme.dialog_content_margin_h },
  contentGapTop: { marginTop: theme.dialog_content_margin_t },
  contentStyle: {
    fontSize: theme.dialog_content_font_size,
    textAlign: 'center',
    color: theme.text_color_secondary,
  } satisfies TextStyle,
  optionGapTop: { marginTop: 20 },
  verticalSeperator: { height: theme.dialog_seperator_size, backgroundColor: theme.border_color },
  horizontalSeperator: {
    flexGrow: 1,
    width: theme.dialog_seperator_size,
    backgroundColor: theme.border_color,
  },
  horizontalFooterWrapper: { flexDirection: 'row', height: theme.dialog_cell_height } satisfies ViewStyle,
  horizontalCellWrapper: { flex: 1, height: theme.dialog_cell_height },
  verticalFooterWrapper: { width: theme.dialog_width },
  verticalCellWrapper: { width: theme.dialog_width, height: theme.dialog_cell_height },
  optionWrapper: { flex: 1, alignItems: 'center', justifyContent: 'center' } satisfies ViewStyle,
  optionStyle: {
    fontSize: theme.dialog_option_font_size,
    fontWeight: 'bold',
    color: theme.text_color_sub,
  } satisfies TextStyle,
  primaryOptionStyle: {
    fontSize: theme.dialog_option_font_size,
    fontWeight: 'bold',
    color: theme.primary_color,
  } satisfies TextStyle,
});

type Styles = ReturnType<typeof createStyles>;

interface DialogOption {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export interface DialogProps
  extends Pick<PopupProps, 'visible' | 'mask' | 'maskClosable' | 'onOpened' | 'onClosed'> {
  title?: string;
  content?: string;
  /**
   * Left out, this means one confirm button. `null` or an empty string gives no buttons and no
   * line above them. The named forms call `onConfirm` and `onCancel`; options in an array bring
   * their own `onPress`.
   */
  options?: 'confirm' | 'cancel' | 'cancel&confirm' | '' | DialogOption[] | null;
  optionsDirection?: 'horizontal' | 'vertical';
  onConfirm?: () => void;
  onCancel?: () => void;
  /** The mask or the close icon was pressed. The dialog stays open until its owner clears `visible`. */
  onClose?: () => void;
  /** Puts a close icon under the box. */
  showClose?: boolean;
  /**
   * Takes the place of the whole box, so `title`, `content`, `options` and `style` have no effect
   * then. The close icon still appears if asked for.
   */
  renderDialog?: () => ReactNode;
  /**
   * Wins over `content` and gets no scroll view around it, so long contents must scroll by
   * themselves.
   */
  renderContent?: () => ReactNode;
  /**
   * Wins over `options`, and also replaces the gap and the line above the buttons.
   */
  renderOptions?: () => ReactNode;
  zIndex?: number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<Styles>;
}

export function Dialog(props: DialogProps) {
  // `onClose` serves both the popup and the close icon, so the owner cannot tell which of them was
  // used.
  const { visible, mask, maskClosable, onClose, onOpened, onClosed, zIndex = 0 } = props;
  // These merged styles are passed to `Box` after the spread props, so that they replace the
  // caller's partial overrides of the same name.
  const styles = useStyleNew(createStyles, props.styles);
  return (
    <Popup
      {...{ visible, mask, maskClosable, onClose, onOpened, onClosed }}
      position="bottom"
      style={[fixed.layer, { zIndex }]}
      contentStyle={fixed.box}
    >
      {props.renderDialog ? props.renderDialog() : <Box {...props} styles={styles} />}
      {props.showClose && (
        <TouchableOpacity onPress={onClose} hitSlop={10} style={fixed.close}>
          <Icon icon="icon_wrong_circle_outlined" size={22.5} color="#fff" />
        </TouchableOpacity>
      )}
    </Popup>
  );
}

function Box(props: DialogProps & { styles: Styles }) {
  const { title, content, renderContent, renderOptions, styles } = props;
  // The box may take up four fifths of the window, for example 640 of 800. It follows the window
  // when its size changes.
  const { height } = useWindowDimensions();
  return (
    <View style={[{ maxHeight: height * 0.8 }, styles.dialogWrapper, props.style]}>
      {Boolean(title) && <Text style={styles.headerStyle}>{title}</Text>}
      {Boolean(renderContent || content) && (
        <View style={[fixed.content, styles.contentWrapper, Boolean(title) && styles.contentGapTop]}>
          {renderContent ? (
            renderContent()
          ) : (
            <ScrollView style={fixed.text} bounces={false}>
              <Text style={styles.contentStyle}>{content}</Text>
            </ScrollView>
          )}
        </View>
      )}
      {renderOptions ? renderOptions() : <Options {...props} />}
    </View>
  );
}

/**
 * Builds the button list first and then draws it in the chosen direction. In a row the cells share
 * the width equally at one fixed height; in a column each has the full width and adds its own
 * height, so three options are three cells tall.
 */
function Options(props: DialogProps & { styles: Styles }) {
  const { options = 'confirm', optionsDirection = 'horizontal', onCancel, onConfirm, styles } = props;
  if (!options) return null;
  const cancel = { title: '取消', onPress: onCancel };
  // The primary colour comes in through `titleStyle`, which is applied after the common option
  // style and so overrides its colour.
  const confirm = { title: '确定', titleStyle: styles.primaryOptionStyle, onPress: onConfirm };
  // The order in the array is the order on screen, so cancel stands to the left of confirm, or
  // above it in a column.
  const named = { cancel: [cancel], confirm: [confirm], 'cancel&confirm': [cancel, confirm] };
  // A string outside the three names gives an empty list instead of failing in `map`.
  const list: DialogOption[] = Array.isArray(options) ? options : (named[options] ?? []);
  const across = optionsDirection === 'horizontal';
  return (
    <View style={styles.optionGapTop}>
      <View style={styles.verticalSeperator} />
      <View style={across ? styles.horizontalFooterWrapper : styles.verticalFooterWrapper}>
        <Separated divider={<View style={across ? styles.horizontalSeperator : styles.verticalSeperator} />}>
          {list.map((option, index) => (
            <TouchableOpacity
              // biome-ignore lint/suspicious/noArrayIndexKey: titles may repeat
              key={index}
              onPress={option.onPress}
              style={across ? styles.horizontalCellWrapper : styles.verticalCellWrapper}
            >
              <View style={[styles.optionWrapper, option.style]}>
                <Text style={[styles.optionStyle, option.titleStyle]}>{option.title}</Text>
              </View>
            </TouchableOpacity>
          ))}
        </Separated>
      </View>
    </View>
  );
}

/**
 * Layout that callers cannot override through `styles`. `layer` and `box` bring the dialog to the
 * middle although the popup is given the position `bottom`. `content` may shrink, so a long text
 * gives way to the height limit and the buttons keep their room. `text` turns off the growing that
 * a scroll view does by default, so a short text leaves no empty space.
 */
const fixed = StyleSheet.create({
  layer: { justifyContent: 'center' },
  box: { alignSelf: 'center' },
  content: { flexShrink: 1 },
  text: { flexGrow: 0 },
  close: { alignSelf: 'center', marginTop: 20 },
});
