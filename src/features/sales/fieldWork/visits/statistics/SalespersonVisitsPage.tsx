/*
 * Shows a salesperson's visits on site or by phone, for a period chosen in the bar. There is one
 * paged list for each kind, and isTelVisit decides which of them is loaded and drawn. The period
 * is kept once, in search, and is given to the list on each load, so a switch of kind keeps the
 * period. Loading starts when the bar reports a period or the kind changes, not on mounting.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { commonStyles } from '#/ui/sales/commonStyles';
import { QuotaFlexWrapTab } from '#/ui/sales/dataCards/figures';
import { NoDataText } from '#/ui/sales/placeholders/NoDataText';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { visitOperations } from '../operations';
import { VisitListCard } from '../shared/cards/VisitListCard';
import { dateFields, type PeriodSearch, periods } from '../shared/periods/periods';
import { VisitPeriodBar } from '../shared/periods/VisitPeriodBar';
import type { PhoneVisitRecord, VisitRecord } from '../shared/records';
import { VisitKindTabs } from '../shared/VisitKindTabs';
import { salespersonFields } from './salesperson';

const { getSaleRecordList, getSalerVisitCountData, getSalerVisitList } = callsOf(visitOperations);

/** With the period to begin with. */
interface Params extends Partial<PeriodSearch> {
  saleId?: Id;
  saleName?: string;
  positionId?: Id;
  roleName?: string;
}

/**
 * One entry of the call totals; the page shows them under the names the service sends.
 */
interface CallFigure {
  name_cn?: string;
  value?: Id;
}

/** The visits and calls of one salesperson in a period, as his manager sees them. */
export default class SalespersonVisitsPage extends PageBase<Params, { isTelVisit: boolean }> {
  override state = { isTelVisit: false };

  /**
   * Kept as one object because the map page gets it whole as its params.
   */
  private readonly person = {
    saleId: this.getParam('saleId'),
    saleName: this.getParam('saleName'),
    positionId: this.getParam('positionId'),
  };
  /**
   * Begins with the period from the params, or else with the first of the known periods. It is a
   * plain field and not state, so setting it draws nothing by itself; the list that is loaded with
   * it does.
   */
  private search: PeriodSearch = {
    periodKey: this.params?.periodKey ?? periods[0].key,
    dateRange: this.params?.dateRange,
  };

  /** With how many visits there are. */
  private readonly visits = new PagedList<VisitRecord, PeriodSearch, Id>({
    end: 'empty page',
    // The period comes in as an argument, so what is asked for is the choice the list was shown
    // with, even if the field has changed since. Only the page at offset 0 reports the count; with
    // a later offset rest is undefined.
    load: async ({ offset, pageSize: limit }, search) => {
      const { list, count } = await getSaleRecordList({
        offset,
        limit,
        poolType: 0,
        ...salespersonFields(this.person.saleId, this.person.positionId),
        data_type: search.periodKey,
        ...dateFields(search),
      });
      // The page after the last one may count nothing.
      return { rows: list, rest: offset === 0 ? count?.dates : undefined };
    },
  });

  private readonly calls = new PagedList<PhoneVisitRecord, PeriodSearch, CallFigure[]>({
    end: 'empty page',
    load: async ({ offset, pageSize: limit }, search) => {
      // Common to both requests below, so that the totals and the rows cover the same person and
      // period.
      const query = {
        mock_position_id: this.person.positionId,
        date_type: search.periodKey,
        ...dateFields(search),
      };
      // Both run at once, and the totals are asked for only with the first page. A failure of the
      // totals is turned into undefined, but a failure of the rows still fails the whole load.
      const [callFigures, { list }] = await Promise.all([
        // The calls are shown without their figures rather than not at all.
        offset === 0 ? getSalerVisitCountData(query).catch(() => undefined) : undefined,
        getSalerVisitList({ ...query, offset, limit }),
      ]);
      return { rows: list, rest: callFigures };
    },
  });

  /**
   * Only the ids are set here; no list is refreshed, since load is called from choosePeriod and
   * from the kind tabs.
   */
  override componentDidMount() {
    this.untilUnmount(updateMockBdIdIfNeeded(this.person.saleId, this.person.positionId));
  }

  /**
   * Reads the kind from the state, which is why the tabs pass it as the callback of setState.
   * Called right after setState it could still see the old kind and load the wrong list.
   */
  private readonly load = () => (this.state.isTelVisit ? this.calls : this.visits).show(this.search);

