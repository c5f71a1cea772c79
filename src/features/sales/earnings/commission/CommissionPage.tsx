/*
 * Shows the commission as a list of figure groups below a card with the total, and offers the
 * commission rules in the title bar. One request feeds it all: its answer is split into rows for
 * the list and kept whole as the list's rest, which the card, the history and the unread mark
 * read. Each load also hands the status of the rules to the offer, whose answer is reported to the
 * service. The notice and the address of the rules load separately and may come later.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { rules, rulesOffer } from '#/features/sales/blocks/rulesOffer';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { CRM_MOBILE } from '#/shell/sales/environment';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient } from '#/ui/common/theme/palette';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { CommissionCard } from './CommissionCard';
import { FigureGroupView } from './FigureGroupView';
import { type FigureGroup, figureGroups } from './figureGroups';
import { commissionOperations } from './operations';
import type { Commission } from './records';

const { getBdVisualizationDetail, getRollingText, getDocumentUrl, setDoucmentStatus } =
  callsOf(commissionOperations);

const clicks = salesClickIds.ViewCommissionNewDetail;

interface State {
  /** What the salesperson has answered on this page. */
  rulesStatus?: number;
}

/** The salesperson's commission, as the service reckons it so far. */
export default class CommissionPage extends PageBase<object, State> {
  override state: State = {};

  private readonly notice = new Answer(() => getRollingText());
  private readonly rulesAddress = new Answer(() => getDocumentUrl());
  private readonly offerRules = rulesOffer(this.props.navigation);
  private readonly groups = new PagedList<FigureGroup, undefined, Commission>({
    end: 'first answer',
    // The whole commission goes along as rest because the rows hold only the figure groups, while
    // the header and openHistory need the other fields.
    load: async () => {
      const commission = await getBdVisualizationDetail();
      // Not awaited, so the figures appear without waiting for the salesperson's answer. A failure
      // is reported here and doesn't make the load fail.
      this.askForRules(commission).catch(reportFault);
      return { rows: figureGroups(commission), rest: commission };
    },
  });

  /**
   * The requests don't wait for one another. Until the notice has come the card gets an empty text
   * and shows none.
   */
  override componentDidMount() {
    this.groups.refresh();
    this.keepFresh(this.notice, this.rulesAddress);
    this.notice.refresh();
    this.rulesAddress.refresh();
  }

  /**
   * READ goes through openRules, which reports the status itself, so it must not be reported here
   * as well. Without an answer nothing is sent and the status stays as the service gave it.
   */
  private async askForRules({ document_status, document_desc }: Commission) {
    const answer = await this.offerRules(document_status, document_desc);
    if (answer === rules.READ) this.openRules();
    else if (answer) this.answerRules(answer);
  }

  /**
   * The state changes only after the service has taken the status. If the call fails, the unread
   * mark stays as it was.
   */
  private answerRules(status: number) {
    setDoucmentStatus({ status })
      .then(() => this.setState({ rulesStatus: status }))
      .catch(reportFault);
  }

  /**
   * Opening counts as reading: the status is sent without waiting for the page to show. If the
   * address of the rules hasn't come or is empty, a fixed page under CRM_MOBILE takes its place.
   */
  private readonly openRules = () => {
    this.answerRules(rules.READ);
    this.goPage('ViewOldWebview', {
      title: '佣金制度',
      webUrl: this.rulesAddress.value || `${CRM_MOBILE}/knowledges/723`,
      hasNav: true,
    });
  };

  private readonly pressRules = () => {
    this.clickTrace(clicks.rule);
    this.openRules();
  };

  /**
   * Passes the three amounts on under the names that the history page reads. Without a loaded
   * commission they are all undefined, and that page leaves such months out.
   */
  private readonly openHistory = () => {
    const { this_month_salary, last_month_salary, before_last_salary } = this.groups.rest ?? {};
    this.clickTrace(clicks.history);
    this.goPage('ViewCommissionHistory', {
      thisMonthSalary: this_month_salary,
      lastMonthSalery: last_month_salary,
      beforeLastMonthSalery: before_last_salary,
    });
  };

  override render() {
    // Until the service has answered, nothing is said to be unread.
    const { rest: commission = { document_status: rules.READ } } = this.groups;
    // An answer given on this page wins over the status that was loaded, so the mark goes without
    // a reload. Number() allows for a status that comes as text; a loaded commission without one
    // gives NaN and shows the mark.
    const { rulesStatus = Number(commission.document_status) } = this.state;
    return (
      <View style={styles.page}>
        <Image source={blueGradient} resizeMode="stretch" style={styles.back} />
        <NavigationBar
          title="我的佣金"
          rightAction={this.pressRules}
          RightComponent={() => (
            <View style={styles.rulesBox}>
              <Text style={styles.rules}>佣金制度</Text>
              {rulesStatus !== rules.READ && <View accessibilityLabel="未读" style={styles.dot} />}
            </View>
          )}
        />
        <SalesList
          list={this.groups}
          emptyText=""
          ListHeaderComponent={
            <CommissionCard
              commission={commission}
              notice={this.notice.value ?? ''}
              openHistory={this.openHistory}
            />
          }
          ListFooterComponent={
            <Text style={styles.footnote}>以上佣金仅供参考，最终以HR实际下发金额为准</Text>
          }
          renderItem={({ item }) => (
            <FigureGroupView group={item} open={click_url => this.serverNavigate({ click_url })} />
          )}
        />
      </View>
    );
  }
}

/**
 * The gradient is placed absolutely and drawn first, so the title bar and the top of the list lie
 * over it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  back: { position: 'absolute', top: 0, width: '100%', height: 200 },
  footnote: { padding: 16, fontSize: 12, textAlign: 'center', color: colors.grey },
  rules: { fontSize: 14, color: colors.white },
  rulesBox: { paddingRight: 8 },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: colors.red,
  },
});
