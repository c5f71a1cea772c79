import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { coordinateOf } from '#/features/sales/blocks/merchantMap/coordinate';
import { LocateButton } from '#/features/sales/blocks/merchantMap/LocateButton';
import { MerchantMap, type MerchantMapHandle } from '#/features/sales/blocks/merchantMap/MerchantMap';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import type { MapMarker } from '#/platform/ui/mapContract';
import { Answer } from '#/shell/common/Answer';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { visitOperations } from '../operations';
import type { StoreListRecord } from '../shared/merchantCard/records';
import { StoreCardPanel } from '../shared/merchantCard/StoreCardPanel';
import { MapBar } from './MapBar';
import { aboutMerchant, mapLimits, pressedOf, showingAll } from './planMap';
import { planMark, visitedMark } from './planMark';

const { getTodayVisitMap } = callsOf(visitOperations);
const clicks = salesClickIds.ViewTodayVisit;

interface Params {
  is_today?: string | number;
  saleId?: Id;
  positionId?: Id;
}

interface State {
  /** The id of the merchant whose card shows. */
  pressedId?: Id;
  /** While tomorrow's map is open, this one is gone: phones draw one map at a time. */
  isCovered: boolean;
}

/** The merchants whom a salesperson visits today, and the way that he has taken. A manager can look at it too. */
export default class TodayPlanPage extends PageBase<Params, State> {
  override state: State = { isCovered: false };

  private readonly map = createRef<MerchantMapHandle>();
  private readonly isToday = isEmpty(this.getParam('is_today')) || Number(this.getParam('is_today')) === 1;
  private readonly plan = new Answer(() =>
    getTodayVisitMap(sessionInfo.app.isManager ? { is_today: this.isToday ? 1 : 2 } : {}),
  );

  override componentDidMount() {
    const { saleId, positionId } = this.params ?? {};
    if (!this.params || !isEmpty(saleId)) this.untilUnmount(updateMockBdIdIfNeeded(saleId, positionId));
    nativeBridge.supportPan(false);
    this.keepFresh(this.plan);
    this.plan.refresh();
  }

  private readonly press = (merchant: StoreListRecord) => {
    this.clickTrace(clicks.location, aboutMerchant(merchant));
    this.setState({ pressedId: merchant === this.pressed ? undefined : merchant.company_info?.company_id });
  };

  private get merchants() {
    return this.plan.value?.company_list ?? [];
  }

  private get pressed() {
    return pressedOf(this.merchants, this.state.pressedId);
  }

  private get markers() {
    const { merchants, pressed } = this;
    return merchants.flatMap((merchant, index): MapMarker[] => {
      const { company_info = {} } = merchant;
      const place = coordinateOf(company_info.location);
      const isPressed = merchant === pressed;
      const mark =
        isYes(company_info.is_visited) && !isPressed
          ? visitedMark(index + 1)
          : planMark(Number(company_info.visit_plan_status), true, isPressed);
      if (!place || !mark) return [];
      const title = company_info.name ?? '';
      return [{ ...place, ...mark, key: index, title, onPress: () => this.press(merchant) }];
    });
  }

  private get way() {
    const points = (this.plan.value?.visited_company_list ?? []).flatMap(
      ({ company_gis_location }) => coordinateOf(company_gis_location) ?? [],
    );
    return this.isToday && points.length > 1 ? [{ key: 'way', points, width: 2, color: colors.red }] : [];
  }

  private readonly openTomorrow = async () => {
    this.setState({ isCovered: true });
    await this.askPage('ViewTomorrowVisit');
    this.setState({ isCovered: false, pressedId: undefined });
  };

  private readonly openList = () => {
    this.clickTrace(clicks.planVisit, {}, true);
    this.goPage('ViewTomorrowPlanList', { visit_plan_type: 1 });
  };

  override render() {
    const { value: plan = {} } = this.plan;
    const { isCovered } = this.state;
    const { pressed } = this;
    const isOwn = !sessionInfo.app.isManager;
    return (
      <SalesPage title={this.isToday ? '今日拜访' : '明日拜访'} white>
        <View style={styles.fill}>
          {!isCovered && (
            <MerchantMap
              ref={this.map}
              {...mapLimits}
              markers={this.markers}
              shapes={this.way}
              answers={[this.plan]}
              first={showingAll(this.markers)}
              onPressEmpty={() => this.setState({ pressedId: undefined })}
              buttons={({ isHere }) =>
                isOwn && (
                  <LocateButton
                    isHere={isHere}
                    onPress={() => this.map.current?.locate().catch(reportFault)}
                  />
                )
              }
              cards={
                pressed ? (
                  <StoreCardPanel data={pressed} onOpen={() => this.clickTrace(clicks.card)} />
                ) : (
                  isOwn &&
                  Boolean(plan.today_plan_visit_total) && (
                    <MapBar title={`计划拜访${plan.today_plan_visit_total}家`} onPress={this.openList} />
                  )
                )
              }
            />
          )}
          {isOwn && (
            <TomorrowBar
              count={this.plan.isKnown ? (plan.tomorrow_plan_visit_total ?? 0) : '-'}
              onPress={this.openTomorrow}
            />
          )}
        </View>
      </SalesPage>
    );
  }
}

const TomorrowBar = ({ count, onPress }: { count: number | string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.tomorrow} onPress={onPress}>
    <StaticIcon icon="icon/new/icon_clock" size={20} />
    <Text style={styles.title}>明日计划</Text>
    <Text style={styles.text}>
      当前商户 <Text style={styles.count}>{count}</Text> 家
    </Text>
    <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_small" size={16} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tomorrow: {
    position: 'absolute',
    top: 16,
    right: 12,
    left: 12,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  title: { flex: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 12, color: colors.darkGrey },
  count: { fontWeight: 'bold', color: colors.blue },
});
