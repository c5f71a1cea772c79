/*
 * Draws a card's buttons as equal cells in one row, with a divider after a cell that has another
 * to its right. The list is split in two: a leading part drawn as cells and a rest handed to a
 * drop menu, which fills the last cell. Either part reports a press with the caller's own button
 * object, but the index counts within that part. An empty or undefined list draws nothing, not
 * even the top border.
 */
import type { StyleProp } from 'react-native';
import { windowWidth } from '#/platform/screen';
import { DropMenu } from '../menus/DropMenu';
import { CStyleSheet, FittingText, Text, TouchableOpacity, View } from '../primitives';
import { cardMetrics } from '../quotas/metrics';
import type { TextStyle } from '../theme/resolve';

/**
 * Counts the "更多" cell too. It also divides the card's width, so that a menu entry is about as
 * wide as a cell.
 */
const MOST_CELLS = 4;

interface BottomButton {
  name: string;
  textStyle?: StyleProp<TextStyle>;
}

export interface BottomButtonsProps<Button extends BottomButton> {
  buttons?: readonly Button[];
  /** Small labels, which don't follow a button's own style. */
  plain?: boolean;
  /**
   * The index is also the place in `buttons`, because the cells are a prefix of it.
   */
  onPress?: (button: Button, index: number) => void;
  /** An entry under "更多", with its place there. */
  onMenuPress?: (button: Button, index: number) => void;
  /** The menu opens. */
  onMorePress?: () => void;
}

/** The row of buttons at the foot of a card. Of more than four, the fourth and later ones are under "更多". */
export function BottomButtons<Button extends BottomButton>(props: BottomButtonsProps<Button>) {
  const { buttons = [], plain, onPress, onMenuPress, onMorePress } = props;
  if (buttons.length === 0) return null;
  // Four buttons all show; five leave three, as the menu needs the fourth cell.
  const shown = buttons.length > MOST_CELLS ? buttons.slice(0, MOST_CELLS - 1) : buttons;
  // Of five buttons, those at 3 and 4 come here and are reported as 0 and 1. Empty when all are
  // shown.
  const inMenu = buttons.slice(shown.length);
  const label = [styles.label, plain && styles.smallLabel];
  // With a menu no button is last, so the third keeps its divider before "更多".
  const isLast = (index: number) => index === shown.length - 1 && inMenu.length === 0;
  return (
    <View style={styles.row}>
      {shown.map((button, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat
          key={index}
          accessibilityRole="button"
          style={[styles.cell, !isLast(index) && styles.divided]}
          onPress={() => onPress?.(button, index)}
        >
          <FittingText style={[label, !plain && button.textStyle]}>{button.name}</FittingText>
        </TouchableOpacity>
      ))}
      {inMenu.length > 0 && (
        <DropMenu
          data={inMenu.map(({ name }) => name)}
          itemWidth={(windowWidth - 2 * cardMetrics.margin) / MOST_CELLS}
          trianglePosition="center"
          style={styles.cell}
          onShow={onMorePress}
          onClick={(_, index) => onMenuPress?.(inMenu[index], index)}
        >
          <Text style={label}>更多</Text>
        </DropMenu>
      )}
    </View>
  );
}

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 0.5, borderColor: '$border_color' },
  cell: { flex: 1, height: 36, paddingHorizontal: 2, alignItems: 'center', justifyContent: 'center' },
  divided: { borderRightWidth: 0.5, borderColor: '$border_color' },
  label: { fontSize: '$font_size_sm', color: '$text_color_secondary' },
  smallLabel: { fontSize: '$font_size_hint' },
});
