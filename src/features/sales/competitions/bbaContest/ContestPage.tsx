import { useEffect, useState } from 'react';
import { Animated, ImageBackground, StyleSheet, Text, View } from 'react-native';
import { listOf } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { PageScroll } from '#/shell/common/PageScroll';
import { useAnswer } from '#/shell/common/useAnswer';
import { CRM_MOBILE } from '#/shell/sales/environment';
import { callsOf } from '#/shell/sales/feature';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { ActivityIndicator, TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { getImageUrl, StaticIcon } from '#/ui/sales/StaticIcon';
import { BBAHeader, BBAPage, GOLD, Tip } from './look';
import { MyRank } from './MyRank';
import { offerPollen } from './offerPollen';
import { bbaContestOperations } from './operations';
import { RankStage } from './RankStage';
import { RankTable } from './RankTable';
import type { BBAMonth } from './records';
import { GrowDimension, MonthTab } from './tabs';

const { getBBAList, getBBASearchButton, getColumn, getMedalList, processQuotaIsShow } =
  callsOf(bbaContestOperations);

/** The place of the column that counts medals; it has no months. */
const MEDALS = 2;

/** How far the way to the pollen tables is moved out of the page. */
const HIDDEN = 110;
const ASIDE = 78;

/** Who has grown most in a month of the contest, or won most medals. */
export default function ContestPage() {
  const { goPage } = usePageMoves();
  const [columnIndex, setColumnIndex] = useState(0);
  /** The latest month, until one is chosen. */
  const [chosenMonth, setChosenMonth] = useState<number>();
  const [shift] = useState(() => new Animated.Value(HIDDEN));
  const slide = (toValue: number) => Animated.timing(shift, { toValue, useNativeDriver: true }).start();

  const columns = useAnswer(() => getColumn().then(listOf), undefined, true);
  const hasMedals = columnIndex === MEDALS;
  const type = hasMedals ? undefined : columns.value?.[columnIndex]?.type;
  const months = useAnswer(
    (asked: Id | undefined) =>
      asked === undefined ? undefined : getBBASearchButton({ type: asked }).then(listOf),
    type,
  );
  // Those of another column count no longer.
  const monthList = months.choice === type ? months.value : undefined;
  const monthIndex = chosenMonth ?? (monthList?.length ?? 0) - 1;
  const month = monthList?.[monthIndex];
  const ranking = useAnswer(
    (asked: BBAMonth | 'medals' | undefined) => {
      if (asked === 'medals') return getMedalList();
      return asked && getBBAList({ key: asked.key, type: asked.type });
    },
    hasMedals ? 'medals' : month,
  );
  const canSeeCar = useAnswer(() => processQuotaIsShow()).value?.process_quota_is_show;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each time the page opens, once
  useEffect(() => {
    offerPollen().then(isWanted => {
      slide(0);
      if (isWanted) goPage('ViewBBAPollen');
    });
  }, []);

  const answers = [columns, months, ranking];
  const failed = answers.find(({ hasFailed, isKnown }) => hasFailed && !isKnown);
  const isWaiting = answers.some(({ isLoading, isKnown }) => isLoading && !isKnown);
  const openRules = () => goPage('RNWebView', { title: '活动规则', webUrl: `${CRM_MOBILE}/knowledges/1590` });
  const { value: shown } = ranking;
  return (
    <BBAPage title="BBA争霸赛">
      <PageScroll onScrollBeginDrag={() => slide(ASIDE)} onScrollEndDrag={() => slide(0)}>
        <BBAHeader>
          <TouchableOpacity accessibilityRole="button" hitSlop={14} style={styles.rules} onPress={openRules}>
            <ImageBackground source={{ uri: getImageUrl('icon/bba_rule') }} style={styles.rulesPicture}>
              <Text style={styles.rulesText}>活动规则</Text>
            </ImageBackground>
          </TouchableOpacity>
          <GrowDimension
            tabs={columns.value ?? []}
            selected={columnIndex}
            onPress={index => {
              setColumnIndex(index);
              setChosenMonth(undefined);
            }}
          />
        </BBAHeader>
        <View style={styles.area}>
          {monthList && (
            <View style={styles.months}>
              <MonthTab tabs={monthList} selected={monthIndex} onPress={setChosenMonth} />
            </View>
          )}
          {(monthList?.length === 0 || columns.value?.length === 0) && (
            <Text style={styles.empty}>暂无数据，请稍后查看</Text>
          )}
          {failed && <LoadFailure height={200} onRetry={failed.refresh} />}
          {isWaiting && <ActivityIndicator color={GOLD} style={styles.waiting} />}
          {shown && (
            <>
              <Tip value={shown.explain} />
              <RankStage top3={shown.top3} />
              <RankTable {...shown} />
            </>
          )}
          <Animated.View style={[styles.pollen, { transform: [{ translateX: shift }] }]}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="110花粉"
              onPress={() => goPage('ViewBBAPollen')}
            >
              <StaticIcon icon="empty/bba_pollen" style={styles.pollenPicture} />
            </TouchableOpacity>
          </Animated.View>
        </View>
      </PageScroll>
      <MyRank
        entry={shown?.self_info}
        onPress={
          canSeeCar && columnIndex === 0 && month
            ? () => goPage('ViewMyBBA', { scene_id: month.key })
            : undefined
        }
      />
    </BBAPage>
  );
}

const styles = StyleSheet.create({
  rules: { alignSelf: 'flex-end', marginRight: 24 },
  rulesPicture: { width: 52, height: 16, alignItems: 'center', justifyContent: 'center' },
  rulesText: { fontSize: 10, color: colors.black },
  empty: { height: 200, fontSize: 14, lineHeight: 200, textAlign: 'center', color: GOLD },
  waiting: { height: 200 },
  area: { paddingTop: 12, overflow: 'hidden' },
  /** Clear of the way to the pollen tables. */
  months: { marginRight: 110 },
  pollen: { position: 'absolute', top: 10, right: 8 },
  pollenPicture: { width: 102, height: 52 },
});
