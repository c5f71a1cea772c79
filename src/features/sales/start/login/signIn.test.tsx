/*
 * Plays the ways into the sales app in a browser, against a simulated host and a gateway whose
 * next answers can be set. Most tests prepare an answer, act on the page like a user, and then
 * check what is shown or was sent. An answer has to be prepared before the action that requests
 * it, or the request gets the usual one. The cases cover the whole way to the home tabs, a lost
 * session, a change of user, the captcha, and registering or checking a face.
 */
import { expect, test, vi } from 'vitest';
import { merchantVisits } from '#/features/sales/fieldWork/visits/shared/VisitStore';
import { PASSPORT_URL, SSO_URL } from '#/shell/sales/environment';
import { apiClient } from '#/shell/sales/request/apiClient';
import { sessionInfo } from '#/shell/sales/session';
import { syncConfig } from '#/shell/sales/userConfig';
import { salesPhone } from '#dev/salesApp';
import { type SampleSalesperson, salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { signInByNumber } from '#dev/simulator/services/storage';
import { pressBack } from '#dev/testing';
import { passwordPage } from './helpPages';

const [teammate, manager] = salespeople;

/** The sales apps as somebody finds them who isn't signed in. */
async function signedOut() {
  const app = await salesPhone();
  signInByNumber('none');
  // Started only after the sign-in has been taken away, so the host finds nobody signed in.
  hostSimulator.start('V-IRE');
  // Waits for the picture, so that no test types into the login before it is there.
  await expect.element(app.phone.getByLabelText('换一张')).toBeVisible();
  return app;
}

type Phone = Awaited<ReturnType<typeof salesPhone>>['phone'];

async function logIn(phone: Phone, password: string) {
  await phone.getByPlaceholder('请输入密码').fill(password);
  // The blanks are deliberate: LoginPage trims the code and sends "8888".
  await phone.getByPlaceholder('请输入验证码').fill(' 8888 ');
  await phone.getByText('登录', { exact: true }).click();
}

test('from the login over pledge and position to the home tabs, and back when the session has run out', async () => {
  const { phone, gateway, sent, open } = await signedOut();
  await phone.getByPlaceholder('请输入用户名/邮箱').fill(manager.name);
  await logIn(phone, 'wrong');
  await expect.element(phone.getByText('用户名或密码错误')).toBeVisible();
  // The very first request, made before anybody signed in, has to name the device and the version
  // already.
  expect(sent('GetValidateCode')[0]).toMatchObject({
    device_id: expect.any(String),
    app_version: expect.any(String),
  });
  // A wrong password keeps its picture, so the next attempt only fills in the password and the
  // code again.
  hostSimulator.answerDialog('cancel');
  await logIn(phone, '123456');

  // The countdown is on the label, here with a single digit. PledgeButton opens below 0, so from 3
  // it takes four ticks: 2, 1, 0 and -1.
  await expect.element(phone.getByText(/我承诺 \(\d\)/)).toBeVisible();
  // The exact match passes over the label with the seconds, so the click waits until the button is
  // open.
  await phone.getByText('我承诺', { exact: true }).click();
  // He works as a manager, and now in his position as a salesperson.
  await phone.getByText('中关村组').click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByLabelText('商户')).toBeVisible();
  // The array has to match in length too, so the pledge was accepted once. It was accepted for
  // 7102, the first position, while the one chosen afterwards and bound below is 7103.
  expect(sent('doReadClause')).toMatchObject([{ clause_id: 31, positionId: 7102 }]);
  await vi.waitFor(() =>
    expect(sent('messageDeviceBind')).toMatchObject([
      { registrationID: 'sample-registration', positionId: 7103 },
    ]),
  );
  expect(sent('getUserConfig').at(-1)).toMatchObject({ positionId: 7103 });

  // Code 1024 ends the session: opening the pledge now leads to a login. Its name comes from the
  // storage, and its password field is empty.
  gateway.next({ path: 'getClauseInfo', answer: { ret: 0, error: { code: 1024 } } });
  open('PromiseDoc');
  await expect.element(phone.getByPlaceholder('请输入用户名/邮箱').last()).toHaveValue(manager.name);
  await expect.element(phone.getByPlaceholder('请输入密码').last()).toHaveValue('');
});

test('the picture of a login that was opened without network comes when that is back', async () => {
  const { phone, gateway } = await salesPhone();
  signInByNumber('none');
  hostSimulator.set('network', 'none');
  // The first attempt fails, which the toast below confirms, so the page is left without a
  // picture.
  gateway.next({ path: 'GetValidateCode', status: 500 });
  hostSimulator.start('V-IRE');
  const picture = phone.getByLabelText('换一张');
  await vi.waitFor(() => expect(hostSimulator.state().toast).not.toBeNull());
  expect(picture.element().querySelector('img')).toBeNull();
  // The delay keeps the second attempt running long enough for the loading sign to be seen.
  gateway.next({ path: 'GetValidateCode', status: 500, delay: 1000 });
  await picture.click();
  await vi.waitFor(() => expect(hostSimulator.state().loading).not.toBeNull());
  // The second attempt has to be over before the network returns. Then only the connection
  // listener can have brought the picture.
  await vi.waitFor(() => expect(hostSimulator.state().loading).toBeNull());
  hostSimulator.set('network', 'wifi');
  await vi.waitFor(() => expect(picture.element().querySelector('img')).not.toBeNull());
});

