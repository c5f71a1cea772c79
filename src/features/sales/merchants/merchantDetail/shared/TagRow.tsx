/*
 * Draws a card with a title, an optional explanation, an action at the right and an optional
 * footer. `type` colours the title and is handed on to the button. The action is the `tip` element
 * or, without one, a button that appears only if `tag.button` has a text.
 */
import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';

interface Props {
  /**
   * Also a key of `styles`: each value needs an entry of that name there.
   */
  type?: 'default' | 'primary' | 'important';
  /**
   * `tip` here is the small text under the title, not the element below.
   */
  tag: { title?: string; tip?: string; button?: string; bottom?: string };
  /**
   * Concerns the button alone; a `tip` element isn't told.
   */
  disabled?: boolean;
  /** Takes the place of the button. */
  tip?: ReactElement;
  onPress?: () => void;
}

/** What a merchant is tagged with, why, and what can be done about it. */
export const TagRow = ({ type = 'default', tag, disabled, tip, onPress }: Props) => (
  <View style={styles.card}>
    <View style={[styles.row, Boolean(tag.bottom) && styles.line]}>
      <View style={styles.texts}>
        <Text style={[styles.title, styles[type]]}>{tag.title}</Text>
        {Boolean(tag.tip) && <Text style={styles.tip}>{tag.tip}</Text>}
      </View>
      {tip ??
        (Boolean(tag.button) && (
          <Button type={type} size="small" disabled={disabled} style={styles.button} onPress={onPress}>
            {tag.button}
          </Button>
        ))}
    </View>
    {Boolean(tag.bottom) && (
      <View style={styles.foot}>
        <Text style={styles.bottom}>{tag.bottom}</Text>
      </View>
    )}
  </View>
);

const hairline = StyleSheet.hairlineWidth;

/**
 * `line` separates row and footer, and is added only when there is a footer.
 */
const styles = StyleSheet.create({
  card: { borderTopWidth: hairline, borderTopColor: colors.silver, backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 66,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  line: { borderBottomWidth: hairline, borderBottomColor: colors.silver },
  texts: { flex: 1, gap: 4, marginRight: 12 },
  title: { fontSize: 16, fontWeight: 'bold' },
  default: { color: colors.ink },
  primary: { color: colors.blue },
  important: { color: '#F24724' },
  tip: { fontSize: 12, color: colors.grey },
  button: { minWidth: 48, paddingHorizontal: 12, borderRadius: 12 },
  foot: { minHeight: 49, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 16 },
  bottom: { fontSize: 12, color: colors.darkGrey },
});
