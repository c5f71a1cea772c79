import { expect, test, vi } from 'vitest';
import { isSameSubject, subjectOf } from '#/shell/common/subject';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';
import { operations } from './operations';

test('a driver corrects what is known of a store', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewDriverExperience', { companyId: '1001' });
  await phone.getByText('放货位置').click();
  await expect.element(phone.getByText('修改放货位置')).toBeVisible();
  await phone.getByText('放货位置', { exact: true }).last().click();
  await phone.getByText('完成', { exact: true }).click();
  await expect.element(phone.getByText('店内-后厨').last()).toBeVisible();
  await phone.getByText('提交', { exact: true }).click();
  await vi.waitFor(() => expect(sent('getCompanyPortraitPage')).toHaveLength(2), 8000);
  expect(sent('submitCompanyPortrait')).toMatchObject([
    { companyId: '1001', field: 'place', modifyContent: 'in,0', imageList: [], longitude: expect.anything() },
  ]);
});

test('a photo field holds one photo, and can be asked again after the driver chose no source', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewDriverExperienceModify', { field: 'door' });
  await phone.getByText('提交', { exact: true }).click();
  await phone.getByText('取消', { exact: true }).click();
  expect(sent('submitCompanyPortrait')).toEqual([]);
  const add = phone.getByText('上传图片', { exact: true });
  await add.click();
  await expect.element(phone.getByText('请选择使用方式')).toBeVisible();
  await pressBack();
  await expect.element(phone.getByText('请选择使用方式')).not.toBeInTheDocument();

  hostSimulator.nextPhoto('门头');
  await add.click();
  await phone.getByRole('button', { name: '从相册中选择' }).click();
  await expect.element(phone.getByLabelText('删除')).toBeVisible();
  await expect.element(add).not.toBeInTheDocument();
  expect(sent('getOssAuthForApp')).toMatchObject([{ code: '300' }]);
  await phone.getByText('提交', { exact: true }).click();
  await vi.waitFor(() =>
    expect(sent('submitCompanyPortrait')).toMatchObject([
      { modifyContent: '', imageList: [expect.any(String)] },
    ]),
  );
});

test('a correction is the same again in other words, from another place, but not of another field', () => {
  const about = (request: object) => subjectOf(request, operations.getFiledValue.once ?? []);
  const door = { companyId: '1001', field: 'door', modifyContent: '', imageList: ['a.png'], longitude: 116 };
  expect(isSameSubject(about(door), about({ ...door, imageList: ['b.png', 'c.png'], longitude: 117 }))).toBe(
    true,
  );
  expect(isSameSubject(about(door), about({ ...door, field: 'place' }))).toBe(false);
});
