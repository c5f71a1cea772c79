/*
 * Drives the pages for distributing tasks in a simulated app, with a manager signed in, and
 * compares the requests that went out with what was pressed. Answers are queued at the gateway
 * before the step that asks for them, and requests are read only after the screen shows that the
 * step is over. The last test needs no app: it checks the computed middle of an area directly.
 */
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { computeCenter } from './areas';

const [, manager] = salespeople;

/** Chooses the first task, day and salesperson, and gives the task. */
async function fillIn(phone: Awaited<ReturnType<typeof salesPhone>>['phone']) {
  // The locator is looked up anew at each use, so it finds one button or two, depending on whether
  // a picker is open above the form.
  const confirm = phone.getByText('确定', { exact: true });
  for (const row of ['任务名称', '截止时间', '执行销售']) {
    await phone.getByText(row).click();
    // With a picker open there are two such buttons, and the later one belongs to the picker.
    await confirm.last().click();
    // The next press needs the picker gone: until then the text stands for two buttons, and the
    // final click on `confirm` would be ambiguous.
    await expect.poll(() => confirm.elements().length).toBe(1);
  }
  await confirm.click();
}

test('a manager opens an area on the map, and gives a task for one of its groups', async () => {
  const { phone, open, sent } = await salesPhone({ person: manager });
  open('ViewTaskDistribute');
  await phone.getByText('望京片区').click();
  // Matches marks whose whole text is one digit from 2 to 9. A mark "1" is passed over, because
  // the request is later expected to hold at least two ids.
  const groups = phone.getByText(/^[2-9]$/);
  await groups.first().click();
  await phone.getByText('加入多选').click();
  await expect.element(phone.getByText('附近商户', { exact: false })).not.toBeInTheDocument();

  await groups.first().click();
  await expect.element(phone.getByText('移除多选')).toBeVisible();
  await phone.getByText('分配任务').click();
  await fillIn(phone);
  // The form closes only after the service has answered, so from here on the request can be read.
  await expect.element(phone.getByText('任务名称')).not.toBeInTheDocument();

  const [{ company_ids }] = sent('opPrepareTaskCompany');
  expect(company_ids).toMatch(/^\d+,\d+/);
  // An array must match in length too, so this also proves that the task was sent just once.
  // Fields not listed, such as the end time, are ignored.
  expect(sent('assignTaskToBd')).toMatchObject([
    { company_ids, task_type: 'brannock_project', bd_position_id: 7101, mock_position_id: 7101 },
  ]);
});

test('after a lost answer, only a task for the same collected merchants is doubted', async () => {
  const { phone, gateway, open, sent } = await salesPhone({ person: manager });
  const assignFor = async (...ids: number[]) => {
    const company_list = ids.map(company_id => ({ company_info: { company_id, name: `${company_id}号店` } }));
    gateway.next({ path: 'getPrepareCompanyList', answer: { ret: 1, data: { company_list } } });
    open('ViewMultiSelMerchantList');
    // Waits for the last merchant, so that the button isn't pressed before the list has arrived.
    await expect.element(phone.getByText(`${ids.at(-1)}号店`)).toBeVisible();
    await phone.getByText('任务分配').last().click();
    await fillIn(phone);
  };
  gateway.next({ path: 'assignTaskToBd', lost: true });
  await assignFor(1, 2);
  await expect.element(phone.getByText('网络不稳定，可能已提交成功，请先查看记录')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  // The lost answer kept `send` from reaching `close`, so the form is still open and has to be
  // closed by hand.
  await phone.getByLabelText('关闭').click();
  await assignFor(3);
  await expect.poll(() => sent('assignTaskToBd')).toHaveLength(2);
  await expect.element(phone.getByText('任务名称')).not.toBeInTheDocument();
  // The lists "1,2" and "4,2" differ, but the shared 2 is enough for a doubt, as `fillIn` chooses
  // the same task each time.
  await assignFor(4, 2);
  await expect.element(phone.getByText('再次提交', { exact: true })).toBeVisible();
  expect(sent('assignTaskToBd')[0]).not.toHaveProperty('company_ids');
});

test('collected merchants are taken out again', async () => {
  const { phone, gateway, open, sent } = await salesPhone({ person: manager });
  const company_list = [1, 2].map(company_id => ({
    company_info: { company_id, name: `${company_id}号店` },
  }));
  gateway.next({ path: 'getPrepareCompanyList', answer: { ret: 1, data: { company_list, total: 2 } } });
  open('ViewMultiSelMerchantList');
  await expect.element(phone.getByText('商户数：2家')).toBeVisible();
  await phone.getByText('选择').click();
  await phone.getByText('全选').click();
  // "全选" has ticked 1 and 2; this press takes the tick from 1, which leaves "2" as the only id to
  // be sent.
  await phone.getByRole('checkbox').first().click();
  await phone.getByText('删除').click();
  await expect.element(phone.getByText('当前列表无数据')).toBeVisible();
  expect(sent('opPrepareTaskCompany')).toMatchObject([{ op_type: 2, company_ids: '2' }]);
});

test('nothing stays to be deleted when a lost answer has taken the merchants out', async () => {
  const { phone, gateway, open } = await salesPhone({ person: manager });
  const company_list = [{ company_info: { company_id: 1, name: '一号店' } }];
  gateway.next({ path: 'getPrepareCompanyList', answer: { ret: 1, data: { company_list, total: 1 } } });
  gateway.next({ path: 'opPrepareTaskCompany', lost: true });
  open('ViewMultiSelMerchantList');
  await phone.getByText('选择').click();
  await phone.getByText('全选').click();
  const remove = phone.getByRole('button', { name: '删除' });
  await remove.click();
  await expect.element(phone.getByText('当前列表无数据')).toBeVisible();
  // The merchant has left the list although the answer was lost, so its tick must not keep the
  // button enabled.
  await expect.element(remove).toBeDisabled();
});

test('the mark of an area stands in the middle of its box', () => {
  // The box spans 116.0 to 116.2 and 39.0 to 39.4, hence 116.1 and 39.2. An average of the corners
  // would give a latitude of about 39.17 and fail. Without a result, `?? {}` lets the expectations
  // fail instead of the destructuring.
  const { longitude, latitude } = computeCenter('116.0,39.0;116.2,39.4;116.1,39.1') ?? {};
  expect(longitude).toBeCloseTo(116.1);
  expect(latitude).toBeCloseTo(39.2);
});
