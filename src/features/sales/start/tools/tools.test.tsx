import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import type { ToolList } from './shared/records';

async function openTools(is_on: number) {
  const run = await salesPhone();
  const tool_box = [{ title: '拜访概况', clickUrl: 'V-IRE/ViewVisitRecordAll?pageTitle=http拜访' }];
  const data: ToolList = { tool_gray_control: { is_on }, tool_org_configs: { tool_box } };
  run.gateway.next({ path: 'getToolList', answer: { ret: 1, data } });
  run.open('Tools');
  return run.phone;
}

test('a tool opens its page with the parameters of its link', async () => {
  const phone = await openTools(1);
  await phone.getByText('拜访概况').click();
  await expect.element(phone.getByText('http拜访')).toBeVisible();
});

test('no tools show when the service switches them off', async () => {
  const phone = await openTools(0);
  await expect.element(phone.getByText('刷新配置')).toBeVisible();
  await expect.element(phone.getByText('拜访概况')).not.toBeInTheDocument();
});
