import { StyleSheet, Text } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { lockPriceOperations } from './operations';
import { ReportedStoreRow } from './ReportedStoreRow';
import type { LockPriceStoreEntry } from './records';

const { getLockPriceStoreForManager } = callsOf(lockPriceOperations);

type Row = { title: string } | { store: LockPriceStoreEntry };

const section = (title: string, stores: readonly LockPriceStoreEntry[] = []): Row[] =>
  stores.length > 0 ? [{ title }, ...stores.map(store => ({ store }))] : [];

/** The merchants for whom goods were reported, for their manager. */
export default class LockPriceManagerPage extends PageBase {
  private readonly list = new PagedList<Row>({
    end: 'first answer',
    load: async () => {
      const { today, history } = await getLockPriceStoreForManager();
      return [...section('今日最新', today), ...section('历史提报', history)];
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    const isEmpty = this.list.rows.length === 0;
    return (
      <SalesPage
        title="保价购提报"
        style={styles.white}
        right="导出表格"
        isRightDisabled={isEmpty}
        onPressRight={() => this.goPage('ViewSendEmail')}
      >
        <SalesList
          list={this.list}
          style={styles.list}
          emptyText="暂无提报记录"
          ItemSeparatorComponent={null}
          renderItem={({ item }) =>
            'store' in item ? (
              <ReportedStoreRow
                store={item.store}
                onPress={() =>
                  this.goPage('ViewLockPrice', { companyId: item.store.company_id, store: item.store })
                }
              />
            ) : (
              <Text style={styles.section}>{item.title}</Text>
            )
          }
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  list: { flex: 1 },
  section: { paddingVertical: 8, paddingHorizontal: 16, fontSize: 12, color: colors.grey },
});
