/*
 * Takes appeals against a merchant's restrictions and lists those made before. The appeals are
 * kept in memory by company id, and both the submission and the list reach them through appealsOf,
 * which starts each history with one past appeal. A new appeal is therefore on top of the list at
 * the next request.
 */
import dayjs from 'dayjs';
import { riskAppealOperations } from '#/features/sales/merchants/riskAppeal/operations';
import { type AppealRecord, AppealStatus } from '#/features/sales/merchants/riskAppeal/records';
import config from '#config';
import { sampleVideo } from '#dev/samples/video';
import { type Handlers, pageOf, type SampleRun, salesAnswersTo } from '../../sample';
import { companyOf } from './merchantDetail/shared';

export const sampleParams = {
  ViewRiskManagementAppeal: { company_id: 800102 },
  ViewRiskManagementList: { companyId: 800102 },
};

const restrictions = ['限制使用优惠券', '限制货到付款'];
/**
 * Worked out when called, so the past appeal lies 20 days before the history was first asked for.
 */
const timeOf = (daysAgo: number) => dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD HH:mm');

const past = (operator: string): AppealRecord => ({
  appeal_time: timeOf(20),
  operator,
  result: [
    {
      action_name: restrictions[0],
      status: `${AppealStatus.failed}`,
      status_name: '申诉失败',
      fail_msg_list: ['视频中看不到门脸', '描述与订单不符'],
    },
    { action_name: restrictions[1], status: AppealStatus.closed, status_name: '已关闭' },
  ],
  content_type_text: ['老板更换了收货手机号，订单都是本店使用。'],
  content_type_video: [sampleVideo, sampleVideo],
});

export default ({ companies }: SampleRun): Handlers => {
  // Made anew with each call of the default export, so every run starts with empty histories.
  const appeals: Record<string, AppealRecord[] | undefined> = {};
  const appealsOf = (company: string | number | undefined, operator: string) => {
    const id = String(company);
    // Only the first call for a company creates the past appeal, in the name of whoever asks then;
    // later calls ignore operator. Since the key is a string, 800102 and '800102' share one
    // history.
    appeals[id] ??= [past(operator)];
    return appeals[id];
  };
  return salesAnswersTo(riskAppealOperations, {
    goToLitigation: () => ({
      action_name: restrictions,
      content_type_video: [{ item_id: 1 }],
      content_type_text: [{ item_id: 2, title: '申诉说明' }],
    }),
    submitLitigation(body, { sales_name }) {
      const { company_id, content, video } = body;
      // This comes first because companyOf throws for an unknown merchant, before an appeal is
      // recorded. The flag is set on the shared company, where other handlers can see it.
      companyOf(companies, body).hasAppealed = true;
      // appealsOf returns the stored array itself, not a copy, so unshift is enough to save the
      // appeal, and it keeps the newest first.
      appealsOf(String(company_id), sales_name).unshift({
        appeal_time: timeOf(0),
        operator: sales_name,
        result: restrictions.map(action_name => ({ action_name, status: 10, status_name: '审核中' })),
        content_type_text: content.map(({ title }) => title),
        content_type_video: video.flatMap(({ content: ids }) => ids.map(id => `${config.OSS.url}/${id}`)),
      });
      return {};
    },
    litigationRecordList({ company_id, page_num, page_size }, { sales_name }) {
      const list = appealsOf(company_id, sales_name);
      // total is the length of the whole history, not of the page.
      return { list: pageOf(list, { pageNum: page_num, pageSize: page_size }), total: list.length };
    },
  });
};
