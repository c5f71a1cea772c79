/*
 * Loads the points and tasks of one merchant and draws them from top to bottom: the scores on a
 * blue head, a card of facts, a warning and the groups of tasks. The page keeps no data itself.
 * The answer view gets the loader, and once there is an answer it calls back with the points to be
 * drawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { NoticeBar } from '#/ui/common/noticeBar/NoticeBar';
import { colors } from '#/ui/common/theme/colors';
import { incomeOperations } from '../operations';
import type { MerchantPoints } from '../records';
import { TaskGroup } from './TaskGroup';

const { getProfitCompanyScoreDetail } = callsOf(incomeOperations);

interface Params {
  /**
   * Spelled differently from the company_id of the request; the loader turns one into the other.
   */
  companyId?: Id;
}

/** What the salesperson can do at a merchant for points. */
export default class MerchantTasksPage extends PageBase<Params> {
  /**
   * Kept as a field, so the answer view gets the same function with every render; one written in
   * render would be new each time. The merchant's id is read only when the load runs.
   */
  private readonly load = () => getProfitCompanyScoreDetail({ company_id: this.getParam('companyId') });

  /**
   * Parts that are missing are treated differently: no scores leave an empty row and no groups
   * leave nothing, while the facts have no default, so that their white card is left out
   * altogether. An empty list of facts would still draw the card. The facts are keyed by their
   * names, which must therefore differ within one merchant; the scores and groups go by their
   * place and may repeat a name.
   */
  private renderTasks({ score_quotas = [], abstract_quotas, message, items = [] }: MerchantPoints) {
    return (
      <PageScroll contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <View style={styles.row}>
            {score_quotas.map(({ name, value }, index) => (
              <FigureTile
                // biome-ignore lint/suspicious/noArrayIndexKey: a figure is its place
                key={index}
                nameFirst
                name={name}
                value={value}
                style={styles.figure}
                nameStyle={styles.white}
                valueStyle={[styles.white, styles.large]}
              />
            ))}
          </View>
          {abstract_quotas && (
            <View style={styles.card}>
              {abstract_quotas.map(({ name = '', value }) => (
                <LabelledRow key={name} label={name}>
                  <Text style={styles.fact}>{value}</Text>
                </LabelledRow>
              ))}
            </View>
          )}
        </View>
        {!isEmpty(message) && <NoticeBar type="warning" text={message} />}
        {items.map((group, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place
          <TaskGroup key={index} group={group} />
        ))}
      </PageScroll>
    );
  }

  /**
   * The arrow function around the drawing method keeps the instance, which a bare reference to the
   * method would lose.
   */
  override render() {
    return (
      <SalesPage title="商户任务详情">
        <AnswerView load={this.load}>{points => this.renderTasks(points)}</AnswerView>
      </SalesPage>
    );
  }
}

/**
 * The scores share the row evenly, so three of them get a third each. They need the white text
 * because they stand straight on the blue head, while the facts have a white card below them and
 * use dark ink.
 */
const styles = StyleSheet.create({
  content: { gap: 8, paddingBottom: 32 },
  head: { gap: 16, padding: 16, backgroundColor: colors.blue },
  row: { flexDirection: 'row' },
  figure: { flex: 1 },
  white: { color: colors.white },
  large: { fontSize: 24 },
  fact: { fontSize: 14, lineHeight: 20, textAlign: 'right', color: colors.ink },
  card: { padding: 12, borderRadius: 8, backgroundColor: colors.white },
});
