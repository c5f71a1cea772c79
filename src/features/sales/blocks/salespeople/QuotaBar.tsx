import { StyleSheet } from 'react-native';
import { GHScrollView } from '#/ui/common/primitives';
import { deviceWidth } from '#/ui/common/theme/palette';
import { Quota } from '#/ui/sales/cards/storeFields/Quota';

interface Props<Figure> {
  list?: readonly Figure[];
  onPress: (figure: Figure) => void;
}

const cell = { width: (deviceWidth - 64) / 4 };

/** Figures in a row that scrolls; four of them fit. */
export const QuotaBar = <Figure extends { name?: string; value?: number | string }>({
  list = [],
  onPress,
}: Props<Figure>) => (
  <GHScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {list.map((figure, index) => (
      <Quota
        // biome-ignore lint/suspicious/noArrayIndexKey: two figures may have the same name
        key={index}
        value={figure.value}
        title={figure.name}
        height={50}
        style={cell}
        onPress={() => onPress(figure)}
      />
    ))}
  </GHScrollView>
);

const styles = StyleSheet.create({ row: { gap: 4 } });
