import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';
import { merchantVisits } from '../visits/shared/VisitStore';
import { merchantTasks } from './shared/MerchantTasks';
import { taskDetailText, taskTitle } from './shared/taskTexts';
import { areTasksDone, formatSkuTask, openReviews } from './shared/taskTypes';
import { TaskForm } from './taskDetail/TaskForm';

/** In the sample data it has tasks of every kind, its neighbour none about goods. */
const companyId = 800104;

/** A phone on which somebody works already. */
async function busyPhone() {
  const run = await salesPhone();
  run.open('ViewTaskToday', { companyId });
  await expect.element(run.phone.getByText('SKU预警')).toBeVisible();
  return run;
}

test('a visit ticks and closes the tasks of its own merchant only', async () => {
  const { gateway, sent } = await busyPhone();
  const [one, other] = [companyId, 800100].map(id => merchantTasks.take(id));
  const { store } = one;
  gateway.next({ path: 'allTaskList', delay: 300 });
  await Promise.all([store.fetchTaskList(), other.store.fetchTaskList()]);
  expect(other.store.taskComplete).toBe(false);
  expect(store.reviewTitle).toBe('【新注册审核】、【信息变更审核】');
  expect(store.visibleTaskList[0]).toMatchObject({ object_type: 3, count: '未完成（3/3）' });

  const gift = store.visibleTaskList[1];
  for (const task of [store.visibleTaskList[0], gift]) store.pressItem(task);
  await store.reGetTask();
  expect(store.visibleTaskList.filter(({ checked }) => checked)).toEqual([{ ...gift, checked: true }]);
  expect(await other.store.completeTicked({ visit_id: 7, visit_type: 1 })).toBe(false);

  // A visit that is given up takes its ticks along: the next one must not close what nobody has ticked in it.
  const visit = merchantVisits.take(companyId);
  visit.store.formDataInit();
  visit.release();
  expect(await store.completeTicked({ visit_id: 7, visit_type: 1 })).toBe(false);
  store.pressItem(gift);
  expect(await store.completeTicked({ visit_id: 7, visit_type: 1 })).toBe(true);
  expect(sent('completeTasks')).toMatchObject([
    { company_id: String(companyId), infos: { [String(gift.id)]: gift.task_name }, visit_id: 7, status: 1 },
  ]);
  await expect.poll(() => store.visibleTaskList[1]).toMatchObject({ status: '1', checked: false });
  one.release();
  other.release();
});

test('tasks say what they are about', () => {
  const call = { target: '促活', op_name: '小冯', remark: '周一去' };
  const texts = [
    { object_type: '2', object_type_name: '电销', task_name: 'x', task_detail: call },
    { object_type: 101, object_type_name: '定制', task_name: '海报', task_detail: { detail: '张贴' } },
    { object_type: 9, object_type_name: '拜访', task_name: 'x', task_detail: { detail: 'x' } },
  ].map(task => [taskTitle(task), taskDetailText(task)]);
  expect(texts).toEqual([
    ['电销-促活', '电销小冯：周一去'],
    ['定制-海报', '张贴'],
    ['拜访', ''],
  ]);
  const warnings = { list: [{}], complete_num: 3, total_num: 3 };
  expect(formatSkuTask(warnings)).toMatchObject({ status: 1, count: '已完成（3/3）' });
});

test('open reviews are named, and leave the other tasks done', () => {
  const reviews = [
    { object_type: 14, status: '0' },
    { object_type: '13', status: 0 },
    { object_type: 1, status: '1' },
  ];
  expect(openReviews(reviews)).toBe('【新注册审核】、【信息变更审核】');
  expect(areTasksDone(reviews)).toBe(true);
  expect(openReviews(reviews.map(task => ({ ...task, status: '1' })))).toBe('');
  expect(areTasksDone([{ object_type: 1, status: '0' }])).toBe(false);
});

test('reasons for SKU warnings complete their group of today', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewTaskToday', { companyId });
  await phone.getByText('去完成').nth(2).click();
  for (const _ of [1, 2, 3]) {
    await phone.getByText('反馈', { exact: true }).first().click();
    await phone.getByText('确定').click();
    await expect.element(phone.getByText('确定')).not.toBeInTheDocument();
  }
  await vi.waitFor(() => expect(sent('updatePromTaskStatus')).toHaveLength(3));
  expect(sent('updatePromTaskStatus')[0]).toMatchObject({ task_ids: [80010402], submit_reason: '201' });
  await expect.element(phone.getByText('反馈', { exact: true })).not.toBeInTheDocument();
  await pressBack();
  await expect.element(phone.getByText('共3项，0项未完成')).toBeVisible();
});

test('the history shows the chosen kinds, and asks again only for another choice', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewTaskHistory', { companyId });
  const press = (text: string) => phone.getByText(text, { exact: true }).first().click();
  const types = () => sent('getTaskListByGroup').map(({ object_type }) => object_type.length);
  await press('类型');
  for (const text of ['满赠', '优惠券', '满赠', '优惠券', '确定']) await press(text);
  expect(types()).toEqual([18]);
  await press('类型');
  for (const text of ['满赠', '优惠券', '确定']) await press(text);
  await press('已完成');
  await vi.waitFor(() => expect(types()).toEqual([18, 3, 3]));
  expect(sent('getTaskListByGroup')[2]).toMatchObject({ object_type: [1, 7, 8], status: '1', list_type: 2 });
});

test('a feedback needs a reason and five characters, and is not lost unasked', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewSkuFeedback', {
    itemDetail: { id: companyId * 100 + 2, company_id: companyId, sku_name: '胡萝卜' },
  });
  const text = phone.getByPlaceholder('请输入5-200个字的内容');
  await text.fill('价格比市场高');
  await expect.element(phone.getByRole('button', { name: '提交' })).toBeDisabled();
  await pressBack();
  await phone.getByText('取消').click();
  await phone.getByText('请选择').click();
  await phone.getByText('完成').click();
  await text.fill('太贵了');
  await expect.element(phone.getByRole('button', { name: '提交' })).toBeDisabled();
  await text.fill('价格比市场高');
  await phone.getByRole('button', { name: '提交' }).click();
  await vi.waitFor(() =>
    expect(sent('doSubmitSkuReason')).toMatchObject([
      { desc: '价格比市场高', submit_reason: '201', images: [] },
    ]),
  );
});

test('a task is closed with the values of its answers', async () => {
  const { sent } = await busyPhone();
  const form = new TaskForm(companyId, companyId * 10);
  await form.fetchInfo();
  expect(await form.completeTask()).toBe(false);
  form.updateForm({ reason: [1] });
  expect(await form.completeTask()).toBe(true);
  expect(sent('completeTask')).toMatchObject([{ task_content: { 11: 'quality' } }]);
  form.updateForm({ reason: [] });
  await form.fetchInfo();
  expect(form.taskForm).toEqual({ reason: [1], remark: undefined });
});
