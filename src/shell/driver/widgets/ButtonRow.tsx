import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { Button } from '#/ui/common/Button';
import { CStyleSheet, View } from '#/ui/common/primitives';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import type { ServerButton } from './serverRecords';

export interface ButtonRowProps {
  buttons?: ServerButton[];
  onPress?: (button: ServerButton) => void;
  style?: StyleProp<ViewStyle>;
}

/** Small buttons at the right end of a card. */
export function ButtonRow({ buttons, onPress, style }: ButtonRowProps) {
  if (isEmpty(buttons)) return null;
  return (
    <View style={[styles.row, style]}>
      {buttons.map((button, index) => (
        <Button
          // biome-ignore lint/suspicious/noArrayIndexKey: names may be equal
          key={index}
          type={button.buttonType}
          style={styles.button}
          textStyle={styles.label}
          onPress={() => onPress?.(button)}
        >
          {button.name}
        </Button>
      ))}
    </View>
  );
}

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, marginTop: 12 },
  button: { height: 32, minWidth: 72, paddingHorizontal: 12 },
  label: { fontSize: '$font_size_sm' },
});
