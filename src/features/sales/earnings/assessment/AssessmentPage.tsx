import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { lastSeen } from '#/features/sales/blocks/lastSeen';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { type TargetCard, targetCards } from './cards';
import { assessmentOperations } from './operations';
import type { AssessmentSummary } from './records';
import { TargetCardView } from './TargetCardView';

const { getDeduction } = callsOf(assessmentOperations);
const seen = lastSeen();

/** Where the user stands against his targets, and what that will cost him this month. */
export default class AssessmentPage extends PageBase {
  private readonly cards = new PagedList<TargetCard, undefined, AssessmentSummary>({
    end: 'first answer',
    seen,
    load: async () => {
      const summary = await getDeduction();
      return { rows: targetCards(summary), rest: summary };
    },
  });

  override componentDidMount() {
    this.cards.refresh();
  }

  private readonly openRules = () =>
    this.goPage('RNWebView', {
      title: '制度说明',
      webUrl: this.cards.rest?.document_url,
    });

  private renderDeduction() {
    const { deduction_money = '-', is_protect } = this.cards.rest ?? {};
    return (
      <View style={styles.deduction}>
        <Text style={styles.white}>本月预计扣款</Text>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.row}
          onPress={() => this.goPage('ViewCutPaymentList')}
        >
          <View style={styles.sum}>
            <Text style={styles.white}>
              ￥<Text style={styles.money}>{deduction_money}</Text>
            </Text>
            <View style={styles.line}>
              <Text style={styles.small}>扣款金额</Text>
              {Number(is_protect) === 1 && <Tag text="新人保护" style={styles.tag} />}
            </View>
          </View>
          <Text style={styles.small}>扣款统计</Text>
          <StaticIcon icon="icon/iOS-arrow/arrow_right_white_large" size={14} />
        </TouchableOpacity>
      </View>
    );
  }

  override render() {
    return (
      <View style={styles.page}>
        <PageHeader dark title="我的考核" right="制度说明" onPressRight={this.openRules} />
        <SalesList
          list={this.cards}
          emptyText=""
          ItemSeparatorComponent={null}
          ListHeaderComponent={this.renderDeduction()}
          renderItem={({ item }) => (
            <TargetCardView card={item} open={() => this.goPage(item.page, item.params)} />
          )}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  deduction: { gap: 12, marginBottom: 8, padding: 16, backgroundColor: colors.night },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  sum: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  white: { fontSize: 14, color: colors.white },
  money: { fontSize: 28, fontWeight: 'bold' },
  small: { fontSize: 12, color: colors.white },
  tag: { backgroundColor: colors.green },
});
