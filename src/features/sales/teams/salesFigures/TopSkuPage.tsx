import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { useLandscape } from '../../blocks/trends/useLandscape';
import { FiguresPage, type FiguresParams, type Subject } from './FiguresPage';
import { salesFiguresOperations } from './operations';
import { TopSkuTable } from './TopSkuTable';

const { getTopSku } = callsOf(salesFiguresOperations);

function AllGoods({ subject, day }: { subject: Subject; day: string }) {
  const { width, height } = useWindowDimensions();
  useLandscape();
  return (
    <ScrollView style={styles.goods}>
      <AnswerView load={() => getTopSku({ ...subject, startDate: day, endDate: day, is_week: 0 })}>
        {({ list = [] }) => <TopSkuTable goods={list} width={Math.max(width, height) - 80} />}
      </AnswerView>
    </ScrollView>
  );
}

interface Params extends FiguresParams {
  /** "YYYYMMDD". */
  date?: string;
}

/** All goods that sold best on a day. */
export default class TopSkuPage extends FiguresPage<Params> {
  override render() {
    return (
      <View style={styles.page}>
        <PageHeader
          title="TOP销售商品"
          style={styles.header}
          onBack={() => this.leaveWith(salesClickIds.ViewTopSku.back)}
        />
        <AllGoods subject={this.subject} day={this.getParam('date') ?? ''} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: { paddingTop: 20 },
  goods: { paddingLeft: 40 },
});
