/*
 * Answers the similar-goods call with rows built from the shared sample goods, each offered singly
 * and in tens.
 */
import { similarGoodsOperations } from '#/features/sales/goods/similarGoods/operations';
import { goods } from '#dev/samples/goods';
import { type Handlers, salesAnswersTo } from '../../sample';

export default (): Handlers =>
  salesAnswersTo(similarGoodsOperations, {
    // The id's remainder by 5 sets how many goods come back: the sample id 704 gives four, while
    // 705 gives an empty list.
    getSimilarDemand: ({ id }) =>
      goods.slice(0, Number(id) % 5).map(({ name, unit, price, picture }, index) => ({
        sku_id: 3000 + index,
        sku_name: name,
        sku_img: picture,
        ssu_list: [1, 10].map(count => ({
          ssu_id: 5000 + index * 10 + count,
          ssu_name: name,
          ssu_fp: count,
          ssu_unit_name: unit,
          price: Math.round(price * count * 10) / 10,
        })),
        coupons: index === 1 ? [{ patters: ['满500减30'] }] : [],
        tags: index % 2 ? ['次日达'] : [],
      })),
  });

export const sampleParams = { ViewDemandSimilarList: { id: 704, companyId: 800102 } };
