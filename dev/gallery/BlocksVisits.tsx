/*
 * Shows the cards used for sales field visits next to each other, each inside a named Sample. The
 * merchant, coupon and figures are set up once when the module loads and reach the cards as fixed
 * props, with presses written to the console. The last sample differs: it holds a list of its own,
 * refreshes it after mounting and draws whatever rows the list then has.
 */
import { useEffect, useState } from 'react';
import { accompanyRecords } from '#/features/sales/fieldWork/visits/records/accompanyRecords';
import { VisitRecordItem } from '#/features/sales/fieldWork/visits/shared/cards/VisitRecordItem';
import { StoreDataCard } from '#/features/sales/fieldWork/visits/shared/merchantCard/StoreDataCard';
import { TaskCouponCard } from '#/features/sales/fieldWork/visits/shared/tasks/TaskCouponCard';
import { VisitAnalysisItem } from '#/features/sales/fieldWork/visits/statistics/VisitAnalysisItem';
import { CurrentPage } from '#/platform/navigation';
import { useRows } from '#/shell/common/useRows';
import { Text, View } from '#/ui/common/primitives';
import { sampleCompanies } from '#dev/samples/companies';
import { planMerchant } from '../gateway/sales/fieldWork/visits/records';
import { navigationOf } from './PageSample';
import { Sample } from './Sample';

/**
 * The callback is empty, so nothing happens in the gallery when it is called. Both StoreDataCards
 * read this object through the CurrentPage provider.
 */
const page = navigationOf(() => {});
/**
 * Only the first sample company is kept. planMerchant turns it into card info for both
 * StoreDataCards.
 */
const [merchant] = sampleCompanies();
const coupon = { sub_value: 20, full_value: 300, name: '冻品满减券', end_date_day: '2027-01-31' };
const figures = [
  { name: '陪访数', value: 12 },
  { name: '已完成', value: 9 },
];

function AccompanyRecords() {
  // The function is handed over uncalled, so React runs it on the first render and keeps its
  // result. A list made anew on each render would change the effect's dependency and refresh again
  // and again.
  const [list] = useState(accompanyRecords);
  const { rows } = useRows(list);
  // React takes what an effect returns for its cleanup function, so void drops the result of
  // refresh.
  useEffect(() => void list.refresh(), [list]);
  // A missing rest shows as "-", while 0 still shows as 0 because ?? only replaces null and
  // undefined. At most two rows are drawn, however many the list holds.
  return (
    <View>
      <Text>{`陪访数：${list.rest ?? '-'}`}</Text>
      {rows.slice(0, 2).map(visit => (
        <VisitRecordItem key={visit.id} showPic info={visit} />
      ))}
    </View>
  );
}

/** What visits are planned with, and what is told of them. */
export default function BlocksVisits() {
  return (
    <>
      <Sample name="StoreDataCard">
        <CurrentPage.Provider value={page}>
          <StoreDataCard
            info={planMerchant(merchant)}
            rightComponent="待拜访"
            goDetail={id => console.log('merchant', id)}
            onPressQuota={({ name }, index) => console.log(name, index)}
            onPressTag={({ name }) => console.log(name)}
          />
          <StoreDataCard info={planMerchant(merchant)} cards={[]} showLocation={false} />
        </CurrentPage.Provider>
      </Sample>
      <Sample name="TaskCouponCard">
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <TaskCouponCard coupon={coupon} showCop />
          <TaskCouponCard coupon={coupon} status="used" />
        </View>
      </Sample>
      <Sample name="VisitAnalysisItem">
        <VisitAnalysisItem
          wrap={{ marginHorizontal: 0 }}
          icon="icon/mine_visit"
          title="孙海涛"
          tag="城市经理"
          data={figures}
          titleKey="name"
          valueKey="value"
        />
      </Sample>
      <Sample name="accompanyRecords">
        <AccompanyRecords />
      </Sample>
    </>
  );
}
