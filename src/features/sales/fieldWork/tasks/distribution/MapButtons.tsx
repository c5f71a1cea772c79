import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useNewLayer } from '#/platform/ui/useNewLayer';
import { CountBadge } from '#/ui/common/display/CountBadge';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface KindProps<Kind> {
  kinds: readonly Kind[];
  chosen: Kind;
  onChoose: (kind: Kind) => void;
}

/** A button that unfolds into its choices. */
export function KindButton<Kind extends { title: string }>({ kinds, chosen, onChoose }: KindProps<Kind>) {
  const [isOpen, setOpen] = useState(false);
  useNewLayer(isOpen);
  return (
    <View style={styles.box}>
      {(isOpen ? kinds : [chosen]).map(kind => (
        <TouchableOpacity
          key={kind.title}
          accessibilityRole="button"
          style={styles.button}
          onPress={() => {
            setOpen(!isOpen);
            if (isOpen && kind !== chosen) onChoose(kind);
          }}
        >
          <Text style={[styles.text, isOpen && kind === chosen && styles.active]}>{kind.title}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

interface SwitchProps {
  title: string;
  isOn: boolean;
  onPress: () => void;
}

export const SwitchButton = ({ title, isOn, onPress }: SwitchProps) => (
  <TouchableOpacity accessibilityRole="button" style={[styles.box, styles.button]} onPress={onPress}>
    <Text style={[styles.text, isOn && styles.active]}>{title}</Text>
  </TouchableOpacity>
);

/** Opens the list of the merchants that have been collected. */
export const CollectedButton = ({ count, onPress }: { count?: number; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel="多选商户" onPress={onPress}>
    <StaticIcon icon="icon/brannock_selected_merchant_icon" size={44} />
    <CountBadge value={count} style={styles.badge} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  box: { borderRadius: 4, backgroundColor: colors.white },
  button: { minWidth: 52, height: 40, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 10 },
  text: { fontSize: 14, color: colors.ink },
  active: { color: colors.blue },
  badge: { position: 'absolute', top: -2, right: -2 },
});