test('who leaves before he has a position finds the login again, not the tabs of whoever was signed in before', async () => {
  const { phone, gateway, open } = await salesPhone();
  // The app starts with somebody signed in, and this answer ends his session. The manager then
  // signs in but stops at the pledge, before he has a position.
  gateway.next({ path: 'getClauseInfo', answer: { ret: 0, error: { code: 1024 } } });
  open('PromiseDoc');
  await phone.getByPlaceholder('请输入用户名/邮箱').fill(manager.name);
  await logIn(phone, '123456');
  await expect.element(phone.getByText(/我承诺 \(\d\)/)).toBeVisible();
  // A fresh start at this point has to show an empty login and not the home tabs of the user
  // before.
  hostSimulator.start('V-IRE');
  await expect.element(phone.getByPlaceholder('请输入密码').last()).toHaveValue('');
});

test('two people sign in one after the other, and neither finds or sends what the other left', async () => {
  const { phone, gateway } = await signedOut();
  async function signIn({ name }: SampleSalesperson, position?: string) {
    // A pledge that is already read lets goOn pass straight to the positions.
    gateway.next({ path: 'getClauseInfo', answer: { ret: 1, data: { is_read: 1 } } });
    await phone.getByPlaceholder('请输入用户名/邮箱').fill(name);
    await logIn(phone, '123456');
    // Needed only for somebody with several positions. With a single one the login calls saveRole
    // without asking.
    if (position) await phone.getByText(position).click();
    if (position) await phone.getByText('确定').click();
    await expect.element(phone.getByLabelText('商户')).toBeVisible();
  }
  // Ends the session through a request of the running app, then waits until the login is ready for
  // the next user.
  async function expire() {
    gateway.next({ path: 'getUserConfig', answer: { ret: 0, error: { code: 1024 } } });
    await expect(syncConfig()).rejects.toMatchObject({ msg: '登录失效' });
    await expect.element(phone.getByLabelText('换一张')).toBeVisible();
  }
  // Takes the store of one merchant just to read its text and gives it back at once, so the check
  // doesn't hold on to it.
  function folded() {
    const { store, release } = merchantVisits.take(800106);
    release();
    return store.formData.visit_content;
  }

  await signIn(manager, '中关村组');
  const visit = merchantVisits.take(800106).store;
  // Leaves a draft behind. The same user has to find it after signing in again, and the teammate
  // must not.
  visit.formChange('visit_content', '老板不在');
  await expire();
  await signIn(manager, '中关村组');
  expect(folded()).toBe('老板不在');

  const refusal = { code: 1010, msg: '识别失败' };
  gateway.next({ path: 'doReadClause', answer: { ret: 0, error: refusal } });
  // The request stays open while its dialog is shown. The catch turns its later rejection into a
  // value, so it can be compared below and doesn't count as unhandled.
  const waiting = apiClient.doReadClause().catch(failure => failure);
  await expect.element(phone.getByText('人脸识别失败')).toBeVisible();
  // This answer is a second late, so it is still on its way when the session ends.
  gateway.next({ path: 'getUserConfig', delay: 1000, answer: { ret: 1, data: { manage_model: { of: 1 } } } });
  const late = syncConfig().catch(failure => failure);
  await expire();
  // The end of the session settles the waiting request with the refusal it had got.
  expect(await waiting).toEqual(refusal);
  hostSimulator.answerDialog('cancel');

  await signIn(teammate);
  // The late answer belongs to the session before: it has to be rejected, and its manage_model
  // must not reach the teammate's session.
  expect(await late).toMatchObject({ msg: '登录失效' });
  expect(sessionInfo.app.manageModel.of).toBeUndefined();
  expect(folded()).toBe('');
  await expect.element(phone.getByText('赵敏60101').first()).toBeVisible();
  expect(phone.getByText(/孙海涛/).elements()).toEqual([]);
});

