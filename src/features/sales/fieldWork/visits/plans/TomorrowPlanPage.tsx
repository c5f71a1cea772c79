import { createRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FILTER_TYPES, MerchantFilterModal } from '#/features/sales/blocks/merchantFilter/MerchantFilterBar';
import type { MenuKey } from '#/features/sales/blocks/merchantFilter/menus';
import { CountMark } from '#/features/sales/blocks/merchantMap/CountMark';
import { coordinateOf, cornerText } from '#/features/sales/blocks/merchantMap/coordinate';
import { LocateButton } from '#/features/sales/blocks/merchantMap/LocateButton';
import { MerchantMap, type MerchantMapHandle } from '#/features/sales/blocks/merchantMap/MerchantMap';
import { PillButton } from '#/features/sales/blocks/merchantMap/PillButton';
import { RoundButton } from '#/features/sales/blocks/merchantMap/RoundButton';
import { merchantPool, Pool } from '#/features/sales/blocks/merchantPool';
import type { Id } from '#/platform/navigation';
import type { MapMarker, MapRegion } from '#/platform/ui/mapContract';
import { Answer } from '#/shell/common/Answer';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { visitOperations } from '../operations';
import type { PlanArea } from '../records';
import type { StoreListRecord } from '../shared/merchantCard/records';
import { StoreCardPanel } from '../shared/merchantCard/StoreCardPanel';
import { MapBar } from './MapBar';
import type { OwnMerchants } from './OwnMerchants';
import { aboutMerchant, mapLimits, pressedOf } from './planMap';
import { planMark } from './planMark';
import { SearchablePage } from './SearchablePage';

const { getVisitPlanMap, addVisitPlan, dropVisitPlan } = callsOf(visitOperations);
const clicks = salesClickIds.ViewTomorrowVisit;

/** Farther away there would be too many merchants. */
const DATA_ZOOM = 15;
/** So long the service takes until its lists know of a change. */
const CHANGE_MS = 1000;

const [IN_PLAN, NOT_IN_PLAN] = [1, 2];

const { base_filter, task_filter, common_use_filter } = FILTER_TYPES;
const menus = [base_filter, task_filter, common_use_filter];
const menuClicks: Partial<Record<MenuKey, number>> = {
  base_filter: clicks.basicFilt,
  task_filter: clicks.taskFilt,
  common_use_filter: clicks.advanceFilt,
};

const planOf = ({ company_info }: StoreListRecord) => Number(company_info?.is_visit_plan) || 0;

interface State {
  /** The id of the merchant whose card shows. */
  pressedId?: Id;
  showsPublic: boolean;
  openMenu?: MenuKey;
}

/** A map on which a salesperson chooses whom to visit tomorrow. */
export default class TomorrowPlanPage extends PageBase<object, State> {
  override state: State = { showsPublic: false };

  private readonly own = merchantPool(Pool.private);
  private readonly map = createRef<MerchantMapHandle>();
  private region?: MapRegion;
  private pause?: ReturnType<typeof setTimeout>;
  /** Merchants whose change the service's lists don't know of yet. */
  private readonly changed = new Set<Id | undefined>();
  private readonly found = new Answer((area: PlanArea) => getVisitPlanMap(area));

  override componentDidMount() {
    nativeBridge.supportPan(false);
    this.keepFresh(this.found, this.own.list);
    this.untilUnmount(() => clearTimeout(this.pause));
  }

  /** The menus come with the first page of the list. */
  private readonly loadMenus = () => {
    if (!this.own.filter.filterMenu) this.own.open();
  };

  private readonly load = () => {
    const { region } = this;
    // Without a map the page has closed meanwhile.
    if (!region || !this.map.current) return;
    if (region.zoom < DATA_ZOOM) {
      nativeBridge.showToast('范围太大啦');
      return;
    }
    this.setState({ pressedId: undefined });
    const { block_ids, filter } = this.own.filter.params;
    this.found.show({
      level: region.zoom,
      show_public: this.state.showsPublic ? 1 : 0,
      left_top_point: cornerText(region.leftTop),
      right_buttom_point: cornerText(region.rightBottom),
      block_ids: { block_ids, filter },
    });
  };

  private get groups() {
    return this.found.value?.aggregation_list ?? [];
  }

  private get merchants() {
    return this.groups.length > 0 ? [] : (this.found.value?.company_list ?? []);
  }

  private get pressed() {
    return pressedOf(this.merchants, this.state.pressedId);
  }

  private readonly showRegion = (region: MapRegion) => {
    this.region = region;
    this.load();
  };

  private readonly press = (merchant: StoreListRecord) => {
    this.clickTrace(clicks.location, aboutMerchant(merchant));
    this.setState({ pressedId: merchant.company_info?.company_id });
  };

  private get merchantMarks() {
    const { merchants, pressed } = this;
    return merchants.flatMap((merchant, index): MapMarker[] => {
      const { company_info } = merchant;
      const place = coordinateOf(company_info?.location);
      const isPlanned = (planOf(merchant) || IN_PLAN) === IN_PLAN;
      const mark = planMark(Number(company_info?.visit_plan_status) || 1, isPlanned, merchant === pressed);
      if (!place || !mark) return [];
      const title = company_info?.name ?? '';
      return [{ ...place, ...mark, key: index, title, onPress: () => this.press(merchant) }];
    });
  }

