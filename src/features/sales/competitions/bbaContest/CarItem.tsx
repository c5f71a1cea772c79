import { ImageBackground, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { colors } from '#/ui/common/theme/colors';
import { getImageUrl } from '#/ui/sales/StaticIcon';
import { DARK_GOLD, GOLD } from './look';
import type { CarCellInfo, CarGroup } from './records';

const WIDTH = DEVICE_WIDTH - 48;

interface CellProps {
  item: CarCellInfo;
  /** Explains the value. */
  onPress?: () => void;
}

export const CarCell = ({ item: { name = '-', value = '-' }, onPress }: CellProps) => (
  <View style={styles.cell}>
    <ImageBackground
      source={{ uri: getImageUrl('icon/bba_car_detail') }}
      resizeMode="stretch"
      style={styles.cellBar}
    >
      <Text numberOfLines={1} style={styles.cellName}>
        {name}
      </Text>
    </ImageBackground>
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      style={styles.cellValue}
      onPress={onPress}
    >
      <Text style={styles.value}>{value}</Text>
    </TouchableOpacity>
  </View>
);

interface Props {
  group: CarGroup;
  onPressCell?: (cell: CarCellInfo) => void;
}

/** Figures that belong together. More than three scroll. */
export function CarItem({ group: { name = '-', value = '-', info: cells = [] }, onPressCell }: Props) {
  const width = WIDTH / Math.min(3, cells.length);
  return (
    <View style={styles.group}>
      <ImageBackground
        source={{ uri: getImageUrl('icon/bba_my_bar') }}
        resizeMode="stretch"
        style={styles.bar}
      >
        <Text numberOfLines={1} style={styles.name}>
          {Number(value) === 0 ? name : `${name}: ${value}`}
        </Text>
      </ImageBackground>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.cells}>
        {cells.map((cell, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
          <View key={place} style={[{ width }, place < cells.length - 1 && styles.divided]}>
            <CarCell item={cell} onPress={onPressCell && cell.window && (() => onPressCell(cell))} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { marginTop: 16, marginHorizontal: 24 },
  bar: { height: 32, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.black },
  cells: { height: 76, borderWidth: StyleSheet.hairlineWidth, borderColor: DARK_GOLD },
  divided: { borderRightWidth: StyleSheet.hairlineWidth, borderRightColor: DARK_GOLD },
  cell: { height: 75 },
  cellBar: { height: 26, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  cellName: { fontSize: 12, color: GOLD },
  cellValue: { height: 49, alignItems: 'center', justifyContent: 'center' },
  value: { fontSize: 14, color: GOLD },
});
