import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { coordinateOf, cornerText } from '#/features/sales/blocks/merchantMap/coordinate';
import { LocateButton } from '#/features/sales/blocks/merchantMap/LocateButton';
import { MerchantMap, type MerchantMapHandle } from '#/features/sales/blocks/merchantMap/MerchantMap';
import { PillButton } from '#/features/sales/blocks/merchantMap/PillButton';
import type { Coordinate } from '#/platform/host/contract';
import type { Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import type { MapRegion } from '#/platform/ui/mapContract';
import { Answer } from '#/shell/common/Answer';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { PERSON } from '#/shell/sales/persons';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { AreaMark } from './AreaMark';
import { computeBorder, computeCenter } from './areas';
import { assignTask } from './assignTask';
import { CollectedButton, KindButton, SwitchButton } from './MapButtons';
import { NearbyMerchantStrip } from './NearbyMerchantStrip';
import { distributionOperations } from './operations';
import { ADD, idOf, REMOVE, type ServiceArea, type TaskCompany } from './records';

const { getAreaInfo, getCompanyListByAreaId, getPrepareCompanyList, opPrepareTaskCompany } =
  callsOf(distributionOperations);

/** From here on the map shows merchants, before that areas. */
const MERCHANT_ZOOM = 16;
const START_ZOOM = 13;

const kinds = [
  { title: '全部', types: [] },
  { title: '商户', types: [-PERSON] },
  { title: '个人', types: [PERSON] },
];

interface Place extends Coordinate {
  title: string;
  company: TaskCompany;
}

/** Which merchants the map is about. */
interface Filter {
  company_status: number;
  company_main_type: readonly number[];
}

interface State {
  /** Those whose cards show. */
  pressed: TaskCompany[];
  isClose: boolean;
  kind: (typeof kinds)[number];
  /** 1, or 0 for merchants that are out of use. */
  company_status: 0 | 1;
}

const placeOf = (company: TaskCompany): Place[] => {
  const { location, name = '' } = company.company_info ?? {};
  const place = coordinateOf(location);
  return place ? [{ ...place, title: name, company }] : [];
};

/** A map from which a manager gives tasks for the merchants of an area. */
export default class DistributionPage extends PageBase<object, State> {
  override state: State = {
    pressed: [],
    isClose: false,
    kind: kinds[1],
    company_status: 1,
  };

  private readonly map = createRef<MerchantMapHandle>();
  private region?: MapRegion;
  private areaId?: Id;
  private readonly areas = new Answer((filter: Filter) => getAreaInfo(filter));
  private readonly merchants = new Answer(async ({ region, ...filter }: Filter & { region: MapRegion }) => {
    const { area_data, company_data } = await getCompanyListByAreaId({
      center_point: { lon: region.center.longitude, lat: region.center.latitude },
      left_top_point: cornerText(region.leftTop),
      right_bottom_point: cornerText(region.rightBottom),
      area_id: this.areaId,
      ...filter,
    });
    return { border: area_data?.border, places: (company_data?.company_list ?? []).flatMap(placeOf) };
  });
  private readonly collected = new Answer(async () => (await getPrepareCompanyList()).total ?? 0);

  override componentDidMount() {
    this.keepFresh(this.areas, this.merchants, this.collected);
    this.collected.refresh();
  }

  private get filter(): Filter {
    const { kind, company_status } = this.state;
    return { company_status, company_main_type: kind.types };
  }

  /** What shows stays until the answer when only the map has moved. */
  private loadMerchants(ask: 'show' | 'change') {
    const { region } = this;
    if (region && region.zoom >= MERCHANT_ZOOM) this.merchants[ask]({ ...this.filter, region });
  }

  private readonly showRegion = (region: MapRegion) => {
    this.region = region;
    this.setState({ pressed: [], isClose: region.zoom >= MERCHANT_ZOOM });
    if (!this.areas.isKnown) this.areas.show(this.filter);
    this.loadMerchants('change');
  };

  private choose(change: Pick<State, 'kind'> | Pick<State, 'company_status'>) {
    this.setState(change as State, () => {
      this.areas.show(this.filter);
      this.loadMerchants('show');
    });
  }

  private readonly openArea = ({ area_id }: ServiceArea, center: Coordinate) => {
    this.areaId = area_id;
    this.map.current?.moveTo(center, { zoom: MERCHANT_ZOOM, milliseconds: 500 });
  };

  private readonly collect = submitOnce(async (op_type: number) => {
    const { pressed } = this.state;
    await opPrepareTaskCompany({ op_type, company_ids: this.pressedIds });
    await nativeBridge.showToast(op_type === ADD ? '加入成功' : '移除成功', 'success');
    // The manager may have gone on to other merchants.
    if (this.state.pressed === pressed) this.setState({ pressed: [] });
    this.reload();
  });

  private get pressedIds() {
    return this.state.pressed.map(idOf).join();
  }

  private reload() {
    this.collected.reload();
    this.loadMerchants('change');
  }

  private readonly finish = () => {
    this.setState({ pressed: [] });
    this.reload();
  };

  private readonly openCollected = async () => {
    await this.askPage('ViewMultiSelMerchantList');
    this.finish();
  };

  private get areaMarks() {
    const { value: areas = [] } = this.areas;
    return areas.flatMap(area => {
      const center = computeCenter(area.border);
      if (!center) return [];
      const { area_id = '', name = '', company_count } = area;
      return {
        ...center,
        key: `area ${area_id}`,
        title: name,
        view: <AreaMark title={name} num={company_count} />,
        isCentered: true,
        onPress: () => this.openArea(area, center),
      };
    });
  }

  private get outline() {
    const { border } = this.merchants.value ?? {};
    if (!border) return [];
    const look = { width: 1, color: colors.blue, fill: 'rgba(48, 114, 246, 0.15)' };
    return [{ key: 'border', points: computeBorder(border), ...look }];
  }

  override render() {
    const { isClose, pressed } = this.state;
    return (
      <SalesPage safe title="任务分配">
        <MerchantMap
          ref={this.map}
          zoom={START_ZOOM}
          answers={[this.areas, this.merchants]}
          places={isClose ? this.merchants.value?.places : none}
          markers={isClose ? none : this.areaMarks}
          shapes={isClose ? this.outline : none}
          onRegionChange={this.showRegion}
          onPressPlaces={group => this.setState({ pressed: group.map(({ company }) => company) })}
          onPressEmpty={() => this.setState({ pressed: [] })}
          buttons={this.renderButtons}
          cards={pressed.length > 0 && this.renderCards(pressed)}
        />
      </SalesPage>
    );
  }

  private readonly renderButtons = ({ isHere }: { isHere: boolean }) => {
    const { kind, company_status } = this.state;
    return (
      <>
        <KindButton kinds={kinds} chosen={kind} onChoose={chosen => this.choose({ kind: chosen })} />
        <SwitchButton
          title="无效"
          isOn={company_status !== 1}
          onPress={() => this.choose({ company_status: company_status === 1 ? 0 : 1 })}
        />
        <LocateButton isHere={isHere} onPress={() => this.map.current?.locate().catch(reportFault)} />
        <View style={styles.end}>
          <CollectedButton count={this.collected.value} onPress={this.openCollected} />
        </View>
      </>
    );
  };

  private renderCards(pressed: TaskCompany[]) {
    const areCollected = pressed.every(({ company_info }) => isYes(company_info?.is_prepare_task));
    return (
      <>
        <View pointerEvents="box-none" style={styles.pills}>
          <PillButton
            title={areCollected ? '移除多选' : '加入多选'}
            isPrimary={areCollected}
            onPress={() => this.collect(areCollected ? REMOVE : ADD)}
          />
          <PillButton
            title="分配任务"
            isPrimary
            onPress={() =>
              assignTask({
                companyIds: this.pressedIds,
                onAssigned: this.finish,
                page: this.props.navigation,
              })
            }
          />
        </View>
        <NearbyMerchantStrip merchants={pressed} />
      </>
    );
  }
}

const none: never[] = [];

const styles = StyleSheet.create({
  end: { flex: 1, alignItems: 'flex-end' },
  pills: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 15,
    paddingBottom: 12,
  },
});
