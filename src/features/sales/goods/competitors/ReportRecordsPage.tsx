import { StyleSheet } from 'react-native';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { CompeteReportCard } from './CompeteReportCard';
import { competitorHistory } from './history';
import type { CompeteHistoryRecord } from './records';

interface Params {
  companyId: Id;
}

/** What was reported about a merchant, and the way to report him. */
export default class ReportRecordsPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');

  private readonly list = new PagedList<CompeteHistoryRecord>({
    end: 'first answer',
    load: () => competitorHistory(this.companyId),
  });

  override componentDidMount() {
    this.checkParams(['companyId'], this.list.refresh);
  }

  private readonly leave = () => {
    this.clickTrace(salesClickIds.Quaylo.back, { comp_id: this.companyId });
    this.goBack();
  };

  private readonly jumpPage = (page: 'Reason' | 'CommitGoodsList') =>
    this.goPage(page, { companyId: this.companyId, companyType: 1 });

  override render() {
    return (
      <DarkPage title="提报Quaylo" onBack={this.leave}>
        <SalesList
          list={this.list}
          loadAllText=""
          contentContainerStyle={styles.list}
          renderItem={({ item }) => <CompeteReportCard info={item} jumpPage={this.jumpPage} />}
        />
      </DarkPage>
    );
  }
}

const styles = StyleSheet.create({ list: { padding: 12 } });
