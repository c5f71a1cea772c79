import { host } from '#/platform/host';
import type { PushMessage } from '#/platform/host/contract';
import { reportFault } from '#/shell/common/reportFault';
import { navigatorRegistry } from '../navigatorRegistry';
import { isAtWork } from '../session';
import { userWork } from '../userWork';
import { openMessage, readMessage } from './openMessage';
import { ShowPushMsg } from './ShowPushMsg';

/**
 * Opened messages whose pages are still to be opened: the one that started the app, and any that is opened while nobody is
 * signed in, wait for the home tabs.
 */
const launchQueue = userWork.heldForUser<PushMessage[]>(() => []);

export function executeLaunchNotificationQueue() {
  if (!isAtWork() || navigatorRegistry.navigatorStacks().length === 0) return;
  for (const message of launchQueue.get().splice(0)) {
    const extras = readMessage(message);
    if (extras) openMessage(extras);
  }
}

function receive(message: PushMessage) {
  if (message.notificationEventType === 'notificationArrived') {
    if (isAtWork() && readMessage(message)?.panel) ShowPushMsg(message);
  } else if (message.notificationEventType === 'notificationOpened') {
    launchQueue.get().push(message);
    executeLaunchNotificationQueue();
  }
}

let removeListener = () => {};

export function addNotificationObservers() {
  removeListener = host.push.onMessage(receive);
  host.push
    .launchMessage()
    .then(message => {
      if (message) launchQueue.get().push(message);
      // The host may tell it after the home tabs have opened.
      executeLaunchNotificationQueue();
    })
    .catch(reportFault);
}

export function removeThenAddNotificationObservers() {
  removeListener();
  addNotificationObservers();
}
