import { emit } from '#/platform/events';
import { drivers } from '#dev/samples/people';
import { phoneState } from '../phoneState';
import { tellAppear } from './containers';
import { ask } from './dialogs';
import { signIn } from './storage';

const TITLE = '请选择登录的司机';

/** Several refused requests ask for the login at once; it opens one time. */
export async function showLogin() {
  const { dialogs, containers } = phoneState.get();
  if (dialogs.some(dialog => dialog.titleDict?.title === TITLE)) return;
  const top = containers.at(-1);
  // Whoever has left the app is asked when he opens it again.
  if (!top) return;
  // The sales apps have a login page of their own.
  if (top.kind === 'module' && top.module !== 'DRIVER') return;
  const { key } = await ask({
    kind: 'sheet',
    titleDict: { title: TITLE },
    buttons: drivers
      .map(({ userName, phone, userNo }) => ({ name: `${userName}  ${phone}`, key: userNo }))
      .reverse(),
    cancelDict: { name: '取消' },
  });
  const driver = drivers.find(({ userNo }) => userNo === key);
  if (driver) {
    signIn(driver);
    emit('CRM_BIRDGE_EVENT', { name: 'RN_RELOAD_INFO' });
  }
  // The login screen closes, and the app shows again.
  setTimeout(tellAppear);
}
