/*
 * Serves a small help centre: categories, their subdivisions and a searchable, paged list of
 * articles. The articles are generated once when the module loads and only read afterwards.
 * Category ids tie the handlers together, since an article is listed under those in its own
 * `categories`.
 */
import dayjs from 'dayjs';
import { operations } from '#/features/driver/knowledge/operations';
import config from '#config';
import { answersTo } from '../sample';

const categories = ['配送规范', '收入与提现', '车辆与装备', '投诉处理'].map((name, index) => ({
  id: index + 1,
  name,
}));
const parts = ['出车前', '途中', '交货'].map((name, index) => ({ id: 10 + index, name }));
const subjects = [
  {
    title: '冷链商品温度要求',
    category: 1,
    desc: '出车前检查制冷设备，途中每两小时记录一次温度，交货时拍照留存。',
  },
  { title: '商户拒收怎么办', category: 4, desc: '先联系客服确认原因，再拍照登记，拒收商品当天返仓。' },
  { title: '如何申请里程补贴', category: 2, desc: '里程按任务单路线计算，绕行超过5公里可在三天内申请补贴。' },
  { title: '周转箱丢失的处理', category: 3, desc: '发现丢失当天报损，并写明最后一次使用的商户。' },
  { title: '雨雪天气配送须知', category: 1, desc: '提前半小时出发，保持车距，预计晚到时先联系商户。' },
];

/**
 * Repeats the five subjects over 42 articles. Id 0 is in each of them, so asking for category 0
 * searches them all. Index 4 has category 1 and gets [0, 1, 11], 11 being one of `parts`.
 */
const articles = Array.from({ length: 42 }, (_, index) => {
  const { title, category, desc } = subjects[index % subjects.length];
  return {
    categories: [0, category, ...(category === 1 ? [10 + (index % 3)] : [])],
    title: `${title}（第${index + 1}期）`,
    cT: dayjs().subtract(index, 'day').format('YYYY-MM-DD'),
    desc,
    h5Url: `${config.H5_URL}help/${index + 1}`,
  };
});

export const sampleParams = { ViewKnowledgeByCategory: { categoryId: 1, categoryName: '配送规范' } };

export default () =>
  answersTo(operations, {
    getHelpCategoryList: ({ categoryId }) => {
      if (categoryId === 0) return categories;
      return Number(categoryId) === 1 ? parts : [];
    },
    // Pages count from 1: page 2 of size 10 takes the matches 10 to 19.
    getHelpList: ({ title, categoryId, currPage, pageSize }) => ({
      list: articles
        .filter(article => article.title.includes(title) && article.categories.includes(Number(categoryId)))
        .slice((currPage - 1) * pageSize, currPage * pageSize),
    }),
  });
