/*
 * Supplies slogans, a name, a phone number and a QR code for the poster of one sale unit. Name and
 * phone are those of the person asking, while the code leads to the ssu_id in the request.
 */
import type { OfferedGoods } from '#/features/sales/blocks/goods/records';
import { goodsPosterOperations } from '#/features/sales/goods/goodsPoster/operations';
import { goods } from '#dev/samples/goods';
import { qrCodeUrl } from '#dev/samples/qrCode';
import { type Handlers, salesAnswersTo } from '../../sample';

export default (): Handlers =>
  salesAnswersTo(goodsPosterOperations, {
    getGoodsShare: ({ ssu_id }, { sales_name, phone }) => ({
      poster_share_copywriting_templates: [
        '好货不等人，今天下单，明早送到后厨！',
        '老板，这款卖得特别好，扫码看超值价～',
        '新鲜直达，缺斤少两包赔。',
      ],
      poster_marketing_slogan: ['好食材，才有好生意', '产地直采 · 次日送达'],
      distributor_name: sales_name,
      distributor_phone: phone,
      qr_code_url: qrCodeUrl(`https://shop.example.com/goods?id=${ssu_id}`),
    }),
  });

const { name, price, spec, picture } = goods[4];
/**
 * The id 5001 also keys marketingInfo and is the ssuId in sampleParams; change all three together.
 */
const offered: OfferedGoods = {
  sku_name: name,
  sku_img: picture,
  ssu_list: [{ ssu_id: 5001, original_price: price, ssu_format: spec }],
  marketingInfo: { 5001: { promotePrice: 19.9 } },
};

export const sampleParams = { ViewGoodPosterPage: { ssuId: 5001, goods: offered } };
