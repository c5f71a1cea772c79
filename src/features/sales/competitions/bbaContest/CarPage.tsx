import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { listOf, same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { getImageUrl } from '#/ui/sales/StaticIcon';
import { CarCell, CarItem } from './CarItem';
import { BBAHeader, BBAPage, DARK_GOLD, GOLD, Tip } from './look';
import { bbaContestOperations } from './operations';
import type { CarCellInfo, CarQuotaInfo } from './records';
import { GrowDimension, MonthTab } from './tabs';

const { getBBASearchButton, getMedalSill, getProcessQuotaInfo } = callsOf(bbaContestOperations);

interface Params {
  /** The `key` of the month that shows first. */
  scene_id: Id;
}

interface State {
  scene_id?: Id;
  tab: number;
}

const tabs = [{ name: '我的CAR值' }, { name: '勋章门槛' }];

/** How the user's CAR value of a month comes about, and what its medals take. */
export default class CarPage extends PageBase<Params, State> {
  override state: State = { scene_id: this.params?.scene_id, tab: 0 };

  private readonly months = new Answer(() => getBBASearchButton({}).then(listOf));

  override componentDidMount() {
    if (!this.checkParams(['scene_id'])) return;
    this.keepFresh(this.months);
    this.months.refresh();
  }

  override render() {
    const { scene_id, tab } = this.state;
    const { value: months = [] } = this.months;
    return (
      <BBAPage title="我的CAR值">
        <PageScroll contentContainerStyle={styles.content}>
          <BBAHeader>
            <MonthTab
              tabs={months}
              selected={Math.max(
                0,
                months.findIndex(({ key }) => same(key, scene_id)),
              )}
              onPress={index => this.setState({ scene_id: months[index].key })}
            />
          </BBAHeader>
          <View style={styles.tabs}>
            <GrowDimension tabs={tabs} selected={tab} onPress={index => this.setState({ tab: index })} />
          </View>
          {tab === 0 ? (
            <AnswerView key="car" load={getProcessQuotaInfo} choice={{ scene_id }}>
              {info => <Car info={info} />}
            </AnswerView>
          ) : (
            <AnswerView key="medals" load={getMedalSill} choice={{ scene_id }}>
              {({ medal_sill }) => <MedalSill info={medal_sill} />}
            </AnswerView>
          )}
        </PageScroll>
      </BBAPage>
    );
  }
}

const Car = ({ info: { explain, car, table_info: groups = [] } }: { info: CarQuotaInfo }) => (
  <>
    <Tip value={explain} />
    {groups.length > 0 && (
      <>
        <View style={styles.total}>
          <Text style={styles.sum}>{car?.value ?? '-'}</Text>
          <Text style={styles.text}>{car?.name ?? '-'}</Text>
        </View>
        <ImageBackground
          source={{ uri: getImageUrl('icon/bba_my_des') }}
          resizeMode="stretch"
          style={styles.formula}
        >
          <Text style={styles.text}>{car?.formula ?? '-'}</Text>
        </ImageBackground>
      </>
    )}
    {groups.map((group, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place
      <CarItem key={place} group={group} />
    ))}
  </>
);

const PER_ROW = 3;

const MedalSill = ({ info = [] }: { info?: CarCellInfo[] }) => (
  <View style={styles.medals}>
    {info.map((cell, place) => {
      const isLast = place % PER_ROW === PER_ROW - 1 || place === info.length - 1;
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
        <View key={place} style={[styles.medal, isLast && styles.last]}>
          <CarCell item={cell} />
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  tabs: { marginTop: 12 },
  total: {
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 16,
    marginHorizontal: 24,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: DARK_GOLD,
  },
  sum: { fontSize: 24, fontWeight: 'bold', color: GOLD },
  text: { fontSize: 12, textAlign: 'center', color: GOLD },
  formula: { marginHorizontal: 24, padding: 8 },
  medals: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 16, marginHorizontal: 24 },
  medal: {
    width: `${100 / PER_ROW}%`,
    marginBottom: 16,
    borderWidth: 1,
    borderRightWidth: 0,
    borderColor: '#6D5B3F',
  },
  last: { borderRightWidth: 1 },
});
