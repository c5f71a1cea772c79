import { HistoryItem, TimeLineHeader } from '#/features/sales/goods/goodsRecommend/RecommendHistory';
import { Service, ServiceHeader } from '#/features/sales/merchants/merchantDetail/cards/Service';
import { ExtTip } from '#/features/sales/merchants/merchantDetail/oldPage/ExtTip';
import { StoreDetailTaskItem } from '#/features/sales/merchants/merchantDetail/oldPage/StoreDetailTaskItem';
import { SetMeal, StageActItem } from '#/features/sales/merchants/merchantDetail/shared/OfferCards';
import { View } from '#/ui/common/primitives';
import { goods } from '#dev/samples/goods';
import { Sample } from './Sample';

const services = [
  { time: '11:27', person: '赵敏', role: '销售', way: '到店', purpose: '拜访了' },
  { time: '09:10', person: '王建国', role: '司机', way: '到店', purpose: '送货' },
];

/** What is told of a merchant: how he is served, what is to be done, and what he was offered. */
export default function BlocksMerchant() {
  return (
    <>
      <Sample name="ServiceHeader, Service">
        <ServiceHeader title="服务记录" subTitle1="计划" subTitle2="完成" />
        <Service date="11-28" services={services} />
      </Sample>
      <Sample name="ExtTip">
        <View style={{ height: 48 }}>
          <ExtTip info={{ comp_status: -3 }} onClick={() => console.log('status')} />
        </View>
      </Sample>
      <Sample name="StoreDetailTaskItem">
        <StoreDetailTaskItem
          info={{
            name: '商品预警',
            state: '待处理',
            stateDes: '连续三天未下单',
            time: '12-24',
            applyName: '孙海涛',
          }}
          onPress={() => console.log('task')}
        />
        <StoreDetailTaskItem info={{}} />
      </Sample>
      <Sample name="StageActItem, SetMeal">
        <StageActItem typeName="阶" title="阶梯满减" content="满1000减80，满2000减200" />
        <SetMeal price={128.5} originPrice={150} />
      </Sample>
      <Sample name="TimeLineHeader, HistoryItem">
        <View style={{ marginHorizontal: -12 }}>
          <TimeLineHeader name="老张川菜馆" recommendedAt="2026-12-20 12:21" seenAt="2026-12-22 18:45" />
          <HistoryItem
            date="2026-12-20"
            pictures={goods.slice(0, 5).map(({ picture }) => picture)}
            onLook={() => console.log('seen')}
          />
        </View>
      </Sample>
    </>
  );
}
