import { lockPriceOperations } from '#/features/sales/merchants/merchantDetail/lockPrice/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { goods } from '#dev/samples/goods';
import { companyOf } from './shared';

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(lockPriceOperations, {
    getLockPriceRecord(body) {
      const { id, reportedGoods = [] } = companyOf(companies, body);
      const reported = reportedGoods.map(unit => ({
        ...unit,
        sku_img: goods.find(({ name }) => unit.ssu_name?.startsWith(name))?.picture,
        coupons: [],
        tags: [],
      }));
      const earlier = Array.from({ length: (id % 3) * 12 }, (_, index) => goods[index % goods.length]).map(
        ({ name, picture, price, unit, spec }, index) => ({
          ssu_name: `${name} ${index + 1}号`,
          sku_img: picture,
          total_price_desc: spec,
          original_price_desc: `￥${price}/${unit}`,
          coupons: index % 3 ? [] : [{ patters: ['满100减5'] }],
          tags: ['保价30天'],
        }),
      );
      return [...reported, ...earlier].slice(body.offset, body.offset + body.limit);
    },
    getLockPriceStoreForManager() {
      const entries = companies.slice(0, 14).map(({ id, name }, index) => ({
        company_id: id,
        company_name: name,
        report_time: index < 3 ? '今天 09:30' : `${index}天前`,
      }));
      return { today: entries.slice(0, 3), history: entries.slice(3) };
    },
    lockPriceExport() {},
  });

export const sampleParams = { ViewLockPrice: { companyId: 800101 } };
