/*
 * Answers the knowledge operations from sample data that is built once when the module loads: two
 * levels of categories, a set of articles and the goods of an area. A search narrows the articles
 * filter by filter and then marks the keyword, while two of the goods lists share a paging helper
 * and differ in the flag they filter by. No request changes the data.
 */
import { knowledgeOperations } from '#/features/sales/start/knowledge/operations';
import type { AreaGoods, Article } from '#/features/sales/start/knowledge/records';
import { daysAgo } from '#dev/samples/dates';
import { goods } from '../../../samples/goods';
import { type Handlers, pageOf, salesAnswersTo } from '../../sample';

const PAGE = 10;
const categories = ['商品', '制度', '系统操作', '话术', '售后'].map((name, index) => ({
  id: index + 1,
  name,
}));
const parts = ['新人必读', '常见问题', '案例'];
const titles = ['如何介绍当季叶菜', '拜访的五个步骤', '优惠券使用规则', '客诉处理时限', '冻品储存须知'];

/**
 * The remainders spread flags and categories evenly over ids 800 to 836. Index 36, for example,
 * gets the second title with number 8, first category 2, second category 1 and a recommendation.
 */
const articles = Array.from({ length: 37 }, (_, index) => ({
  knowledge_id: 800 + index,
  recommend: index % 4 === 0 ? 1 : 0,
  title: `${titles[index % titles.length]}（${Math.floor(index / titles.length) + 1}）`,
  desc: '从备货、沟通到跟进，一步一步说明，并附上门店里的实际例子。',
  c_t: daysAgo(index),
  category1: (index % categories.length) + 1,
  category2: (index % parts.length) + 1,
}));

/**
 * An empty keyword has to be caught, because replaceAll with an empty string would put tags around
 * every character.
 */
const marked = (text: string, keyword: string) =>
  keyword ? text.replaceAll(keyword, `<span>${keyword}</span>`) : text;

const areaGoods: AreaGoods[] = goods.map(({ name, picture }, index) => ({
  pic: picture,
  sku_name: name,
  purchase_recommend: index % 3 === 0 ? 1 : 0,
  knowledge_id: index % 2 === 0 ? 860 + index : 0,
}));

const page = (rows: AreaGoods[], { currPage, pageSize }: { currPage: number; pageSize: number }) => ({
  list: pageOf(rows, { pageNum: currPage, pageSize }),
});

export default (): Handlers =>
  salesAnswersTo(knowledgeOperations, {
    getCategory1Detail: () => ({ data: categories }),
    getCategory2Detail: ({ parent_id }) => ({
      data: parts.map((name, index) => ({ id: index + 1, name, parent_id })),
    }),
    // The keyword is looked for in titles, though it is marked in descriptions too. Without a
    // category the filter for it lets everything through.
    searchKnowledgeContent({ offset, keywords = '', category1, category2 }) {
      const list = articles
        .filter(({ title }) => title.includes(keywords))
        .filter(article => !category1 || article.category1 === Number(category1))
        .filter(article => !Number(category2) || article.category2 === Number(category2))
        .map(
          ({ title, desc, knowledge_id, recommend, c_t }): Article => ({
            knowledge_id,
            recommend,
            c_t,
            highlight_title: marked(title, keywords),
            highlight_desc: marked(desc, keywords),
          }),
        );
      // With all 37 articles found, offset 30 gives the last seven; an offset past the end gives
      // an empty list.
      return { list: list.slice(offset, offset + PAGE) };
    },
    goodsKnowledge: body =>
      page(
        areaGoods.filter(({ knowledge_id }) => knowledge_id),
        body,
      ),
    purchaseSkuRecommend: body =>
      page(
        areaGoods.filter(({ purchase_recommend }) => purchase_recommend),
        body,
      ),
    goodsAreaSearchSku: ({ keyword }) => ({
      list: areaGoods.filter(({ sku_name }) => sku_name?.includes(keyword)),
    }),
  });

export const sampleParams = { ViewSecondKnowledge: { id: 1, title: '商品' } };
