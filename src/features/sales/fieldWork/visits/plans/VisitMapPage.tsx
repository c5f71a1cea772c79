import { reaction } from 'mobx';
import { createRef } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { coordinateOf } from '#/features/sales/blocks/merchantMap/coordinate';
import { MapFailure } from '#/features/sales/blocks/merchantMap/MapFailure';
import { isEmpty, listOf } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { MapView } from '#/platform/ui/MapView';
import type { MapHandle, MapMarker } from '#/platform/ui/mapContract';
import { Answer } from '#/shell/common/Answer';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { checkGPS, currentPosition } from '#/shell/sales/position';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { SalesPage } from '#/shell/sales/SalesPage';
import { dayText } from '#/ui/common/calendar/dates';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { visitOperations } from '../operations';
import type { VisitPosition } from '../records';
import { pageOfVisit } from '../shared/accompanied';
import { VisitRecordItem } from '../shared/cards/VisitRecordItem';
import { loadVisit } from '../shared/loadVisit';
import { DateRangePopup } from '../shared/periods/DateRangePopup';
import type { VisitRecord } from '../shared/records';
import { NumberedPin } from './NumberedPin';
import { showingAll } from './planMap';

const { getVisitMap } = callsOf(visitOperations);

/** Where the map begins. */
const BEIJING = { latitude: 39.913828, longitude: 116.403694 };
/** The heights through which a pressed pin bounces. */
const bounces = [-10, 0, 5, 0, 2, 0];

interface Params {
  saleId?: Id;
  positionId?: Id;
  saleName?: string;
}

interface State {
  bouncing?: Id;
  isAskingDay: boolean;
}

/** Where one salesperson made the visits of a day, and how far from the merchants. */
export default class VisitMapPage extends PageBase<Params, State> {
  override state: State = { isAskingDay: false };

  private readonly map = createRef<MapHandle>();
  private readonly height = new Animated.Value(0);
  private readonly visits = new Answer(async (day: string) => {
    const { saleId: mock_bd_id, positionId: mock_position_id } = this.params ?? {};
    if (isEmpty(mock_bd_id) || isEmpty(mock_position_id)) return [];
    return listOf(await getVisitMap({ start_date: day, end_date: day, mock_bd_id, mock_position_id }));
  });
  /** The pressed one. */
  private readonly visit = new Answer(async (id: Id | undefined) =>
    isEmpty(id) ? undefined : (await loadVisit(id)).visitDetail,
  );

  override componentDidMount() {
    this.untilUnmount(updateMockBdIdIfNeeded(this.params?.saleId, this.params?.positionId));
    this.whenShown(() => nativeBridge.supportPan(false));
    this.keepFresh(this.visits, this.visit);
    // Once for each day: later loads leave the map where the manager has taken it.
    this.untilUnmount(reaction(() => this.visits.isKnown, this.showAll));
    this.show(dayText());
  }

  private show(day: string) {
    // Only tells managers whose phone doesn't know where it is.
    currentPosition().catch(checkGPS);
    this.visit.show(undefined);
    this.visits.show(day);
  }

  private readonly showAll = () => {
    const stops = showingAll(this.markers);
    if (stops) this.map.current?.moveTo(stops.center, { zoom: stops.zoom });
  };

  private readonly press = ({ visit_id }: VisitPosition) => {
    if (isEmpty(visit_id)) return;
    this.bounce(visit_id);
    if (this.visit.choice !== visit_id || this.visit.hasFailed) this.visit.change(visit_id);
  };

  private bounce(visitId: Id) {
    if (this.state.bouncing !== undefined) return;
    this.setState({ bouncing: visitId });
    const steps = bounces.map(toValue =>
      Animated.timing(this.height, { toValue, duration: 200, useNativeDriver: true }),
    );
    Animated.sequence(steps).start(() => this.setState({ bouncing: undefined }));
  }

  /** The first visit lies on top, each visit above its merchant. */
  private get markers() {
    const { bouncing } = this.state;
    return (this.visits.value ?? [])
      .flatMap((visit, index): MapMarker[] => {
        const number = index + 1;
        const isBouncing = bouncing !== undefined && visit.visit_id === bouncing;
        const here = coordinateOf(visit.visit_gis_location);
        const merchant = coordinateOf(visit.company_gis_location);
        const red = here && {
          ...here,
          key: `visit ${number}`,
          title: `拜访${number}`,
          view: <NumberedPin color="red" number={number} offset={isBouncing ? this.height : undefined} />,
          onPress: () => this.press(visit),
        };
        const gray = merchant && {
          ...merchant,
          key: `merchant ${number}`,
          title: `商户${number}`,
          view: <NumberedPin color="gray" number={number} />,
        };
        return [red ?? [], gray ?? []].flat();
      })
      .reverse();
  }

  private get way() {
    const points = (this.visits.value ?? []).flatMap(
      ({ visit_gis_location }) => coordinateOf(visit_gis_location) ?? [],
    );
    return points.length > 1 ? [{ key: 'way', points, width: 2, color: colors.red }] : [];
  }

  private open(visit: VisitRecord) {
    this.goPage(pageOfVisit(visit), { visitId: visit.id, companyId: visit.comp_id });
  }

  override render() {
    const { isAskingDay } = this.state;
    const { value: shown } = this.visit;
    return (
      <SalesPage
        title={this.getParam('saleName')}
        white
        right="选择日期"
        onPressRight={() => this.setState({ isAskingDay: true })}
      >
        <View style={styles.fill}>
          <MapView
            ref={this.map}
            center={BEIJING}
            zoom={14}
            markers={this.markers}
            shapes={this.way}
            onPressEmpty={() => this.visit.show(undefined)}
          />
          <MapFailure answers={[this.visits, this.visit]} />
          <TouchableOpacity style={styles.list} onPress={() => this.goBack()}>
            <StaticIcon icon="icon/icon_list" size={22} />
            <Text style={styles.listText}>查看列表</Text>
          </TouchableOpacity>
          {shown && (
            <View style={styles.card}>
              <VisitRecordItem showPic showVisitContent info={shown} onPress={() => this.open(shown)} />
            </View>
          )}
        </View>
        <DateRangePopup
          single
          visible={isAskingDay}
          onClose={() => this.setState({ isAskingDay: false })}
          onConfirm={([day]) => {
            if (day) this.show(day);
          }}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: {
    position: 'absolute',
    top: 16,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: colors.white,
  },
  listText: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  card: {
    position: 'absolute',
    right: 10,
    bottom: 40,
    left: 10,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: colors.white,
  },
});
