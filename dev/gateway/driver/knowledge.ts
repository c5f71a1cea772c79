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
  '冷链商品温度要求',
  '商户拒收怎么办',
  '如何申请里程补贴',
  '周转箱丢失的处理',
  '雨雪天气配送须知',
];

const articles = Array.from({ length: 42 }, (_, index) => ({
  categories: [0, 1 + (index % 4), ...(index % 4 ? [] : [10 + (index % 3)])],
  title: `${subjects[index % subjects.length]}（第${index + 1}期）`,
  cT: dayjs().subtract(index, 'day').format('YYYY-MM-DD'),
  desc: '出车前请检查制冷设备，途中每两小时记录一次温度，交货时与商户当面确认并拍照留存。',
  h5Url: `${config.H5_URL}help/${index + 1}`,
}));

export const sampleParams = { ViewKnowledgeByCategory: { categoryId: 1, categoryName: '配送规范' } };

export default () =>
  answersTo(operations, {
    getHelpCategoryList: ({ categoryId }) => {
      if (categoryId === 0) return categories;
      return Number(categoryId) === 1 ? parts : [];
    },
    getHelpList: ({ title, categoryId, currPage, pageSize }) => ({
      list: articles
        .filter(article => article.title.includes(title) && article.categories.includes(Number(categoryId)))
        .slice((currPage - 1) * pageSize, currPage * pageSize),
    }),
  });
