import { ScrollView, StyleSheet, View } from 'react-native';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import type { TemplateCard } from '#/features/sales/blocks/home/TemplateCards';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { dayKey } from '#/ui/common/calendar/dates';
import { colors } from '#/ui/common/theme/colors';
import { Grid } from '#/ui/sales/district/Grid';
import { CardFrame } from '../../districtHome/shared/CardFrame';
import { FigureGrid } from '../../districtHome/shared/FigureGrid';
import { districtAnalysisOperations } from '../operations';
import { Headline } from './Headline';

const { getBrannockMonitor } = callsOf(districtAnalysisOperations);

interface Figure {
  name?: string;
  value?: number | string;
  format?: string;
}

interface Params {
  date?: string;
}

/** How much of a day's data has been collected, and what they say. */
export default class MonitorPage extends PageBase<Params> {
  private readonly load = async () => {
    const day = this.getParam('date') || dayKey();
    const { card_list = [] } = await getBrannockMonitor({
      date_start: day,
      date_end: day,
      date_type: 'day',
      tool_item_en: 'brannock_monitor',
    });
    return card_list as TemplateCard<Figure[]>[];
  };

  override render() {
    return (
      <DarkPage title="Brannock数据监控">
        <AnswerView load={this.load}>{cards => <Cards cards={cards} />}</AnswerView>
      </DarkPage>
    );
  }
}

function Cards({ cards }: { cards: readonly TemplateCard<Figure[]>[] }) {
  const overview = cards.find(({ template }) => template === 'BranockMonitorOverview');
  const [rate, ...others] = overview?.data ?? [];
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.overview}>
        <Headline rate={rate?.format} />
        <Grid column={3} lineSpacing={16}>
          {others.map(({ name, value }, index) => (
            <FigureTile
              key={name ?? index}
              value={value}
              name={name}
              valueStyle={styles.value}
              nameStyle={styles.name}
            />
          ))}
        </Grid>
      </View>
      {cards
        .filter(({ template }) => template === 'DataDisplay')
        .map(({ title, data }, index) => (
          <CardFrame key={title ?? index} name={title}>
            <FigureGrid figures={data} />
          </CardFrame>
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  overview: { paddingBottom: 20, backgroundColor: colors.slate },
  value: { color: colors.white },
  name: { color: 'rgba(255, 255, 255, 0.6)' },
});
