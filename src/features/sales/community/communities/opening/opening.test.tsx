import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { keptForm } from '#/shell/sales/keptForm';
import { isLogin } from '#/shell/sales/session';
import { clueBook } from '#dev/gateway/sales/community/communities/clues';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';

test('a community is opened step by step, back and forth without a second clue or typing twice', async () => {
  const { phone, gateway, open, sent } = await salesPhone({ person: salespeople[3] });
  gateway.next({ path: 'getAllCommunityType', status: 502 });
  open('ViewCClientPage', {}, 'C-CRM-SALER');
  await phone.getByLabelText('更多').click();
  await page.getByText('开通社群').click();
  await phone.getByText('新填写').click();
  const type = async (place: number, text: string) => {
    const fields = page.getByPlaceholder(/请输入|不小于50人/);
    await expect.element(fields.nth(place)).toBeVisible();
    await fields.nth(place).fill(text);
  };
  for (const [place, text] of ['李阿姨', '139 0008 1000', '510107 19800101 2345', 'liayi', '49'].entries())
    await type(place, text);
  await page.getByText('下一步').click();
  await expect.element(page.getByText('微信人数需大于50')).toBeVisible();
  await type(4, '50');
  await page.getByText('下一步').click();
  // The types are asked for again.
  await page.getByText('区域类型').click();
  await page.getByText('区域类型').click();
  await page.getByText('完成', { exact: true }).last().click();
  await expect.element(page.getByText('居民区')).toBeVisible();
  await page.getByPlaceholder('请输入').last().fill('玉林路12号');
  await page.getByLabelText('返回').last().click();
  await expect.element(page.getByText('团长姓名').last()).toBeVisible();
  await page.getByText('下一步').last().click();
  await expect.poll(() => sent('updateKpClue')).toHaveLength(2);
  await expect.element(page.getByPlaceholder('请输入').last()).toHaveValue('玉林路12号');
  expect(sent('updateKpClue')[0]).not.toHaveProperty('kp_id');
  expect(sent('updateKpClue')[1]).toMatchObject({
    kp_id: 8901,
    phone: '13900081000',
    id_card: '510107198001012345',
  });
});

