import { lockPriceOperations } from '#/features/sales/merchants/merchantDetail/lockPrice/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import type { SampleCompany } from '#dev/samples/companies';
import { daysAgo } from '#dev/samples/dates';
import { goods } from '#dev/samples/goods';
import { isOwn } from '#dev/samples/performance';
import { sellersFor } from '../../whose';
import { companyOf } from './shared';

/** Goods whose price was guaranteed to a merchant before today. */
const earlierOf = ({ id }: SampleCompany) =>
  Array.from({ length: (id % 3) * 12 }, (_, index) => goods[index % goods.length]).map(
    ({ name, picture, price, unit }, index) => ({
      ssu_name: `${name} ${index + 1}号`,
      sku_img: picture,
      total_price_desc: `￥${price}/1${unit}`,
      original_price_desc: `￥${price}/${unit}`,
      coupons: index % 3 ? [] : [{ patters: ['满100减5'] }],
      tags: ['保价30天'],
    }),
  );

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(lockPriceOperations, {
    getLockPriceRecord(body) {
      const company = companyOf(companies, body);
      const { reportedGoods = [] } = company;
      const reported = reportedGoods.map(unit => ({
        ...unit,
        sku_img: goods.find(({ name }) => unit.ssu_name?.startsWith(name))?.picture,
        coupons: [],
        tags: [],
      }));
      return [...reported, ...earlierOf(company)].slice(body.offset, body.offset + body.limit);
    },
    getLockPriceStoreForManager(body, person) {
      const own = companies.filter(isOwn(sellersFor(body, person)));
      const entry = ({ id, name }: SampleCompany, report_time: string) => ({
        company_id: id,
        company_name: name,
        report_time,
      });
      return {
        today: own.filter(({ reportedGoods }) => reportedGoods).map(company => entry(company, '今天')),
        history: own
          .filter(company => !company.reportedGoods && earlierOf(company).length > 0)
          .map((company, index) => entry(company, daysAgo(index + 1))),
      };
    },
    lockPriceExport() {},
  });

export const sampleParams = { ViewLockPrice: { companyId: 800101 } };
