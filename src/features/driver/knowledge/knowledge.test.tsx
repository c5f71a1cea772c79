import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a search that has failed is tried again', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewKnowledgeHome');
  await expect.element(phone.getByText('最新消息')).toBeVisible();
  const field = phone.getByPlaceholder('请输入搜索');
  await field.fill('冷链');
  gateway.next({ path: 'getHelpList', answer: { ret: 0, message: '系统繁忙' } });
  field.element().dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  await phone.getByText('加载失败').click();
  await vi.waitFor(() => expect(sent('getHelpList').map(({ title }) => title)).toEqual(['', '冷链', '冷链']));
  await expect.element(field).toHaveValue('冷链');
});

test('two quick presses open an article once', async () => {
  const { phone, open } = await driverPhone();
  open('ViewKnowledgeHome');
  const article = phone.getByText('（第1期）');
  await expect.element(article).toBeVisible();
  const pressed = article.element() as HTMLElement;
  for (const element of [pressed, pressed]) element.click();
  expect(hostSimulator.state().containers).toHaveLength(2);
});
