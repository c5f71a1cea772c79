import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';

test('deliveries are narrowed down by their batch and the menus of the service', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewDeliverList');
  await phone.getByText('午间配送').click();
  await phone.getByText('配送状态').click();
  await phone.getByText('配送中').click();
  await phone.getByText('已送达').click();
  await phone.getByText('确认筛选').click();
  await vi.waitFor(() =>
    expect(sent('getTmsList').at(-1)).toMatchObject({
      tpl_type: 'E',
      filter: { batches: [2], state: [2, 3], late: [] },
    }),
  );
});

test('a batch that is chosen after the first list was refused counts', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  gateway.next({ path: 'getTmsList', answer: { ret: 0, error: { code: 7, msg: '服务繁忙' } } });
  open('ViewDeliverList');
  await phone.getByText('确定').click();
  await phone.getByText('午间配送').click();
  await vi.waitFor(() => expect(sent('getTmsList').at(-1)?.filter).toMatchObject({ batches: [2] }));
});

test('a refusal of the menus is never taken for a day without deliveries', async () => {
  const { phone, gateway, open } = await salesPhone();
  gateway.next({ path: 'todayDispatchFilter', answer: { ret: 0, error: { code: 7, msg: '服务繁忙' } } });
  open('ViewDeliverList');
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('加载失败，请检查网络后重试')).toBeVisible();
});
