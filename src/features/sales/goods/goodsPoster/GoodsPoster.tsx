import { StyleSheet, Text, View } from 'react-native';
import type { GoodsSsu, OfferedGoods } from '#/features/sales/blocks/goods/records';
import { Stars } from '#/features/sales/blocks/Stars';
import { imageURL, imgUrl } from '#/platform/images';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { teaserPrice } from './price';
import type { GoodsShare } from './records';

interface Props {
  goods: OfferedGoods;
  unit?: GoodsSsu;
  share?: GoodsShare;
}

/** What merchants see of a goods item that a salesperson recommends. */
export function GoodsPoster({ goods, unit = {}, share = {} }: Props) {
  const [slogan, detail] = share.poster_marketing_slogan ?? [];
  const { sku_name = '', sku_img } = goods;
  return (
    // The largest edition on every phone: the poster is sent to others.
    <FastImage
      source={{ uri: imgUrl('icon/poster_bg@3x', false) }}
      resizeMode="stretch"
      style={styles.poster}
    >
      <View style={styles.row}>
        <StaticIcon icon="icon/fenmarl_logo_white" size={48} />
        <View style={styles.person}>
          <Text numberOfLines={1} style={styles.name}>
            {share.distributor_name}
          </Text>
          <View style={styles.row}>
            <StaticIcon icon="icon/new/icon_tel_white" size={12} />
            <Text style={styles.phone}>{share.distributor_phone}</Text>
          </View>
        </View>
        <View style={styles.badge}>
          <Stars star={5} starSize={12} space={4} selectStar="icon/icon_share_star" />
          <Text style={styles.rating}>五星销售</Text>
        </View>
      </View>
      {detail !== undefined && (
        <>
          <Text style={styles.slogan}>{`——  ${slogan}  ——`}</Text>
          <Text style={styles.detail}>{detail}</Text>
        </>
      )}
      <View style={styles.card}>
        {sku_img ? (
          <FastImage source={{ uri: imageURL(sku_img) }} resizeMode="contain" style={styles.picture} />
        ) : null}
        <Text style={styles.goods}>{unit.ssu_format ? `${sku_name} 每${unit.ssu_format}` : sku_name}</Text>
        <View style={styles.row}>
          <View style={styles.offer}>
            <Text style={styles.hint}>
              超值价：<Text style={styles.price}>{teaserPrice(goods, unit)}</Text>
            </Text>
            <Text style={styles.hint}>长按识别小程序，查看超值价！</Text>
          </View>
          <StaticIcon icon={share.qr_code_url || 'icon/fenmarl_logo'} size={120} />
        </View>
      </View>
      <Text style={styles.footer}>长按识别小程序，可直接登陆Fenmarl商城购买</Text>
    </FastImage>
  );
}

const PADDING = 16;
const pictureSize = deviceWidth - 4 * PADDING;

const styles = StyleSheet.create({
  poster: { width: deviceWidth, padding: PADDING },
  row: { flexDirection: 'row', alignItems: 'center' },
  person: { flex: 1, marginHorizontal: 8, gap: 4 },
  name: { fontSize: 16, color: colors.white },
  phone: { marginLeft: 4, fontSize: 12, color: colors.white },
  badge: {
    width: 116,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  rating: { fontSize: 12, color: '#FFEB14' },
  slogan: { marginTop: 20, fontSize: 18, textAlign: 'center', color: colors.white },
  detail: { marginTop: 6, fontSize: 14, textAlign: 'center', color: colors.white },
  card: { marginTop: 20, padding: PADDING, borderRadius: 8, backgroundColor: colors.white },
  picture: { width: pictureSize, height: pictureSize },
  goods: { marginVertical: 12, fontSize: 18, fontWeight: 'bold', color: colors.ink },
  offer: { flex: 1, gap: 4 },
  hint: { fontSize: 12, color: colors.red },
  price: { fontSize: 24, fontWeight: 'bold' },
  footer: { marginTop: 16, fontSize: 12, textAlign: 'center', color: colors.white },
});
