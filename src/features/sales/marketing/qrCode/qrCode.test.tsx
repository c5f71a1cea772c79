import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';

test('a code that could not be loaded comes with another try', async () => {
  const { phone, gateway, open } = await salesPhone();
  gateway.next({ path: 'getQrcodeValue', answer: { ret: 0, error: { code: 7, msg: '系统繁忙' } } });
  open('ViewToolQrcode');
  await phone.getByText('确定').click();
  await phone.getByRole('button', { name: '加载失败' }).click();
  await expect.element(phone.getByText('加载失败')).not.toBeInTheDocument();
  // While it loads, a turning picture stands there.
  const size = () => {
    const code = document.querySelector('svg')?.getBoundingClientRect();
    return [code?.width, code?.height];
  };
  await expect.poll(size).toEqual([271, 271]);
});
