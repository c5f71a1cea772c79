import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { checkGPS, currentPosition, type Position } from '#/shell/sales/position';
import { Icon } from '#/ui/common/icons/Icon';
import { colors } from '#/ui/common/theme/colors';
import { Rotate } from '#/ui/sales/levels/Rotate';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  /** Stands before the address. */
  label?: string;
  /** Colour of what can be pressed. */
  color?: string;
  /** Hears where the salesperson is, now and whenever he asks again. */
  onLocate: (spot: Position) => void;
}

/** Where a photo is taken. */
export function SpotLine({ label = '', color = colors.blue, onLocate }: Props) {
  const [attempt, setAttempt] = useState(1);
  /** What came of the last attempt that has ended. */
  const [outcome, setOutcome] = useState({ attempt: 0, text: '', isFailure: false });
  const latest = useRef(onLocate);
  latest.current = onLocate;

  useEffect(() => {
    let isOpen = true;
    currentPosition().then(
      spot => {
        if (!isOpen) return;
        setOutcome({ attempt, text: spot.describe, isFailure: false });
        latest.current(spot);
      },
      failure => {
        if (!isOpen) return;
        setOutcome({ attempt, text: '定位失败，请点击重新定位', isFailure: true });
        checkGPS(failure);
      },
    );
    return () => {
      isOpen = false;
    };
  }, [attempt]);

  const isLocating = outcome.attempt < attempt;
  return (
    <View style={styles.line}>
      <Icon name="crmIcon|ic_position_fill" size={16} color={colors.grey} />
      <Text style={[styles.address, outcome.isFailure && styles.failure]}>{label + outcome.text}</Text>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={isLocating}
        style={styles.again}
        onPress={() => setAttempt(attempt + 1)}
      >
        {isLocating ? (
          <Rotate durationPerCircle={1000}>
            <StaticIcon icon="icon/icon_loading" size={22} />
          </Rotate>
        ) : (
          <Icon name="crmIcon|ic_position" size={16} color={color} />
        )}
        <Text style={[styles.againText, { color }]}>{isLocating ? '定位中' : '重新定位'}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  address: { flex: 1, marginHorizontal: 4, fontSize: 14, lineHeight: 20, color: colors.darkGrey },
  failure: { color: '#FF4E4E' },
  again: { height: 36, flexDirection: 'row', alignItems: 'center', gap: 4 },
  againText: { fontSize: 14 },
});
