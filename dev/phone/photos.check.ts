import { expect, test } from 'vitest';
import { appPhone } from './appPhone';
import { isText, textOf } from './views';

const phone = appPhone();

test('a photo can be taken on a new phone', async () => {
  const close = await phone.openPage('V-IRE', 'ViewFillReplenishInfo');
  await phone.see('请上传购买凭证');
  const [add] = phone.find(({ props }) => props.accessibilityLabel === '添加照片');
  await phone.press(add);
  await phone.pass(2000);
  expect(phone.sent('upload')).toHaveLength(1);
  close();
});

test('a form that is sent right after a photo was taken has it', async () => {
  const close = await phone.openPage('DRIVER', 'ViewPhotographTaskList');
  await phone.see('上传图片');
  const [add] = phone.find(view => isText(view) && textOf(view) === '上传图片');
  await phone.press(add);
  await phone.press('从相册中选择');
  await phone.press('提交');
  await phone.pass(5000);
  expect(phone.sent('additionTaskSubmit')).toHaveLength(0);
  await phone.press('提交');
  await phone.pass(3000);
  const [{ commitFormBody }] = phone.sent('additionTaskSubmit');
  expect(JSON.parse(commitFormBody)[0].photoArray).toHaveLength(1);
  close();
});

test.each([
  ['V-IRE', 'RNCameraView'],
  ['DRIVER', 'ViewPickUpScan'],
])('who has refused the camera is told so where %s shows it on %s', async (module, page) => {
  phone.refuseCamera();
  await phone.openPage(module, page);
  await phone.see('系统需要获取拍照权限');
});

test('a form that the phone closes below its camera is there again', async () => {
  const open = async () => {
    const close = await phone.openPage('DRIVER', 'AttendanceAskLeavePage');
    await phone.see('我要请假');
    await phone.pass(500);
    return { close, field: phone.fields().slice(-1)[0] };
  };
  const { close, field } = await open();
  phone.fill(field, '病了');
  await phone.pass(500);
  close();
  await phone.pass(500);
  expect(textOf((await open()).field)).toBe('病了');
});
