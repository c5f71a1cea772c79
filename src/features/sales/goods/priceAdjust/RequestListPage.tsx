import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ChoiceOption } from '#/features/sales/blocks/choice/ChoiceCard';
import { isEmpty, shortened } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { ChosenDays } from './choosers/DaysPage';
import type { ChosenOrganisation } from './choosers/OrganisationPage';
import { ALL_STATES } from './choosers/StatePage';
import { priceAdjustOperations } from './operations';
import { RequestRow } from './RequestRow';
import type { PriceRequest } from './records';
import { rulesOf } from './rules';
import { RulesButton } from './shared/RulesButton';

const { getAdjustListV2 } = callsOf(priceAdjustOperations);

const loadRules = () => rulesOf('adjustPrice_check');
/** Longer names of organisations and states are cut. */
const MAX_LABEL = 4;

interface Params {
  company_id?: Id;
  showTopMenu?: boolean;
  title?: string;
}

interface State {
  team: ChosenOrganisation;
  days?: ChosenDays;
  /** Undefined until one was chosen. */
  progress?: ChoiceOption<number>;
}

interface Filter {
  status?: number;
  org_id?: Id;
  position_id?: Id;
  start_date?: string;
  end_date?: string;
}

/** Only what narrows the list down. */
function filterOf({ team, days, progress }: State): Filter {
  return {
    ...(progress && progress.value !== ALL_STATES && { status: progress.value }),
    ...(team.org_id !== -1 && { org_id: team.org_id }),
    ...(team.position_id !== -1 && { position_id: team.position_id }),
    ...(days && { start_date: days.start, end_date: days.end }),
  };
}

/** Requests for other prices: those that managers have to decide about, or the salesperson's own. */
export default class RequestListPage extends PageBase<Params, State> {
  private readonly user = sessionInfo.app;

  override state: State = {
    team: { org_id: this.user.org_id ?? -1, position_id: -1, selectName: String(this.user.org_name ?? '') },
  };

  private readonly merchant = this.getParam('company_id');
  private readonly list = new PagedList<PriceRequest, Filter>({
    pageSize: 20,
    end: 'empty page',
    idOf: ({ id }) => id,
    load: ({ pageSize: limit, offset }, filter) => {
      const ofMerchant = !this.user.isManager && !isEmpty(this.merchant) && { company_id: this.merchant };
      return getAdjustListV2({ limit, offset, ...ofMerchant, ...filter });
    },
  });

  override componentDidMount() {
    this.list.show(filterOf(this.state));
  }

  private filter(change: Partial<State>) {
    const state = { ...this.state, ...change };
    this.setState(state);
    this.list.show(filterOf(state));
  }

  private readonly chooseTeam = async () => {
    const team = await this.askPage('ViewSelectOrgSales');
    if (team) this.filter({ team });
  };

  private readonly chooseDays = async () => {
    const { days } = this.state;
    const chosen = await this.askPage('ViewDateChose', {
      isSelected: Boolean(days),
      defaultStartDate: days?.start,
      defaultEndDate: days?.end,
    });
    if (chosen !== undefined) this.filter({ days: chosen ?? undefined });
  };

  private readonly chooseState = async () => {
    const progress = await this.askPage('ViewStateChose');
    if (progress) this.filter({ progress });
  };

  private renderFilter() {
    const { team, days, progress } = this.state;
    const menus = [
      { label: shortened(team.selectName, MAX_LABEL), isChosen: true, choose: this.chooseTeam },
      { label: days?.label ?? '时间', isChosen: Boolean(days), choose: this.chooseDays },
      {
        label: shortened(progress?.label ?? '全部', MAX_LABEL),
        isChosen: Boolean(progress),
        choose: this.chooseState,
      },
    ];
    return (
      <View style={styles.filter}>
        {menus.map(({ label, isChosen, choose }, place) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: a menu is known by its place
            key={place}
            accessibilityRole="button"
            style={styles.menu}
            onPress={choose}
          >
            <Text style={[styles.label, isChosen && styles.chosen]} numberOfLines={1}>
              {label}
            </Text>
            <StaticIcon icon="icon/iOS-arrow/arrow_down_black_small" size={14} />
          </TouchableOpacity>
        ))}
      </View>
    );
  }

  override render() {
    const { showTopMenu, title } = this.params ?? {};
    return (
      <SalesPage
        title={showTopMenu ? title || '调价审核' : '商品调价'}
        right={this.user.isManager ? <RulesButton load={loadRules} /> : undefined}
      >
        {showTopMenu && this.renderFilter()}
        <SalesList
          list={this.list}
          emptyText="暂无数据"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <RequestRow
              request={item}
              onPress={() => this.goPage('ViewPriceAdjustDetail', { id: item.id })}
            />
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  filter: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    height: 44,
    marginBottom: 12,
    backgroundColor: colors.white,
  },
  menu: { flexDirection: 'row', alignItems: 'center', gap: 2, paddingHorizontal: 8 },
  label: { fontSize: 12, color: colors.ink },
  chosen: { color: colors.blue },
});
