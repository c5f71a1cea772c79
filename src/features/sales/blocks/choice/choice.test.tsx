import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { screen } from '#dev/testing';
import { ChoicePage } from './ChoicePage';

const options = [
  { label: '蔬菜', value: 1 },
  { label: '冻品', value: 2 },
  { label: '肉类', value: 3 },
  { label: '暂无商品', value: -1, radio: true },
];

test('an exclusive option stands alone, and the others come in the order of the presses', async () => {
  const { phone, ask } = await salesPhone();
  const chosen = ask('ViewStoreConfirmGoods', { title: '商户不认可品类', list: options });
  const choose = async (...labels: string[]) => {
    for (const label of labels) await phone.getByText(label, { exact: true }).click();
  };
  const isChosen = (label: string) => phone.getByRole('checkbox', { name: label, checked: true });
  await choose('蔬菜', '暂无商品', '暂无商品');
  await expect.element(isChosen('暂无商品')).toBeVisible();
  await expect.element(isChosen('蔬菜')).not.toBeInTheDocument();
  await choose('冻品', '蔬菜');
  await phone.getByText('提交').dblClick();
  expect(await chosen).toEqual([options[1], options[0]]);
});

test('no more than the limit is chosen, and what is other is put into words', async () => {
  const onSubmit = vi.fn();
  const page = await screen(
    <ChoicePage
      title="品类"
      multiple
      max={2}
      preset={[1]}
      other={{ value: 3 }}
      options={options}
      onBack={() => {}}
      onSubmit={onSubmit}
    />,
  );
  const submit = page.getByRole('button', { name: '提交' });
  for (const label of ['肉类', '冻品']) await page.getByText(label).click();
  await expect.element(submit).toBeDisabled();
  await page.getByPlaceholder('请输入不超过30字内容').fill(' ');
  await expect.element(submit).toBeDisabled();
  await page.getByPlaceholder('请输入不超过30字内容').fill('牛腩');
  await submit.click();
  expect(onSubmit).toHaveBeenCalledWith([options[0], options[2]], '牛腩');
});
