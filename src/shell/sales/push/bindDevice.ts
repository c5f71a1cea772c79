import { host } from '#/platform/host';
import { getText, removeItem, setText } from '#/platform/storage';
import { callsOf } from '../feature';
import { sessionInfo, whoWorks } from '../session';
import { pushOperations } from './operations';

const { messageDeviceBind } = callsOf(pushOperations);

/** Where the phone keeps whose push messages reach it. */
const BOUND_TO = 'pushBoundTo';

/** Lets the push messages of whoever works here reach this phone. Each start tries again until it has worked. */
export async function bindDevice() {
  const user = whoWorks();
  if (!user || (await getText(BOUND_TO)) === user) return;
  const { registerID = '' } = (await host.push.registrationId()) ?? {};
  // Somebody else may work here since.
  if (user !== whoWorks()) return;
  const device = { registrationID: registerID, positionId: sessionInfo.app.position_id };
  await messageDeviceBind(device, { isSilent: true });
  // Without an id nothing arrives yet.
  if (registerID) await setText(BOUND_TO, user);
}

/** Whoever begins to work in a position may have used another phone meanwhile. */
export const forgetBinding = () => removeItem(BOUND_TO);
