import { CStyleSheet, type StyleProp, Text, View, type ViewStyle } from '#/ui/common/primitives';
import { Button } from '#/ui/sales/Button';

interface Props {
  title?: string;
  desc?: string;
  btnDesc: string;
  disable?: boolean;
  onBtnPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Of the texts. Below 1 the button can't be pressed. */
  opacity?: number;
}

/** Something that has to be done, with its button. */
export const ActionItem = ({ title, desc, btnDesc, disable, onBtnPress, style, opacity = 1 }: Props) => (
  <View style={[styles.row, style]}>
    <View style={[styles.texts, { opacity }]}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.desc}>{desc}</Text>
    </View>
    <Button
      type="primary"
      disabled={disable || opacity !== 1}
      style={styles.button}
      textStyle={styles.buttonText}
      onPress={onBtnPress}
    >
      {btnDesc}
    </Button>
  </View>
);

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 16, backgroundColor: '$container_bg_color' },
  texts: { flex: 1, marginRight: 12 },
  title: { fontSize: 14, fontWeight: 'bold', color: '$text_color' },
  desc: { marginTop: 6, fontSize: 12, color: '$text_color_sub' },
  button: { width: 68, height: 28, borderRadius: 14 },
  buttonText: { fontSize: 12 },
});
