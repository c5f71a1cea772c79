import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';

test('a code that could not be loaded comes with another try', async () => {
  const { phone, gateway, open } = await salesPhone();
  gateway.next({ path: 'getQrcodeValue', answer: { ret: 0, error: { code: 7, msg: '系统繁忙' } } });
  open('ViewToolQrcode');
  await phone.getByText('确定').click();
  await phone.getByRole('button', { name: '加载失败，点击重试' }).click();
  await expect.element(phone.getByText('加载失败，点击重试')).not.toBeInTheDocument();
  const code = document.querySelector('svg')?.getBoundingClientRect();
  expect([code?.width, code?.height]).toEqual([271, 271]);
});
