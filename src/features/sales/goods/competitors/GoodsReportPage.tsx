/*
 * Lets a salesperson search for goods, tick them and report a merchant with them. The search and
 * the ticked ids are kept apart, so a new keyword replaces the results but not the choice.
 * Submitting needs at least one ticked item or a search that found nothing. Once the service has
 * accepted the report, the page first answers the page that asked for it, then shows a toast and
 * gives way to the list of reported goods.
 */
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { SearchPage } from '#/features/sales/blocks/search/SearchPage';
import type { Answers, Id } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { readApart } from '#/shell/common/readApart';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { competitorOperations } from './operations';
import { ReportGoodsRow } from './ReportGoodsRow';
import type { ReportedGoodsRecord } from './records';

const { getSkuIdByKeyWord, commitSku } = callsOf(competitorOperations);

const HINT_DELAY_MS = 1000;

/** The service wants a comma after every value. */
const listed = (values: Iterable<unknown>) => [...values].map(value => `${value},`).join('');

/**
 * `Answers<true>` types what the asking page gets: `tellAsker(true)` after a successful report.
 */
interface Params extends Answers<true> {
  companyId: Id;
  reasons?: Id[];
  otherReason?: string;
}

/** Finds the goods that a merchant buys from the competitor, and reports him with them. */
export default class GoodsReportPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  /** Ids of the goods to report, which also come from earlier searches. */
  private readonly chosen = observable.set<Id | undefined>();

  /**
   * The loader passes no page number, so a keyword's first answer is taken as the whole result.
   */
  private readonly search = new KeywordSearch<ReportedGoodsRecord>({
    scope: undefined,
    end: 'first answer',
    load: (_, { keyword }) => getSkuIdByKeyWord({ keyword, company_id: this.companyId }),
  });

  override componentDidMount() {
    // The hint is only scheduled when the merchant's id is there. Clearing it on unmount keeps it
    // from popping up over another page when this one is left within the second.
    this.checkParams(['companyId'], () => {
      const hint = setTimeout(() => nativeBridge.showToast('搜索商品进行提报'), HINT_DELAY_MS);
      this.untilUnmount(() => clearTimeout(hint));
    });
  }

  /** The keyword of the last search when it found nothing: then the merchant can be reported without goods. */
  private get missing() {
    // A blank search also has an empty list, so `isBlank` has to be ruled out before the keyword
    // counts as not found.
    const { list, isBlank } = this.search;
    return list.isEmpty && !isBlank ? list.choice.keyword : undefined;
  }

  private toggle({ sku_id }: ReportedGoodsRecord) {
    // `delete` tells whether the id was there, so `add` runs only for an id that was not chosen.
    // The action groups the change for MobX observers.
    runInAction(() => this.chosen.delete(sku_id) || this.chosen.add(sku_id));
  }

  private readonly submit = submitOnce(async () => {
    // Either condition is enough to go on. With no goods ticked but a keyword that found nothing,
    // `sku_ids` is sent without ids.
    if (this.chosen.size === 0 && this.missing === undefined) {
      nativeBridge.showToast('请添加提报商品');
      return;
    }
    const { reasons = [], otherReason = '' } = this.params ?? {};
    // Ids 3 and 6 are sent as "3,6,", with the comma after the last one too. If the service
    // refuses, the await throws and none of the steps below run, so the page stays open with its
    // choice.
    await commitSku({
      submit_reason: listed(reasons),
      company_id: this.companyId,
      mark_flag: 1,
      submit_desc: otherReason,
      sku_ids: listed(this.chosen),
    });
    // `ReasonPage` waits for this answer and closes itself on it, so it is given before this page
    // is left.
    this.tellAsker(true);
    await nativeBridge.showToast('提报成功', 'success');
    // Goods reported here are of kind 1, which `ReportGoodsRow` shows without brand and quantity.
    this.finishPage('CommitGoodsList', { companyId: this.companyId, companyType: 1 });
  });

  /**
   * The set itself is handed on instead of a finished boolean, so that `Choice` reads it while it
   * renders and is the one to react to a change.
   */
  private readonly renderGoods = ({ item }: { item: ReportedGoodsRecord }) => (
    <Choice goods={item} chosen={this.chosen} onToggle={() => this.toggle(item)} />
  );

  /**
   * `hasInput` follows the ticked goods alone; a typed keyword does not count as input to be lost.
   */
  override render() {
    return (
      <View style={styles.page}>
        <SearchPage
          search={this.search}
          hasInput={this.chosen.size > 0}
          hintText="请输入想搜索的关键字"
          maxWidth={deviceWidth - 115}
          onLeave={() => this.goBack()}
          loadAllText=""
          emptyText={<Missing keyword={this.missing} />}
          ItemSeparatorComponent={null}
          renderItem={this.renderGoods}
        />
        <View style={styles.bar}>
          <Text style={styles.count}>已添加{this.chosen.size}种</Text>
          <TouchableOpacity accessibilityRole="button" style={styles.submit} onPress={this.submit}>
            <Text style={styles.submitText}>确定</Text>
          </TouchableOpacity>
        </View>
      </View>
    );
  }
}

interface ChoiceProps {
  goods: ReportedGoodsRecord;
  chosen: ReadonlySet<Id | undefined>;
  onToggle: () => void;
}

/**
 * As an observer, a row notices changes of the set without new props from the list. That is why
 * `renderGoods` can stay one and the same function.
 */
const Choice = observer(({ goods, chosen, onToggle }: ChoiceProps) => (
  <ReportGoodsRow goods={goods} isChosen={readApart(() => chosen.has(goods.sku_id))} onToggle={onToggle} />
));

const Missing = ({ keyword }: { keyword?: string }) => (
  <View style={styles.missing}>
    <StaticIcon icon="icon/icon_plus_g" size={12} />
    <Text style={styles.missingText}>{`没有找到符合条件的"${keyword ?? ''}"`}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F3F3F3' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 8,
    paddingHorizontal: 16,
    paddingBottom: 8 + bottomHeight,
    backgroundColor: colors.white,
  },
  count: { fontSize: 14, color: colors.ink },
  submit: { paddingVertical: 10, paddingHorizontal: 32, borderRadius: 20, backgroundColor: colors.green },
  submitText: { fontSize: 16, color: colors.white },
  missing: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, backgroundColor: colors.white },
  missingText: { flex: 1, fontSize: 14, color: colors.green },
});