test('a locked account leads to the help, a wrong captcha to another one', async () => {
  const { phone, sent, gateway } = await signedOut();
  const name = phone.getByPlaceholder('请输入用户名/邮箱');
  await name.fill('zhengwei');
  await logIn(phone, '123456');
  await expect.element(phone.getByText('查看帮助')).toBeVisible();
  // Still the one picture from the start: a locked account doesn't load another.
  expect(sent('GetValidateCode')).toHaveLength(1);
  hostSimulator.answerDialog('');

  // This time the code is wrong, which takes the last branch of refused(): a new picture, an empty
  // code field and a second request for it.
  await phone.getByPlaceholder('请输入验证码').fill('1');
  await phone.getByText('登录', { exact: true }).click();
  await expect.element(phone.getByPlaceholder('请输入验证码')).toHaveValue('');
  expect(sent('GetValidateCode')).toHaveLength(2);
  await vi.waitFor(() => expect(hostSimulator.state().dialogs).toHaveLength(1));
  hostSimulator.answerDialog('');

  // It takes the focus, but not from who is typing.
  const code = phone.getByPlaceholder('请输入验证码');
  await expect.element(code).toHaveFocus();
  await code.fill('2');
  // Leaves 300 ms in which the name is changed while the picture is loading.
  gateway.next({ path: 'GetValidateCode', delay: 300 });
  await phone.getByLabelText('换一张').click();
  await name.fill('zhengw');
  await expect.element(code).toHaveValue('');
  // The name differs from the one at the start of the request, so loadCaptcha clears the code but
  // leaves the focus alone.
  await expect.element(name).toHaveFocus();
});

/**
 * The refusal that opens the page for registering a face.
 */
const noFace = { ret: 0, error: { code: 1025, msg: '未采集人脸' } };

test('requests that wait for a face go on once it is registered', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  // Prepared once only, so the same request succeeds when it is sent again after the registration.
  gateway.next({ path: 'getClauseInfo', answer: noFace });
  open('PromiseDoc');
  await phone.getByText('采集本人人脸').click();
  hostSimulator.answerDialog('success');
  await expect.element(phone.getByText('销售人员诚信承诺书')).toBeVisible();
  // One photo was enough, and the pledge above appeared without being opened a second time.
  expect(sent('entryFace')).toHaveLength(1);
});

test('whoever gives up having his face registered leaves the page that asked', async () => {
  const { phone, gateway, open } = await salesPhone();
  hostSimulator.start('V-IRE');
  await expect.element(phone.getByLabelText('工具')).toBeVisible();
  // Ready nine times, so a repeated request is refused as well and can't bring up the pledge after
  // all.
  gateway.next({ path: 'getClauseInfo', answer: noFace, times: 9 });
  open('PromiseDoc');
  await expect.element(phone.getByText('采集本人人脸')).toBeVisible();
  // Closes the page without a registration. Its unmount cancels the request, and the pledge page
  // that asked has to go with it.
  await pressBack();
  await expect.element(phone.getByLabelText('工具')).toBeVisible();
  await expect.element(phone.getByText('诚信承诺书')).not.toBeInTheDocument();
  expect(phone.getByText('采集本人人脸').elements()).toEqual([]);
});

test('whoever gives it up on the home tabs chooses another position', async () => {
  const { phone, gateway, open, sent, answered } = await salesPhone();
  hostSimulator.start('V-IRE');
  await vi.waitFor(() => expect(sent('homePageHomeIndex')).toHaveLength(1));
  // The first request has to have its normal answer before the refusals are prepared, or it would
  // take one of them.
  await answered('homePageHomeIndex');
  gateway.next({ path: 'homePageHomeIndex', answer: noFace, times: 9 });
  open('ViewSettings');
  await expect.element(phone.getByText('问题反馈')).toBeVisible();
  // Back on the home tabs the refusal brings up the page for the face, which the next click gives
  // up.
  await pressBack();
  await phone.getByLabelText('返回').last().click();
  await expect.element(phone.getByText('选择岗位')).toBeVisible();
});

test('whoever gives up the face check gets to the login with the back key, not to the page that asked', async () => {
  const { phone, gateway, open } = await salesPhone();
  // Another code than noFace: a face is known here and has to be checked, so the host's check
  // opens and not the page for registering one.
  gateway.next({ path: 'getClauseInfo', answer: { ret: 0, error: { code: 1026, msg: '请验证人脸' } } });
  open('PromiseDoc');
  await expect.element(phone.getByText('识别成功')).toBeVisible();
  hostSimulator.answerDialog('');
  await expect.element(phone.getByText('选择岗位')).toBeVisible();
  // ChoosePositionPage handles the back key itself, and its leave() has to end at the login here.
  await pressBack();
  await expect.element(phone.getByPlaceholder('请输入密码')).toBeVisible();
});

// A phone number leads to one service and any other name to the other. In the second name "&"
// becomes %26 and "=" becomes %3D, so it stays a single parameter of the address.
test.each([
  ['13900060101', `${PASSPORT_URL}/#/resort-no`],
  ['li&admin=1', `${SSO_URL}/user/retrieve?username=li%26admin%3D1`],
])('"%s" replaces a forgotten password where it belongs', (name, address) => {
  expect(passwordPage(name).webUrl).toBe(address);
});
