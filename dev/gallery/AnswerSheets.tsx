import { Good, type GoodCardData, type GoodTileData, GoodVertical } from '#/common-components/cards';
import { Grid } from '#/common-components/layout';
import { Text, View } from '#/common-components/primitives';
import { Good as SalesGood } from '#/common-components/sales/Good';
import { Sample } from './Sample';

const carrot = '/gateway/images/goods/carrot.png';

const tag = (name: string, bg_color: string) => ({ name, style: { bg_color, font_color: '#FFFFFF' } });

const carrots: GoodCardData = {
  time: '2024-05-06 08:30',
  status: { label: '审核中', color: '#FF9600' },
  image: carrot,
  title: '胡萝卜（当季）约 5 斤装，新鲜到货，适合凉拌和炖汤',
  mainTag: [tag('自营', '#3072F6'), tag('保价', '#30C790')],
  desc: ['￥2.60/斤x5', ' ￥12.50/袋x3'],
  price: [
    { label: '￥12.50/袋', color: '#FD615B', tags: [tag('现价', '#FD615B')], desc: '已降 1.20 元' },
    { label: '￥13.70/袋', tags: [tag('原价', '#999999')] },
  ],
  tags: ['常购', '销量第一', '次日达', '可退换', '四川产地', '冷链配送', '新品', '限时', '整件更省'].map(
    name => ({
      name,
      style: { bg_color: '#EAF1FE', font_color: '#3072F6' },
    }),
  ),
};

const tiles: GoodTileData[] = [
  { image: carrot, title: '胡萝卜（当季）约 5 斤装', desc: '￥12.50/袋' },
  { image: carrot, imgText: '明日到货', title: '小白菜', behavior: { name: '近 7 天浏览 3 次' } },
];

/** Items that are sold, as they stand in lists and in questionnaires. */
export default function AnswerSheets() {
  return (
    <>
      <Sample name="Good">
        <View style={{ marginHorizontal: -12, gap: 8, backgroundColor: '$page_bg_color' }}>
          <Good
            data={{
              ...carrots,
              couponTags: [{ name: '满100减8' }, { name: '新客立减5元' }],
              behavior: { name: '近 7 天浏览 3 次', style: { font_color: '#FF9600' } },
              business: { name: '同行都在买' },
              right: <Text style={{ color: '$text_color_sub' }}>x3</Text>,
            }}
            btns={[{ label: '查看记录' }, { label: '再次调价' }]}
            onPress={() => console.log('card')}
            onPressBtn={console.log}
          />
          <Good data={{ title: '胡萝卜（当季）', desc: '￥12.50/袋', image: carrot }} />
          <Good data={{ title: '没有图片的商品', desc: '￥12.50/袋' }} alignLeftWithoutImg />
        </View>
      </Sample>
      <Sample name="Good of the sales kit">
        <View style={{ marginHorizontal: -12, gap: 8, backgroundColor: '$page_bg_color' }}>
          <SalesGood
            data={{ ...carrots, right: () => <Text style={{ color: '$text_color_sub' }}>x3</Text> }}
            btns={[{ label: '再次调价' }]}
          />
          <SalesGood
            data={{ ...carrots, time: '', image: 'http://localhost/missing.png' }}
            btns={[{ label: '订单日历' }, { label: '再次调价' }]}
            btnPositon="right"
            showType={{ hidePriceTag: true }}
          />
        </View>
      </Sample>
      <Sample name="GoodVertical">
        <Grid data={tiles} columns={3} renderItem={tile => <GoodVertical data={tile} />} />
      </Sample>
    </>
  );
}
