import { StyleSheet, Text, View } from 'react-native';
import { SwitchTabs } from '#/features/sales/blocks/SwitchTabs';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { priceAdjustOperations } from '../operations';
import type { PastRequest } from '../records';
import { foldByDrag } from './foldByDrag';
import { HistoryRow } from './HistoryRow';
import { PoolHeader } from './PoolHeader';

const { adjustPriceHome, getAdjustList } = callsOf(priceAdjustOperations);
const clicks = salesClickIds.ViewCapitalPollAndHistory;

/** By what the service knows them by. */
const directions = [
  { key: 0, title: '全部' },
  { key: 2, title: '调低' },
  { key: 1, title: '调高' },
];

interface Params {
  company_id: Id;
  showTopMenu?: boolean;
}

interface State {
  isOpen: boolean;
}

/** The funds for lower prices for a merchant, and the requests that were made for him. */
export default class FundPoolPage extends PageBase<Params, State> {
  override state: State = { isOpen: true };

  private readonly company_id = this.getParam('company_id');
  private readonly pool = new Answer(() => adjustPriceHome({ company_id: this.company_id }));
  private readonly history = new PagedList<PastRequest, number | undefined>({
    pageSize: 6,
    end: 'empty page',
    idOf: ({ id }) => id,
    load: ({ pageSize: limit, offset }, filter) =>
      getAdjustList({
        limit,
        offset,
        company_id: this.company_id,
        ...(filter !== undefined && { filter }),
      }),
  });

  override componentDidMount() {
    this.history.refresh();
    this.pool.refresh();
    this.keepFresh(this.pool);
  }

  private readonly adjust = () => {
    const { company_id } = this;
    this.clickTrace(clicks.adjust, {
      comp_id: company_id,
      comp_maintype: this.pool.value?.company_class || 0,
    });
    this.goPage('ViewPriceAdjustList', { company_id });
  };

  private readonly choose = (direction: number) => {
    const { title } = directions.find(({ key }) => key === direction) ?? directions[0];
    this.clickTrace(clicks.filter, { sale_id: sessionInfo.app.sales_id, select_bar_type: title });
    this.history.show(direction);
  };

  private repeat(request: PastRequest) {
    this.clickTrace(clicks.again, { sale_id: sessionInfo.app.sales_id });
    this.goPage('ViewPriceAdjustEdit', {
      item: request,
      company_id: this.company_id,
      fromType: 'poolAndHistory',
    });
  }

  private readonly fold = foldByDrag(isOpen => isOpen !== this.state.isOpen && this.setState({ isOpen }));

  override render() {
    const { isOpen } = this.state;
    const { choice: direction = 0 } = this.history;
    return (
      <View style={styles.page}>
        <PoolHeader
          pool={this.pool.value}
          isOpen={isOpen}
          hidesRules={Boolean(this.params?.showTopMenu)}
          onAdjust={this.adjust}
        />
        {this.pool.hasFailed && <LoadFailure height={40} onRetry={this.pool.refresh} />}
        <View style={styles.head}>
          <Text style={styles.title}>历史记录</Text>
          <SwitchTabs
            tabs={directions}
            activeKey={direction}
            onClick={this.choose}
            style={styles.tabs}
            switchStyle={styles.tab}
            activeSwitchStyle={[styles.tab, styles.chosenTab]}
            activeTextStyle={styles.chosenText}
          />
        </View>
        <SalesList
          {...this.fold}
          list={this.history}
          emptyText="该商户暂无调价记录"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <HistoryRow
              request={item}
              onPress={() => this.goPage('ViewPriceAdjustDetail', { id: item.id })}
              onRepeat={() => this.repeat(item)}
            />
          )}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  head: { marginBottom: 12, paddingHorizontal: 16, paddingBottom: 12, backgroundColor: colors.white },
  title: { fontSize: 14, lineHeight: 49, fontWeight: 'bold', color: colors.ink },
  tabs: { gap: 12, borderRadius: 0, backgroundColor: colors.white },
  tab: {
    width: 48,
    height: 24,
    paddingHorizontal: 0,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lightGrey,
    backgroundColor: colors.white,
  },
  chosenTab: { borderColor: colors.blue, backgroundColor: '#EBF1FE' },
  chosenText: { color: colors.blue },
});
