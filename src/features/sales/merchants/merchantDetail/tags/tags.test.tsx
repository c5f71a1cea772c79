import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { storeTagsOf } from './storeTags';

test.each([
  [{ certify_status: 0, white_bar_status: 0, tag_code: 110 }, ['未认证']],
  [
    { certify_status: 1, comp_status: -3, white_bar_status: 2, tag_code: 106 },
    ['已认证', '停业', '白条已开通', '川渝火锅'],
  ],
  [
    { is_fast_quaylo: 1, nes_des: 'S1', allow_assign: 2, gradeName: undefined },
    ['疑似竞对', 'S1', '禁止分配'],
  ],
  [
    { company_stage_name: '成长期', potential_level_name: '高潜力', drop_protect: { is_show_tag: 1 } },
    ['成长期', '高潜力', '掉落保护-不可下探'],
  ],
])('the record %o has the tags %o', (info, titles) => {
  expect(storeTagsOf(info, 4).map(({ title }) => title)).toEqual(titles);
});

test('what makes a merchant a core one depends on the business line', () => {
  const core = (line: number) =>
    storeTagsOf({ company_stage_name: '核心' }, line).map(({ bottom }) => bottom);
  expect(core(3)).toEqual(['']);
  expect(core(4)).toEqual([expect.stringContaining('12天')]);
  expect(core(6)).toEqual([expect.stringContaining('8天')]);
  expect(core(5)).toEqual([]);
});

test('a label is chosen for a merchant and shows in the list of his labels', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewStoreTagList', { companyId: 800100 });
  await phone.getByRole('button', { name: '打标签' }).nth(1).click();
  await phone.getByText('自己买菜').click();
  await phone.getByText('平台下单').click();
  await phone.getByText('提交').click();
  await expect.element(phone.getByText('平台下单')).toBeVisible();
  await expect.element(phone.getByText('修改')).toBeVisible();
  expect(sent('bindLabel')).toEqual([expect.objectContaining({ label_group_code: 2, label_codes: [3] })]);
});
