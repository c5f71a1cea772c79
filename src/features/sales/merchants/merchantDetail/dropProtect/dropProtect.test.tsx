import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { pressBack, screen } from '#dev/testing';
import { ClaimView } from './ClaimView';

const todo = (drop_leaf_title: string, is_finished: boolean) => ({ drop_leaf_title, is_finished });

test.each([
  [{ drop_leaf_contents: [todo('拜访', true), todo('菜单', false)] }, '当前1个待办需完成'],
  [{ drop_leaf_contents: [todo('拜访', true)] }, '待商户下单'],
  [{ drop_leaf_contents: [todo('拜访', true)], is_order: true }, '请稍等，商户马上加入到私海'],
  [{ drop_leaf_contents: [todo('拜访', false)], is_private: true }, '该商户已成功添加到私海'],
])('the claim %o shows "%s"', async (claim, notice) => {
  const view = await screen(<ClaimView claim={claim} onPress={() => {}} />);
  await expect.element(view.getByText(notice)).toBeVisible();
  expect(view.getByText('拜访', { exact: true }).elements()).toHaveLength('is_private' in claim ? 0 : 1);
});

test('what was done on another page shows as soon as the salesperson is back', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewDropProtectClaim', { companyId: 800109 });
  await phone.getByText('复制').click();
  await expect.element(phone.getByText('销售码复制成功')).toBeVisible();
  await phone.getByText('去完成').click();
  await expect.element(phone.getByText('上传菜单照片')).toBeVisible();
  const before = sent('getDropProtectTask').length;
  await pressBack();
  await expect.poll(() => sent('getDropProtectTask')).toHaveLength(before + 1);
});
