import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { createAppStyles } from '#/ui/common/theme/appStyles';
import { Button } from '#/ui/sales/plain/Button';

interface Props {
  type?: 'default' | 'primary' | 'important';
  tag: { title?: string; tip?: string; button?: string; bottom?: string };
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

const styles = createAppStyles({
  card: { borderTopWidth: hairline, borderTopColor: '$border_color_base', backgroundColor: '$fill_base' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 66,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  line: { borderBottomWidth: hairline, borderBottomColor: '$border_color_base' },
  texts: { flex: 1, gap: 4, marginRight: 12 },
  title: { fontSize: '$font_size_md', fontWeight: 'bold' },
  default: { color: '$color_text_base' },
  primary: { color: '$global_base' },
  important: { color: '$global_important' },
  tip: { fontSize: '$font_size_sm', color: '$color_text_third' },
  button: { minWidth: 48, paddingHorizontal: 12, borderRadius: 12 },
  foot: { minHeight: 49, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 16 },
  bottom: { fontSize: '$font_size_sm', color: '$color_text_secondary' },
});
