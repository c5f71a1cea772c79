import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { host } from '#/platform/host';
import type { PhotoOptions } from '#/platform/host/contract';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';

/** A merchant with restrictions. */
const restricted = '800102';

test('an appeal needs a video and a description of some length, and stands first among those of the merchant', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewNewStoreDetail', { companyId: restricted });
  await phone.getByText('知道了').click();
  await phone.getByText('去申诉').click();

  const submit = phone.getByRole('button', { name: '提交申诉' });
  const description = phone.getByPlaceholder('请填写销售风控申诉描述');
  await description.fill('货都送到本店'.padEnd(200, '。'));
  await expect.element(submit).toBeDisabled();
  const film = async () => {
    await phone.getByText('上传视频', { exact: true }).click();
    hostSimulator.nextPhoto('门脸');
    await phone.getByText('拍视频').click();
  };
  const { openCamera } = host.photos;
  const filmed = (duration: number) => async (options: PhotoOptions) => ({
    ...(await openCamera(options)),
    size: 120_000_001,
    duration,
  });
  vi.spyOn(host.photos, 'openCamera').mockImplementationOnce(filmed(40)).mockImplementationOnce(filmed(5));
  await film();
  await vi.waitFor(() =>
    expect(hostSimulator.calls('dialogs.toast').at(-1)?.args[0]).toContain('文件过大，请选择30s以内视频'),
  );
  await film();
  await expect.element(submit).toBeEnabled();
  await phone.getByLabelText('语音输入').click();
  hostSimulator.say('还有');
  await expect.element(submit).toBeDisabled();
  await description.fill('货都送到本店');
  await submit.dblClick();

  await expect.element(phone.getByText('风控记录')).toBeVisible();
  expect(sent('submitLitigation')).toEqual([
    expect.objectContaining({
      company_id: restricted,
      content: [{ item_id: 2, title: '货都送到本店' }],
      video: [{ item_id: 1, content: [expect.any(String)] }],
    }),
  ]);
  await expect.element(phone.getByText('货都送到本店').last()).toBeVisible();
  await phone.getByLabelText('播放视频1').first().click();
  await page.getByText('关闭', { exact: true }).click();
  await phone.getByLabelText('失败原因').click();
  await expect.element(phone.getByText('视频中看不到门脸')).toBeVisible();
  await phone.getByText('确定').click();
  await pressBack();
  await expect.element(phone.getByText('风控记录')).not.toBeInTheDocument();
  await expect.element(description).not.toBeInTheDocument();
  expect(sent('storeInfo')).toHaveLength(1);
});
