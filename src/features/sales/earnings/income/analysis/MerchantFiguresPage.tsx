import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';
import { listOf } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import { incomeOperations } from '../operations';
import type { CategoryCell } from '../records';
import { CategoryTable } from './CategoryTable';

const { getProfitCompanyAnalysisDetail } = callsOf(incomeOperations);

interface Params {
  companyId?: Id;
  companyData?: ComponentProps<typeof StoreCardItem>['data'];
}

/** What a merchant buys of each category. */
export default class MerchantFiguresPage extends PageBase<Params> {
  private readonly load = async () => {
    const rows = await getProfitCompanyAnalysisDetail({ company_id: this.getParam('companyId') });
    return listOf<CategoryCell[]>(rows);
  };

  override render() {
    const merchant = this.params?.companyData;
    return (
      <SalesPage title="商户数据分析">
        <PageScroll contentContainerStyle={styles.content}>
          {merchant && <StoreCardItem data={merchant} />}
          <Text style={styles.title}>品类数据</Text>
          <AnswerView load={this.load}>{rows => <CategoryTable rows={rows} />}</AnswerView>
        </PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingTop: 8 },
  title: { padding: 16, fontSize: 16, fontWeight: 'bold', color: colors.ink },
});
