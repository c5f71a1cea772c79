import { ScrollView, StyleSheet } from 'react-native';
import { changeColor, FigureTile } from '#/features/sales/blocks/FigureTile';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { HeaderFigure } from '../shared/records';

/** 0 is nothing to compare with, 1 a rise, anything else a fall. */
function changeOf({ trend = 0 }: HeaderFigure) {
  if (Number(trend) === 0) return 0;
  return Number(trend) === 1 ? 1 : -1;
}

interface Props {
  quotas?: readonly HeaderFigure[];
  onPress?: (figure: HeaderFigure, index: number) => void;
}

/** The merchant in figures. */
export function Quota({ quotas = [], onPress }: Props) {
  if (quotas.length === 0) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      {quotas.map((figure, index) => {
        const change = changeOf(figure);
        return (
          <FigureTile
            key={figure.name}
            value={figure.format}
            name={figure.name}
            beside={
              change !== 0 && (
                <StaticIcon icon={`icon/icon_store_${change > 0 ? 'up' : 'down'}`} style={styles.trend} />
              )
            }
            style={styles.cell}
            valueStyle={[styles.figure, { color: changeColor(change) }]}
            nameStyle={styles.name}
            onPress={() => onPress?.(figure, index)}
          />
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  cell: { width: deviceWidth > 375 ? 68.6 : (deviceWidth - 32) / 5, height: 62, gap: 8 },
  figure: { fontSize: 12 },
  trend: { width: 6, height: 4 },
  name: { fontSize: 10 },
});
