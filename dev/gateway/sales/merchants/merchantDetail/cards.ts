import { demandOperations } from '#/features/sales/merchants/merchantDetail/cards/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { goods, goodsCategories } from '#dev/samples/goods';
import { mainTypesOf } from './descriptions';
import { companyOf } from './shared';

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(demandOperations, {
    getRecomendMenu: body => ({ is_show: 1, main_types: mainTypesOf(companyOf(companies, body)) }),
    getRecommondTop3Item(body) {
      const start =
        goodsCategories.findIndex(({ category_name_en }) => category_name_en === body.top_category_name_en) *
        3;
      return goods
        .slice(start, start + 3 + (companyOf(companies, body).id % 2))
        .map(({ name, picture }, index) => ({
          sku_id: 9000 + start + index,
          sku_name: name,
          sku_img: picture,
        }));
    },
  });
