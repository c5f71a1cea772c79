/*
 * Draws the home tab of the income centre from two loads that run side by side: a list of income
 * models and the notices for the strip. The list's single answer brings more than its rows, since
 * the whole income record is kept beside them as the rest, and the head takes the earner, the
 * total and the shares from there. The same answer also starts the question about the rules, for
 * which the list does not wait.
 */
import { Image, StyleSheet, View } from 'react-native';
import { rules, rulesOffer } from '#/features/sales/blocks/rulesOffer';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient } from '#/ui/common/theme/palette';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { loadNotices } from '../notices/loadNotices';
import { incomeOperations } from '../operations';
import type { IncomeInfo, IncomeModel, Notice } from '../records';
import { EarnerRow } from './EarnerRow';
import { IncomeModelCard } from './IncomeModelCard';
import { NoticeStrip } from './NoticeStrip';
import { TotalIncomeCard } from './TotalIncomeCard';

const { getProfitIncomeInfo, setProfitDocumentStatus } = callsOf(incomeOperations);
const clicks = salesClickIds.ViewProfit;

/** What the salesperson is expected to earn, in all and in each way. */
export class HomeTab extends PageBase {
  private readonly notices = new Answer(loadNotices);
  /**
   * Reads the props while the instance is being built, which works because the base constructor
   * has set them before the fields are initialized.
   */
  private readonly offerRules = rulesOffer(this.props.navigation);
  /**
   * One request brings all models, so the list ends with its first answer and the loader takes no
   * page number.
   */
  private readonly models = new PagedList<IncomeModel, undefined, IncomeInfo>({
    end: 'first answer',
    load: async () => {
      const income = await getProfitIncomeInfo({ query_type: 'detail' });
      // Not awaited, so the cards can show while the question is still open. The catch is needed
      // because the list sees nothing of a failure here.
      this.askForRules(income).catch(reportFault);
      return { rows: income.model_detail_list, rest: income };
    },
  });

  override componentDidMount() {
    this.models.refresh();
    this.keepFresh(this.notices);
    this.notices.refresh();
  }

  /**
   * Without a status from the question nothing is sent. Any other outcome goes to the service, and
   * only READ opens the document as well.
   */
  private async askForRules(income: IncomeInfo) {
    const status = await this.offerRules(income.document_status, income.document_desc);
    if (!status) return;
    // Sent without waiting, so the document opens even if the service fails to note the status.
    setProfitDocumentStatus({ status }).catch(reportFault);
    if (status === rules.READ) this.goPage('RNWebView', { title: '收益制度', webUrl: income.document_url });
  }

  /**
   * An arrow function, so it keeps its instance when the strip calls it. Only the id goes along,
   * so the next page has to load the text.
   */
  private readonly openNotice = ({ notice_id }: Notice) => {
    this.goPage('ViewProfitNoticeDetail', { notice_id });
    this.clickTrace(clicks.noticeTitle);
  };

  override render() {
    // Before the first answer the head draws from an empty record, with dashes for figures, and
    // the strip stays away.
    const { rest: income = {} } = this.models;
    const { value: notices = [] } = this.notices;
    return (
      <View style={styles.page}>
        <Image source={blueGradient} resizeMode="stretch" style={styles.back} />
        <NavigationBar title="收益中心" />
        <SalesList
          list={this.models}
          emptyText=""
          ListHeaderComponent={
            <View style={styles.head}>
              <EarnerRow earner={income.user_info} />
              <TotalIncomeCard
                income={income}
                openHistory={() => this.goPage('ViewProfitRecord')}
                onAskTime={() => this.clickTrace(clicks.timeIcon)}
              />
              {notices.length > 0 && (
                <NoticeStrip
                  notices={notices}
                  open={this.openNotice}
                  openAll={() => this.goPage('ViewProfitNoticeList')}
                />
              )}
            </View>
          }
          renderItem={({ item }) => <IncomeModelCard model={item} />}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  back: { position: 'absolute', top: 0, width: '100%', height: 240 },
  head: { gap: 8, marginBottom: 8 },
});