  private readonly choosePeriod = (search: PeriodSearch) => {
    // Must be set before load, which takes the period from this field.
    this.search = search;
    this.load();
  };

  /**
   * The kind comes from the state and not from the row. That holds because the rows on the screen
   * are all of the kind that is chosen.
   */
  private open(visitId?: Id, companyId?: Id) {
    const { isTelVisit } = this.state;
    this.goPage('ViewNewVisitDetail', { visitId, companyId, type: 'SALER', isTelVisit });
  }

  private renderTitle() {
    const roleName = this.getParam('roleName');
    return (
      <View style={styles.title}>
        <Text numberOfLines={1} style={styles.name}>
          {this.person.saleName || '销售'}
        </Text>
        {!isEmpty(roleName) && (
          <Text numberOfLines={1} style={styles.role}>
            {roleName}
          </Text>
        )}
      </View>
    );
  }

  /**
   * Visits and calls name their fields differently: here the merchant is comp_id and comp_name, in
   * a call it is company_id and company_name. Both are brought to the same card and the same open.
   */
  private readonly renderVisit = ({ item }: { item: VisitRecord }) => (
    <VisitListCard
      title={item.comp_name}
      id={item.comp_id}
      images={item.comp_images}
      time={item.date_key}
      isUnusual={item.isUnusual}
      onPress={() => this.open(item.id, item.comp_id)}
    />
  );

  private readonly renderCall = ({ item }: { item: PhoneVisitRecord }) => (
    <VisitListCard
      isTel
      title={item.company_name}
      id={item.company_id}
      status={item.status}
      time={item.format_time}
      isUnusual={item.isUnusual}
      onPress={() => this.open(item.id, item.company_id)}
    />
  );

  /**
   * The two lists have different keys, so on a switch React builds a new one instead of reusing
   * the old with other rows.
   */
  private renderVisits() {
    return (
      <>
        <View style={styles.countRow}>
          <Text style={styles.count}>{`当前拜访数：${this.visits.rest ?? '-'}`}</Text>
          <Text
            accessibilityRole="link"
            style={styles.mapLink}
            onPress={() => this.goPage('SalerVisitMapView', this.person)}
          >
            进入地图模式
          </Text>
        </View>
        <SalesList
          key="on site"
          list={this.visits}
          {...listTexts}
          ItemSeparatorComponent={null}
          renderItem={this.renderVisit}
        />
      </>
    );
  }

  private renderCalls() {
    // Undefined until loaded, and also when the totals failed; the empty array then hides the row
    // of figures while the calls still show.
    const { rest: callFigures = [] } = this.calls;
    return (
      <>
        {callFigures.length > 0 && (
          <QuotaFlexWrapTab data={callFigures} titleKey="name_cn" valueKey="value" />
        )}
        <SalesList
          key="phone"
          list={this.calls}
          {...listTexts}
          ItemSeparatorComponent={null}
          renderItem={this.renderCall}
        />
      </>
    );
  }

  /**
   * The link to the operations away from the merchant exists only for visits on site; for calls
   * the right side of the header stays empty.
   */
  override render() {
    const { isTelVisit } = this.state;
    return (
      <View style={commonStyles.page}>
        <PageHeader
          title={this.renderTitle()}
          white
          right={isTelVisit ? undefined : '未到店操作'}
          onPressRight={() => this.goPage('ViewToolVisitList', { ...this.params, type: 'SALER' })}
        >
          <VisitKindTabs
            isTelVisit={isTelVisit}
            onChange={chosen => this.setState({ isTelVisit: chosen }, this.load)}
          />
          <VisitPeriodBar first={this.search} onSearch={this.choosePeriod} />
        </PageHeader>
        {isTelVisit ? this.renderCalls() : this.renderVisits()}
      </View>
    );
  }
}

/**
 * Shared by both lists. It may stand below the class because it is read only when a list is drawn,
 * after the module has been set up.
 */
const listTexts = { emptyText: <NoDataText text="当前时间没有拜访记录" />, loadAllText: '没有更多数据' };

const styles = StyleSheet.create({
  title: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  role: { fontSize: 10, color: colors.grey },
  countRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: colors.white,
  },
  count: { fontSize: 14, color: colors.ink },
  mapLink: { fontSize: 14, color: colors.blue, textDecorationLine: 'underline' },
});
