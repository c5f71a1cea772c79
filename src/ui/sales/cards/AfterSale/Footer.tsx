import { Button } from '#/ui/common/Button';
import { CStyleSheet, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';

export interface AfterSaleFooterButton {
  title?: string;
  color?: string;
  borderColor?: string;
  type?: string;
}

interface FooterProps<Item extends AfterSaleFooterButton> {
  data: { footData?: readonly Item[] };
  onPress?: (button: Item, index: number) => void;
  styles?: StyleOverrides<typeof defaults>;
}

/** What can be done about a case. */
export function Footer<Item extends AfterSaleFooterButton>({ data, onPress, ...props }: FooterProps<Item>) {
  const styles = useStyles(defaults, props.styles);
  const { footData = [] } = data;
  if (footData.length === 0) return null;
  return (
    <View style={styles.footer}>
      {footData.map((button, index) => (
        <Button
          // biome-ignore lint/suspicious/noArrayIndexKey: a button is its place
          key={index}
          type={button.type}
          style={[styles.button, button.borderColor && { borderColor: button.borderColor }]}
          textStyle={[styles.buttonText, button.color && { color: button.color }]}
          onPress={() => onPress?.(button, index)}
        >
          {button.title}
        </Button>
      ))}
    </View>
  );
}

const defaults = CStyleSheet.create({
  footer: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 12, marginTop: 12 },
  button: {
    width: 72,
    height: 28,
    borderWidth: 1,
    borderRadius: '$borderRadius_s',
    borderColor: '$border_color',
    backgroundColor: '$container_bg_color',
  },
  buttonText: { fontSize: '$font_size_hint', color: '$text_color' },
});