test("after a lost answer, the leader's next place is one of its own", async () => {
  const { phone, gateway, open, sent } = await salesPhone({ person: salespeople[3] });
  const leader = { person_name: '李阿姨', phone: '13900081000', id_card: '510107198001012345' };
  const place = { poi_name: '玉林东门', poi_address: '玉林路1号', type: 1, type_name: '居民区' };
  const area = { province: '四川省', city: '成都市', region: '武侯区', location: { lat: 30.6, lon: 104 } };
  const itemInfo = { ...leader, ...place, ...area, wx_name: 'liayi', wx_num: 60 };
  open('AddEditLeader', { itemInfo }, 'C-CRM-SALER');
  await phone.getByText('下一步').click();
  await expect.element(page.getByText('社区名称')).toBeVisible();
  gateway.next({ path: 'updatePoiClue', lost: true });
  await page.getByText('下一步').last().click();
  await expect.element(phone.getByText('网络不稳定，可能已提交成功，请先查看记录')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  await phone.getByPlaceholder('请输入').nth(-2).fill('玉林西门');
  await page.getByText('下一步').last().click();
  await page.getByText('确认无误，提交审核').click();
  await expect.element(page.getByText('提交成功，请等待审核')).toBeVisible();
  const [, next] = sent('updatePoiClue');
  expect(next).toMatchObject({ poi_name: '玉林西门' });
  expect(next).not.toHaveProperty('poi_id');
});

test('after the phone has ended the app, a form goes on with what was typed, over what is stored now', async () => {
  const { phone, open, sent } = await salesPhone({ person: salespeople[3] });
  await isLogin();
  const kept = keptForm('opening 8101/new');
  const id_card = { from: '510107198001012345', to: '510107198001012353' };
  const place = { poi_address: { from: '', to: '玉林路12号' } };
  const typed = { leader: { person_name: { from: '李阿姨', to: '李姐' }, id_card }, place };
  // As the phone remembers her: her name and number have changed since.
  const itemInfo = { kp_id: 8101, person_name: '李阿姨', phone: '13900081999', wx_name: 'liayi', wx_num: 55 };
  kept.keep(typed);
  open('AddEditLeader', { itemInfo }, 'C-CRM-SALER');
  await expect.element(page.getByText('继续填写', { exact: true })).toBeVisible();
  expect(await kept.read()).toEqual(typed);
  await page.getByText('继续填写', { exact: true }).click();
  await expect.element(phone.getByPlaceholder('请输入').nth(1)).toHaveValue('139 0008 1001');
  await phone.getByText('下一步').click();
  await expect.element(phone.getByPlaceholder('请输入').last()).toHaveValue('玉林路12号');
  expect(sent('updateKpClue')).toMatchObject([
    { kp_id: 8101, phone: '13900081001', person_name: '王姐', id_card: id_card.to },
  ]);
  expect(JSON.stringify(hostSimulator.state().storage)).not.toContain(id_card.to);
  expect(await kept.read()).toEqual({ place });
});

test('a new clue never takes the place of one that was stored before the phone ended the app', async () => {
  const { phone, open, sent } = await salesPhone({ person: salespeople[3] });
  const addLeader = async (name: string) => {
    await phone.getByText('+ 添加团长线索').last().click();
    await phone.getByPlaceholder('请输入').first().fill(name);
  };
  await isLogin();
  keptForm('clue new/new').keep({ leader: { person_name: { from: '', to: '李阿姨' } } });
  open('ViewKpPoiClue', {}, 'C-CRM-SALER');
  await page.getByText('重新填写').click();
  await addLeader('王阿姨');
  await phone.getByPlaceholder('请输入').nth(1).fill('13900081000');
  await phone.getByText('保存').click();
  await expect.poll(() => sent('updateKpClue')).toHaveLength(1);
  expect(sent('updateKpClue')[0]).toMatchObject({ person_name: '王阿姨' });
  expect(sent('updateKpClue')[0]).not.toHaveProperty('kp_id');
  await expect.poll(() => keptForm('clue new/new').read()).toBeUndefined();
});

test('who leaves a clue to see whether it has arrived can go on with what he typed', async () => {
  const { phone, gateway, open } = await salesPhone({ person: salespeople[3] });
  await isLogin();
  open('ViewKpPoiClue', {}, 'C-CRM-SALER');
  await phone.getByText('+ 添加团长线索').click();
  await phone.getByPlaceholder('请输入').first().fill('王阿姨');
  await phone.getByPlaceholder('请输入').nth(1).fill('13900081000');
  gateway.next({ path: 'updateKpClue', lost: true });
  await phone.getByText('保存').click();
  await expect.element(phone.getByText('网络不稳定，可能已提交成功，请先查看记录')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  await pressBack();
  await expect.element(phone.getByText('保存')).not.toBeInTheDocument();
  open('ViewKpPoiClue', {}, 'C-CRM-SALER');
  await phone.getByText('继续填写', { exact: true }).click();
  await expect.element(phone.getByPlaceholder('请输入').first()).toHaveValue('王阿姨');
});

test.each([
  { name: 'place', path: 'updatePoiClue', next: {} },
  // He finds her among the stored ones.
  { name: 'leader', path: 'updateKpClue', next: { itemInfo: { kp_id: 8901, phone: '13900081000' } } },
])(
  'a new leader is stored once, and keeps the place typed for her, when the answer about the $name gets lost',
  async ({ path, next }) => {
    const { phone, gateway, open, sent } = await salesPhone({ person: salespeople[3] });
    await isLogin();
    const first = phone.getByPlaceholder('请输入').first();
    open('ViewKpPoiClue', {}, 'C-CRM-SALER');
    await phone.getByText('+ 添加团长线索').click();
    await first.fill('王阿姨');
    await phone.getByPlaceholder('请输入').nth(1).fill('13900081000');
    await phone.getByText('+ 添加社区线索').click();
    await first.fill('玉林新村');
    await phone.getByText('请选择', { exact: true }).last().click();
    await phone.getByText('好又多烧烤').click();
    gateway.next({ path, lost: true });
    await phone.getByText('保存').click();
    await expect.element(phone.getByText('网络不稳定，可能已提交成功，请先查看记录')).toBeVisible();
    hostSimulator.answerDialog('confirm');
    await pressBack();
    await expect.element(phone.getByText('保存')).not.toBeInTheDocument();
    open('ViewKpPoiClue', next, 'C-CRM-SALER');
    await phone.getByText('继续填写', { exact: true }).click();
    await expect.element(first).toHaveValue('玉林新村');
    await phone.getByText('保存').click();
    await expect.poll(() => sent('updateKpClue')).toMatchObject([{}, { kp_id: 8901, person_name: '王阿姨' }]);
  },
);

test('a place that a colleague has submitted first shows so once the service has refused it', async () => {
  const { phone, gateway, open, sent } = await salesPhone({ person: salespeople[3] });
  const [place] = clueBook().relations();
  open('MsgConfirm', { itemInfo: place }, 'C-CRM-SALER');
  await expect.poll(() => sent('getClueDetail')).toHaveLength(1);
  const submit = phone.getByText('确认无误，提交审核');
  await expect.element(submit).toBeVisible();
  gateway.next({ path: 'poiClueSubmitVerify', answer: { ret: 0, error: { msg: '该社群已提交审核' } } });
  gateway.next({
    path: 'getClueDetail',
    answer: { ret: 1, data: { poi_info: { ...place, status: 1 } } },
  });
  await submit.click();
  await page.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByRole('button', { name: '审核中' })).toBeDisabled();
});

test('who has picked a place under review is told so, and picks another one, also after going back a step', async () => {
  const { phone, open } = await salesPhone({ person: salespeople[3] });
  const [free, reviewed] = clueBook().places();
  const next = phone.getByRole('button', { name: '下一步' }).last();
  const pick = async ({ poi_name = '' }) => {
    await phone.getByText('选择已有社区').click();
    await phone.getByText(poi_name).click();
  };
  open('AddEditLeader', { itemInfo: { kp_id: 8103 } }, 'C-CRM-SALER');
  await next.click();
  await pick(reviewed);
  await expect.element(phone.getByRole('button', { name: '审核中' }).last()).toBeDisabled();
  await pressBack();
  await expect.element(phone.getByText('选择已有社区')).not.toBeInTheDocument();
  await next.click();
  await pick(free);
  await next.click();
  await expect.element(phone.getByText('确认无误，提交审核')).toBeVisible();
  // Where no other place can be picked, there is nothing to go on with.
  const itemInfo = { kp_id: 8103, ...reviewed };
  open('AddEditLeader', { itemInfo }, 'C-CRM-SALER');
  await expect.element(next).toBeEnabled();
  open('AddEditLeader', { itemInfo, isFromEdit: true }, 'C-CRM-SALER');
  await expect.element(phone.getByRole('button', { name: '审核中' }).last()).toBeDisabled();
});
