import { pointsOperations } from '#/features/sales/earnings/points/operations';
import { type Handlers, salesAnswersTo } from '../../sample';

export const sampleParams = { ViewScoreExplain: { selectedIndex: 1 } };

const rewards = [
  { score_details: '月度新开冠军', score_nums: '+30', score_project_class: '业绩激励' },
  { score_details: '带教新员工', score_nums: '+20', score_project_class: '团队贡献' },
  { score_details: '商品知识考试满分', score_nums: '+10', score_project_class: '学习任务' },
];
const penalties = [
  { score_details: '拜访定位异常', score_nums: '-10', score_project_class: '过程管理' },
  { score_details: '商户投诉', score_nums: '-5', score_project_class: '投诉违规' },
];

export default (): Handlers =>
  salesAnswersTo(pointsOperations, {
    getBdScoreV2: () => ({
      last_month: {
        score_nums: 236,
        score_base: 100,
        salary_score: 61,
        absent_nums: 22,
        absent_score: 30,
        reward_score: 60,
        reduce_score: -15,
        rank: 'P2',
      },
      this_month: {
        score_nums: 258,
        score_base: 100,
        salary_score: 72,
        absent_nums: 18,
        absent_score: 24,
        reward_score: 70,
        reduce_score: -8,
      },
      other: {
        level: 'P2-1',
        rank: '白银销售',
        range: '200-299',
        lastscore: 236,
        thisscore: 258,
        progress: [
          { score: 100, name: 'P1' },
          { score: 200, name: 'P2' },
          { score: 300, name: 'P3' },
          { score: 400, name: 'P4' },
          { score: 500, name: 'P5' },
        ],
        is_regulars: '已转正',
        regulars_desc: '转正后按薪级发放底薪。',
        explain: { head: '再得', score: '42', middle: '积分，即可晋升为', rank: '黄金销售', tail: '' },
      },
    }),
    getBdScore: () => ({ score: 258 }),
    getBdObtainScore: ({ score_type }) =>
      score_type === 1 ? { countscore: 60, list: rewards } : { countscore: -15, list: penalties },
  });
