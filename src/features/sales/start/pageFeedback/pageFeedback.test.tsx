import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a complaint needs words and a picture, and is sent with the page that it is about', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewDebunk', { title: '商户详情页', pageSign: 'detail' });
  const submit = phone.getByRole('button', { name: '提交' });
  const description = phone.getByPlaceholder('功能不好用？');
  await description.fill('  ');
  await phone.getByText('上传图片').click();
  hostSimulator.nextPhoto('页面');
  await phone.getByText('从相册选择').click();
  await expect.element(phone.getByLabelText('删除')).toBeVisible();
  await expect.element(submit).toBeDisabled();

  await description.fill('地址看不全');
  await phone.getByLabelText('语音输入').click();
  hostSimulator.say('，字太小');
  await expect.element(description).toHaveValue('地址看不全，字太小');
  await submit.dblClick();
  await vi.waitFor(() =>
    expect(sent('pageFeedback')).toMatchObject([
      {
        page_name: '商户详情页',
        page_sign: 'detail',
        content: '地址看不全，字太小',
        image_urls: [expect.any(String)],
      },
    ]),
  );
  await expect.element(description).not.toBeInTheDocument();
});
