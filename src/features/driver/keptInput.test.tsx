import { expect, test } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { sampleParams } from '#dev/gateway/sampleParams';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';

/** So long a page takes to find what was kept. */
const FOUND_MS = 300;

test.each([
  { page: 'ViewPhotographTaskList', takesPhoto: true },
  { page: 'ViewLateReason', choice: '车辆故障' },
])(
  '$page brings back what was filled in before the phone ended the app, for the same task and until it is sent',
  async ({ page, takesPhoto, choice }) => {
    const { phone, open } = await driverPhone();
    const params = await sampleParams('DRIVER', page);
    const texts = phone.getByRole('textbox');
    const submit = phone.getByText('提交', { exact: true });
    const photos = phone.getByLabelText('删除');
    const show = async (changed?: object) => {
      const before = submit.elements().length;
      open(page, { ...params, ...changed });
      await expect.poll(() => submit.elements().length).toBe(before + 1);
      await new Promise(resolve => setTimeout(resolve, FOUND_MS));
    };

    await show();
    await texts.last().fill('高速封路');
    if (choice) await phone.getByText(choice).click();
    if (takesPhoto) {
      hostSimulator.nextPhoto('封路');
      await phone.getByText('最多9张').first().click();
      await phone.getByText('拍照', { exact: true }).click();
      await expect.element(photos).toBeVisible();
    }

    // An ended app closes no page: the first one stays as it is.
    await show({ taskbillNo: 'PS9' });
    await expect.element(texts.last()).toHaveValue('');
    await show();
    await expect.element(texts.last()).toHaveValue('高速封路');
    if (takesPhoto) expect(photos.elements()).toHaveLength(2);
    if (choice) {
      const chosen = phone.getByRole('button', { name: choice }).last();
      await expect.element(chosen).toHaveAttribute('aria-selected', 'true');
    }

    await submit.last().click();
    await expect.poll(() => submit.elements().length).toBe(2);
    await show();
    await expect.element(texts.last()).toHaveValue('');
  },
);

test('what was typed after the service had changed its questions comes back with those, never with the former ones', async () => {
  const { phone, gateway, open } = await driverPhone();
  const params = await sampleParams('DRIVER', 'ViewPhotographTaskList');
  const texts = phone.getByRole('textbox');
  const changeQuestions = () => {
    const photoTaskList = [{ imageTips: ['请拍摄车门'], remark: {}, business: { id: 9 } }];
    gateway.next({ path: 'getAdditionTaskDetailList', answer: { ret: 1, data: { photoTaskList } } });
  };
  let shown = 0;
  const show = async (isChanged: boolean) => {
    if (isChanged) changeQuestions();
    open('ViewPhotographTaskList', params);
    await expect.poll(() => texts.elements().length).toBe(++shown);
    await new Promise(resolve => setTimeout(resolve, FOUND_MS));
    return (texts.elements().at(-1) as HTMLTextAreaElement).value;
  };

  await show(false);
  open('ViewSpeak');
  await expect.element(phone.getByText('一键投诉')).toBeVisible();
  changeQuestions();
  await pressBack();
  await expect.element(phone.getByText('请拍摄车门')).toBeVisible();
  await texts.fill('车门已关');

  expect(await show(false)).toBe('');
  expect(await show(true)).toBe('车门已关');
});
