/*
 * Tests taking pictures through the image picker, with the app's own camera page and with the
 * simulated system camera. Both tests open the calendar first, so that there is a page beneath the
 * camera.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { host } from '#/platform/host';
import { router } from '#/platform/router';
import { imagePickerManager } from '#/shell/sales/photos/imagePickerManager';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('the app has a camera of its own, which hands over the picture that the salesperson likes', async () => {
  const { phone, open } = await salesPhone();
  open('ViewCalendar');
  await expect.element(phone.getByText('确定')).toBeVisible();
  // The picker is shared between tests, so the flag is put back even if this one fails.
  imagePickerManager.isCustomCameraAndroid = true;
  onTestFinished(() => {
    imagePickerManager.isCustomCameraAndroid = false;
  });

  // Cancelling settles the promise with undefined instead of leaving it open.
  const none = imagePickerManager.openCamera({});
  await phone.getByText('取消').click();
  expect(await none).toBeUndefined();

  const capture = vi.spyOn(host.camera, 'capture');
  const picture = imagePickerManager.openCamera({});
  await expect.element(phone.getByText('后置摄像头')).toBeVisible();
  await phone.getByLabelText('闪光灯').click();
  await phone.getByText('自动').click();
  await expect.element(phone.getByText('闪光灯 自动')).toBeVisible();
  await phone.getByLabelText('拍照').click();
  await phone.getByText('重拍').click();
  await phone.getByLabelText('拍照').click();
  // Both captures must have resolved: without an address, 使用照片 would show an alert and hand
  // nothing back.
  await vi.waitFor(() => expect(capture).toHaveResolvedTimes(2));
  await phone.getByText('使用照片').click();
  expect((await picture)?.path).toMatch(/^blob:/);
});

test('when the system camera closes pages again and again, the app suggests its own until that is unwanted', async () => {
  const { phone, open } = await salesPhone();
  const { state, answerDialog } = hostSimulator;
  const alerts: (string | undefined)[] = [];
  // Each round closes the page while the system's dialog is still open, and only then answers it.
  for (let failure = 1; failure <= 4; failure++) {
    open('ViewCalendar');
    await expect.element(phone.getByText('确定')).toBeVisible();
    const picture = imagePickerManager.openCamera({});
    await vi.waitFor(() => expect(state().dialogs).toHaveLength(1));
    router.back();
    await expect.element(phone.getByText('确定')).not.toBeInTheDocument();
    answerDialog('门头');
    await picture;
    // The picture's own dialog is answered by now, so whatever is left is the suggestion.
    const alert = state().dialogs.at(-1);
    alerts.push(alert?.titleDict?.title);
    if (alert) answerDialog('notNotice');
  }
  // The suggestion comes in the third round. It is answered with `notNotice`, so the fourth round
  // stays silent.
  expect(alerts).toEqual([undefined, undefined, '温馨提示', undefined]);
});
