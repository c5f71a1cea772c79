/*
 * Shows one merchant's bonus: the places left, the amount, the progress towards the target, the
 * calendar and the rules. The service answers with a single calendar object, which is wrapped as
 * the only row of a list, so that the shared list component can load and draw it. The title and
 * the rules button read that same row, and BonusView lays it out.
 */
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { addPageTracer } from '#/telemetry/pageNames';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { activityOperations } from '../operations';
import type { BonusCalendar } from '../records';
import { BonusMonths } from './BonusMonths';
import { BonusPicture } from './BonusPicture';
import { NewRest } from './NewRest';

const { actCompanyCalendar } = callsOf(activityOperations);

interface Params {
  activity_object_item_id?: Id;
  activity_rule_id?: Id;
  mock_position_id?: Id;
  pageType?: string;
}

/** The bonus for what a merchant orders: how much, how far, and what each day has brought. */
export default class BonusPage extends PageBase<Params> {
  /**
   * Until the first answer there is no row, so readers of rows[0] must cope with undefined.
   */
  private readonly list = new PagedList<BonusCalendar>({
    end: 'first answer',
    load: async () => {
      // Missing or empty ids for the item and the rule go out as "0", whereas an empty position id
      // is left undefined.
      const calendar = await actCompanyCalendar({
        activity_object_item_id: this.getParam('activity_object_item_id') || '0',
        activity_rule_id: this.getParam('activity_rule_id') || '0',
        mock_position_id: this.getParam('mock_position_id') || undefined,
      });
      return [calendar];
    },
  });

  override componentDidMount() {
    // Without a page type the trace says "FoxHunt", the same default that the rules page uses.
    addPageTracer(this, { page_type: this.getParam('pageType') || 'FoxHunt' });
    this.list.refresh();
  }

  /**
   * Hands the loaded rules over as text, which spares the rules page a request of its own. Pressed
   * before the answer is there, it passes undefined.
   */
  private readonly openRules = () =>
    this.goPage('ViewFoxHuntRule', { contentText: this.list.rows[0]?.rule_desc });

  override render() {
    return (
      <SalesPage
        white
        title={this.list.rows[0]?.activity_name}
        right="活动规则"
        onPressRight={this.openRules}
      >
        <SalesList list={this.list} loadAllText="" renderItem={({ item }) => <BonusView calendar={item} />} />
      </SalesPage>
    );
  }
}

function BonusView({ calendar }: { calendar: BonusCalendar }) {
  // The progress card appears only for a target that is neither empty nor zero; "0" and "0.00"
  // both count as zero. With the unit "￥", 120 reached and a target of 300 it reads ￥120/￥300.
  // Without an actual value it starts from 0.
  const { quota_unit = '', assess_actual = 0, assess_target } = calendar;
  return (
    <View style={styles.view}>
      <Text style={styles.note}>数据更新时间为每日07:00</Text>
      <View style={styles.card}>
        <NewRest value={calendar.remain_num} desc={calendar.remain_desc} />
        <BonusPicture money={calendar.salary_money} />
      </View>
      {!isEmpty(assess_target) && Number(assess_target) !== 0 && (
        <View style={styles.card}>
          <Text style={styles.target}>
            <Text style={styles.actual}>
              {quota_unit}
              {assess_actual}
            </Text>
            /{quota_unit}
            {assess_target}
          </Text>
          <Text style={styles.note}>当前进度</Text>
        </View>
      )}
      <BonusMonths days={calendar.list} info={calendar.quota_desc} />
      <Text style={styles.rules}>{calendar.rule_desc}</Text>
    </View>
  );
}

const styles = CStyleSheet.create({
  view: { paddingHorizontal: 12, paddingBottom: 24 },
  note: { marginTop: 8, fontSize: 12, textAlign: 'center', color: '$text_color_sub' },
  card: { marginTop: 12, padding: 16, borderRadius: 8, backgroundColor: '$container_bg_color' },
  target: { fontSize: 16, textAlign: 'center', color: '$text_color_sub' },
  actual: { fontSize: 32, fontWeight: 'bold', color: '$text_color' },
  rules: { marginTop: 16, fontSize: 12, lineHeight: 18, color: '$text_color_sub' },
});