  private get groupMarks() {
    return this.groups.flatMap(({ num, point_lat, point_long }, index): MapMarker[] => {
      const place = coordinateOf({ lat: point_lat, lon: point_long });
      if (!place) return [];
      const comeCloser = () => {
        const zoom = (this.region?.zoom ?? DATA_ZOOM) + 1;
        this.map.current?.moveTo(place, { zoom, milliseconds: 500 });
      };
      return [
        {
          ...place,
          key: `group ${index}`,
          title: `${num}家`,
          view: <CountMark count={num} size={64} />,
          isCentered: true,
          onPress: comeCloser,
        },
      ];
    });
  }

  private readonly togglePublic = () => {
    const showsPublic = !this.state.showsPublic;
    nativeBridge.showToast(showsPublic ? '显示公海商户' : '隐藏公海商户');
    this.setState({ showsPublic }, this.load);
    this.clickTrace(clicks.public, {}, true);
  };

  private readonly change = submitOnce(async (merchant: StoreListRecord) => {
    const { company_id } = merchant.company_info ?? {};
    if (this.changed.has(company_id)) return;
    const isPlanned = planOf(merchant) === IN_PLAN;
    this.clickTrace(isPlanned ? clicks.removeVisit : clicks.joinVisit, {}, true);
    await (isPlanned ? dropVisitPlan : addVisitPlan)({ company_id });
    this.changed.add(company_id);
    clearTimeout(this.pause);
    this.pause = setTimeout(this.showChanges, CHANGE_MS);
  });

  /** The salesperson may have gone on to the next merchant: that card stays. */
  private readonly showChanges = () => {
    if (this.changed.has(this.state.pressedId)) this.setState({ pressedId: undefined });
    this.changed.clear();
    this.found.reload();
  };

  private readonly openPlan = () => {
    this.clickTrace(clicks.planVisit);
    this.goPage('ViewTomorrowPlanList', { visit_plan_type: 2 });
  };

  /** What is narrowed down there holds for the map as well. */
  private readonly openOwn = async () => {
    await this.askPage('ViewPrivateSeaList', { own: this.own });
    this.load();
  };

  private readonly openMenu = (key: MenuKey) => {
    const id = menuClicks[key];
    if (id) this.clickTrace(id);
    this.setState(({ openMenu }) => ({ openMenu: openMenu === key ? undefined : key }));
  };

  private readonly chooseFilter: OwnMerchants['choose'] = (...choice) => {
    const loaded = this.own.choose(...choice);
    this.load();
    return loaded;
  };

  override render() {
    const { openMenu } = this.state;
    const { pressed } = this;
    const { privateSeaNum = '-', total = '-' } = this.found.value ?? {};
    return (
      <SearchablePage
        title="明日拜访"
        onSearch={() => {
          this.clickTrace(clicks.search);
          this.goPage('SearchAll');
        }}
        onFilter={() => {
          this.openMenu('base_filter');
          this.clickTrace(clicks.topRightFilt);
        }}
      >
        <MerchantMap
          ref={this.map}
          {...mapLimits}
          answers={[this.found]}
          markers={[...this.groupMarks, ...this.merchantMarks]}
          onLocated={this.loadMenus}
          onRegionChange={this.showRegion}
          onPressEmpty={() => this.setState({ pressedId: undefined })}
          buttons={this.renderButtons}
          cards={
            pressed ? (
              <StoreCardPanel data={pressed} />
            ) : (
              <MapBar title={`私海商户: ${privateSeaNum} / 筛选结果:${total}`} onPress={this.openOwn} />
            )
          }
        />
        <MerchantFilterModal
          source={{ filter: this.own.filter, choose: this.chooseFilter, noteReset: this.own.noteReset }}
          menus={menus}
          open={openMenu}
          onPress={this.openMenu}
          onClose={() => this.setState({ openMenu: undefined })}
        />
      </SearchablePage>
    );
  }

  private renderPlanButton() {
    const { pressed } = this;
    const plan = pressed && planOf(pressed);
    if (pressed && plan === IN_PLAN)
      return <PillButton title="移出计划" onPress={() => this.change(pressed)} />;
    if (pressed && plan === NOT_IN_PLAN)
      return <PillButton isPrimary title="加入计划" onPress={() => this.change(pressed)} />;
    const hasPlan = this.merchants.some(merchant => planOf(merchant) === IN_PLAN);
    return hasPlan && <PillButton isPrimary title="计划列表" onPress={this.openPlan} />;
  }

  private readonly renderButtons = ({ isHere }: { isHere: boolean }) => (
    <>
      <View style={styles.round}>
        <RoundButton onPress={this.togglePublic}>
          <Text style={[styles.public, this.state.showsPublic && styles.shown]}>公海</Text>
        </RoundButton>
        <LocateButton isHere={isHere} onPress={() => this.map.current?.locate().catch(reportFault)} />
      </View>
      <View style={styles.fill} />
      {this.renderPlanButton()}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  round: { gap: 16 },
  public: { fontSize: 12, color: colors.ink },
  shown: { color: colors.blue },
});
