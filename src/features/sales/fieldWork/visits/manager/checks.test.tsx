/*
 * Plays a manager on the simulated phone, once checking a visit and once recording that he came
 * along. Both tests fill a form, run into a refusal that the app itself gives, put it right and
 * save. Then the service stands in the way of the first saving, so each test ends with two
 * requests and looks closely at the second.
 */
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';

const managerPhone = () => salesPhone({ person: salespeople[1] });

test('a check shows below the visit at once, also when it was refused first', async () => {
  const { phone, gateway, sent, open } = await managerPhone();
  open('VisitDetail', { companyId: 800100, visitId: 70000 });
  await phone.getByText('新增核查记录').click();
  const text = '与老板核对过，当天到店并沟通了新品';
  // One reason is tapped once and the other twice. The second tap takes the choice back, which is
  // why check_content holds a single number below.
  await phone.getByText('照片不符').click();
  await phone.getByText('未到店').click();
  await phone.getByText('未到店').click();
  const field = phone.getByPlaceholder(/输入核查内容/);
  // Too short a text brings up a message and sends nothing: the two requests counted at the end
  // both come from later presses.
  await field.fill('太短');
  await phone.getByText('保 存').click();
  await phone.getByText('确定').click();
  await field.fill(text);
  hostSimulator.nextPhoto('门头');
  await phone.getByLabelText('拍照').click();
  await expect.element(phone.getByLabelText('删除照片')).toBeVisible();

  // Prepared before the press, so that the first saving gets this answer. The form must stay
  // filled, as the next press sends it without typing again.
  gateway.next({ path: 'saveCheck', answer: { ret: 0, message: '稍后再试' } });
  await phone.getByText('保 存').click();
  await phone.getByText('确定').click();
  await phone.getByText('保 存').click();
  await expect.element(field).not.toBeInTheDocument();
  await expect.element(phone.getByText(text)).toBeVisible();
  expect(sent('saveCheck')).toHaveLength(2);
  expect(sent('saveCheck')[1]).toMatchObject({
    visit_id: 70000,
    check_content: [13],
    check_desc: text,
    check_images: [expect.any(String)],
    point: { lat: expect.any(Number), lon: expect.any(Number) },
  });
});

test('who came along to a visit takes his position again when the service doubts it', async () => {
  const { phone, sent, open } = await managerPhone();
  open('VisitRecordMore', { companyId: 800100, visitId: 70000 });
  for (const choice of ['重点商户', '多介绍新品', '价格偏高']) await phone.getByText(choice).click();
  await phone.getByPlaceholder('陪访内容').fill('一起拜访');
  await phone.getByText('保 存').click();
  await expect.element(phone.getByText('陪访照片必传')).toBeVisible();
  await phone.getByText('确定').click();
  hostSimulator.nextPhoto('门头');
  await phone.getByLabelText('添加照片').click();
  await phone.getByText('拍照').click();
  await expect.element(phone.getByLabelText('删除照片')).toBeVisible();
  await phone.getByText('保 存').click();
  await phone.getByRole('button', { name: '刷新定位' }).click();
  await expect.element(phone.getByText(/定位不准吗/)).toBeVisible();
  await phone.getByText('保 存').click();
  await expect.element(phone.getByText('陪访原因')).not.toBeInTheDocument();
  // The press without a photo isn't among them. The first request is the one after which the
  // position had to be taken again.
  expect(sent('saveAccompRecord')).toHaveLength(2);
  expect(sent('saveAccompRecord')[1]).toMatchObject({ reason: ['1'], gis_status: '1', company_id: 800100 });
});
