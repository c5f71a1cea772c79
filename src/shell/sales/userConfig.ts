import { host } from '#/platform/host';
import { randomSalt } from '#/shell/common/salts';
import { callsOf } from './feature';
import { shellOperations } from './operations';
import type { RequestOptions } from './request/answers';
import { sessionInfo } from './session';

const { getUserConfig } = callsOf(shellOperations);

/** Loads what the gateway has set for the salesperson and applies it. */
export async function syncConfig(params: object = {}, options?: RequestOptions) {
  // With a salt the request is signed.
  const answer = await getUserConfig({ salt_index: randomSalt(), ...params }, options);
  const { app } = sessionInfo;
  const model = answer.manage_model ?? {};
  if (Number(model.display_im) === 1) {
    host.im.autoLogin(false);
    host.im.login(String(app.sales_name), String(app.token), 'sso', 'crm').catch(console.log);
  }
  app.manageModel = model;
  app.showCommission = model.is_show_commission === 1;
  app.isCompanyNeed = Number(model.is_company_need) === 1;
  return answer;
}
