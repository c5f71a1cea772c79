import { expect, test, vi } from 'vitest';
import { Clipboard } from '#/platform/ui/clipboard';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

const goods = {
  sku_name: '冰鲜鲈鱼',
  ssu_list: [
    { ssu_id: 1, ssu_format: '1条', original_price: 25 },
    { ssu_id: 2, ssu_format: '500g', original_price: 19.8 },
  ],
};

test('a salesperson copies a text of his own and sends the poster', async () => {
  const copy = vi.spyOn(Clipboard, 'setString').mockImplementation(() => {});
  const { phone, open } = await salesPhone();
  open('ViewGoodPosterPage', { ssuId: '2', goods });
  await expect.element(phone.getByText('冰鲜鲈鱼 每500g')).toBeVisible();
  await expect.element(phone.getByText('¥1*.8')).toBeVisible();

  const text = phone.getByRole('textbox', { name: '文案' });
  await expect.element(text).toHaveValue('好货不等人，今天下单，明早送到后厨！');
  await text.fill('今天的鲈鱼');
  await phone.getByRole('button', { name: '换一条' }).click();
  await expect.element(text).toHaveValue('老板，这款卖得特别好，扫码看超值价～');
  await text.fill('今天的鲈鱼');
  await phone.getByRole('button', { name: '复制' }).click();
  await expect.poll(() => copy.mock.calls).toEqual([['今天的鲈鱼']]);

  await phone.getByText('微信好友').click();
  await expect.poll(() => hostSimulator.calls('share.shareWeChat')).not.toHaveLength(0);
});
