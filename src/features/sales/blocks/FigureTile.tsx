import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { isEmpty } from '#/platform/functions';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { FittingText } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  /** The figure. */
  value?: string | number;
  /** Without one, the figure stands alone. */
  name?: string;
  /** Stands there in small, pale letters where there can't be a figure. */
  insteadOfValue?: string;
  /** The name stands above the figure. */
  nameFirst?: boolean;
  /** Stands after the figure: a tag, an arrow, how much it has changed. */
  beside?: ReactNode;
  /** Explains the figure in an alert, which a press on the lower line opens. */
  tip?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
  nameStyle?: StyleProp<TextStyle>;
}

/** A figure and its name. */
export function FigureTile({ value, name, insteadOfValue, nameFirst = false, ...props }: Props) {
  const { beside, tip, onPress } = props;
  const isMissing = insteadOfValue !== undefined;
  const figure = (
    <View style={styles.line}>
      <FittingText style={[styles.value, props.valueStyle, isMissing && styles.missing]}>
        {isMissing ? insteadOfValue : value}
      </FittingText>
      {beside}
    </View>
  );
  const label = name !== undefined && (
    <Text numberOfLines={2} style={[styles.name, props.nameStyle, isMissing && styles.pale]}>
      {name}
    </Text>
  );
  const lower = nameFirst ? figure : label;
  const lines = (
    <>
      {nameFirst ? label : figure}
      {isEmpty(tip) ? (
        lower
      ) : (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={8}
          style={styles.line}
          onPress={() => nativeBridge.alert({ msg: tip })}
        >
          {lower}
          <StaticIcon icon="icon/icon_dec" size={12} />
        </TouchableOpacity>
      )}
    </>
  );
  const style = [styles.tile, props.style];
  if (!onPress) return <View style={style}>{lines}</View>;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={style} onPress={onPress}>
      {lines}
    </TouchableOpacity>
  );
}

/** Green for a figure that has risen, red for one that has fallen. */
export function changeColor(change: number) {
  if (change === 0) return colors.ink;
  return change > 0 ? colors.green : colors.red;
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', gap: 4 },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  value: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  missing: { fontSize: 10, fontWeight: 'normal', color: colors.lightGrey },
  pale: { color: colors.lightGrey },
  name: { flexShrink: 1, fontSize: 12, textAlign: 'center', color: colors.grey },
});
