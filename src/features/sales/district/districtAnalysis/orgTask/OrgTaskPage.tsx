import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Separate } from '#/ui/sales/Separate';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { OrgBreadcrumb } from '../../../blocks/OrgBreadcrumb';
import { districtAnalysisOperations } from '../operations';
import { ReceiverCard } from './ReceiverCard';
import type { Organisation, Receiver, Totals } from './records';
import { TaskTotals } from './TaskTotals';

const { orgList, receiverList } = callsOf(districtAnalysisOperations);

/** An organisation with those below it or, at the end of the tree, its salespeople. */
interface Shown {
  path: readonly Organisation[];
  totals: Totals;
  organisations: readonly Organisation[];
  receivers?: readonly Receiver[];
}

interface Params {
  id?: Id;
  title?: string;
}

function pathTo(organisation: Organisation, path: readonly Organisation[] = []) {
  const place = path.findIndex(({ org_id }) => org_id === organisation.org_id);
  return place < 0 ? [...path, organisation] : path.slice(0, place + 1);
}

/** How far an activity has come in each organisation of a manager, down to the salespeople. */
export default class OrgTaskPage extends PageBase<Params> {
  /** Without an organisation, the manager's own. What shows stays until everything of the next one is there. */
  private readonly shown = new Answer<Shown, Organisation | undefined>(organisation =>
    this.load(organisation),
  );

  override componentDidMount() {
    this.shown.refresh();
  }

  private async load(organisation?: Organisation): Promise<Shown> {
    const { org_path = null, org_id = null } = organisation ?? {};
    const body = { org_path, org_id, activity_rule_id: this.getParam('id') };
    const { org_list: organisations = [], ...own } = await orgList(body);
    const path = pathTo(organisation?.org_name ? organisation : own, this.shown.value?.path);
    if (organisations.length > 0) return { path, totals: own, organisations };
    const { receiver_list: receivers = [], ...totals } = await receiverList(body);
    return { path, totals, organisations, receivers };
  }

  private readonly descend = (organisation: Organisation) => {
    this.clickTrace(salesClickIds.ViewOrgTask.org);
    this.shown.change(organisation);
  };

  private readonly openActivity = (
    page: 'ViewFoxHunt' | 'ViewFoxHuntBonus' | 'ViewFoxHuntRule',
    record: object = {},
  ) => {
    const id = this.getParam('id');
    nativeBridge.jumpToModule('V-IRE', page, { activity_rule_id: id, ...record });
  };

  private readonly renderShown = ({ path, totals, organisations, receivers }: Shown) => {
    return (
      <PageScroll contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <TaskTotals totals={totals} />
          <Separate />
          <OrgBreadcrumb path={path} onPress={this.shown.change} />
        </View>
        {organisations.map(organisation => (
          <TouchableOpacity
            key={organisation.org_id}
            accessibilityRole="button"
            style={styles.organisation}
            onPress={() => this.descend(organisation)}
          >
            <Text style={styles.name}>{organisation.org_name}</Text>
            <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_small" size={12} />
          </TouchableOpacity>
        ))}
        {receivers?.map((receiver, index) => (
          <ReceiverCard
            key={receiver.position_id ?? index}
            receiver={receiver}
            onPress={() =>
              this.openActivity('ViewFoxHunt', { mock_position_id: receiver.position_id, ...receiver })
            }
            onPressReward={() =>
              this.openActivity('ViewFoxHuntBonus', { mock_position_id: receiver.position_id })
            }
          />
        ))}
        {receivers?.length === 0 && <Text style={styles.none}>列表数据为空</Text>}
      </PageScroll>
    );
  };

  override render() {
    return (
      <SalesPage
        white
        title={this.getParam('title')}
        right="任务规则"
        onPressRight={() => this.openActivity('ViewFoxHuntRule')}
      >
        <AnswerView answer={this.shown}>{this.renderShown}</AnswerView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingBottom: 16 },
  head: { backgroundColor: colors.white },
  organisation: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  name: { flexShrink: 1, fontSize: 15, color: colors.ink },
  none: { paddingVertical: 60, fontSize: 14, textAlign: 'center', color: colors.grey },
});
