import { dropProtectOperations } from '#/features/sales/merchants/merchantDetail/dropProtect/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { companyOf, isOwn } from './shared';

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(dropProtectOperations, {
    getDropProtectTask(body, person) {
      const company = companyOf(companies, body);
      return {
        is_private: isOwn(company, body, person),
        is_order: false,
        drop_desc: '掉落保护期内，完成全部待办且商户下单后，商户将自动加入私海。',
        drop_leaf_contents: [
          { drop_leaf_title: '上门拜访', is_finished: true, finish_time: '昨天 10:20', click_action: '' },
          {
            drop_leaf_title: '提报菜单',
            is_finished: Boolean(company.hasMenu),
            finish_time: '今天',
            click_action: '',
            click_url: `V-IRE/ViewUploadMenuPhoto?companyId=${company.id}`,
          },
          {
            drop_leaf_title: '商户绑定销售码',
            is_finished: false,
            click_action: 'copy',
            data: { sale_code: `XS${person.sales_id}` },
          },
        ],
      };
    },
  });

export const sampleParams = { ViewDropProtectClaim: { companyId: 800109 } };
