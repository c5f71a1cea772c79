import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { isIphoneX } from '#/platform/screen';
import { AnswerView } from '#/shell/common/AnswerView';
import { colors } from '#/ui/common/theme/colors';
import { Chart, type ChartOption } from '#/ui/sales/charts';
import { SegmentedButtons } from '#/ui/sales/controls/SegmentedButtons';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { useLandscape } from './useLandscape';

interface Props<Comparison> {
  title: string;
  onBack?: () => void;
  /** What can be compared; the first one shows at first. */
  comparisons: readonly Comparison[];
  load: (comparison: Comparison) => Promise<ChartOption>;
  onChoose?: (comparison: Comparison) => void;
  /** The finger has reached another point. */
  onTouch?: () => void;
}

/** A chart as large as the phone, by day, week or month. */
export function LandscapeChartPage<Comparison extends { name: string }>(props: Props<Comparison>) {
  const { title, onBack, comparisons, load, onChoose, onTouch } = props;
  const { width, height } = useWindowDimensions();
  const [chosen, choose] = useState(0);
  useLandscape();
  const size = { width: Math.max(width, height), height: Math.min(width, height) - 80 };

  return (
    <View style={styles.page}>
      <PageHeader title={title} style={styles.header} onBack={onBack} />
      <AnswerView load={place => load(comparisons[place])} choice={chosen}>
        {option =>
          option.series.length > 0 && (
            <Chart {...size} option={option} padding={[40, 65, 65, isIphoneX ? 80 : 65]} onPress={onTouch} />
          )
        }
      </AnswerView>
      <View style={styles.comparisons}>
        <SegmentedButtons
          buttons={comparisons}
          onPress={(comparison, place) => {
            choose(place);
            onChoose?.(comparison);
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  // The buttons lie between the title and the names of the axes.
  header: { marginBottom: 24, paddingTop: 20 },
  comparisons: { position: 'absolute', top: 70, right: 16 },
});
