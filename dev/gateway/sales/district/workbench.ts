import { workbenchOperations } from '#/features/sales/district/workbench/operations';
import { caseOperations } from '#/features/sales/trade/afterSales/shared/operations';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Handlers, pageOf, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';

const OPEN = 2;

export default ({ ask }: SampleRun): Handlers => {
  /** The complaints that his people haven't seen to, the newest first. */
  async function todosOf(body: RequestBody, person: SampleSalesperson) {
    // One large first page is fetched because the open cases are picked out only afterwards.
    // Paging here already would count just the open ones of that page.
    const query = { ...body, task_type_name_en: 'complaint_after_sale', limit: 1000, curr_page: 1 };
    const { list = [] } = await ask(
      caseOperations,
      'saleManagerTaskList',
      { ...query, page_size: 1000 },
      person,
    );
    // The status is converted before it is compared, so a number sent as text matches too.
    return list
      .filter(({ curr_status }) => Number(curr_status) === OPEN)
      .map(({ company_id, company_name, valid_start_at, ext }) => ({
        title: '售后任务待处理',
        desc: `${company_name}申请${ext?.apply_business_type_name}，请尽快联系商户`,
        time: valid_start_at,
        click_url: 'V-IRE/ViewNewStoreDetail',
        click_params: { companyId: company_id },
      }));
  }

  return salesAnswersTo(workbenchOperations, {
    getTodoCount: async (body, person) => ({ task: (await todosOf(body, person)).length }),
    // The page wanted is kept out of the body and applied to the finished list, under the names
    // that pageOf reads.
    getTodoTaskList: async ({ curr_page, page_size, ...body }, person) => ({
      task: pageOf(await todosOf(body, person), { pageNum: curr_page, pageSize: page_size }),
    }),
  });
};
