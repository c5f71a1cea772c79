import { host } from '#/platform/host';
import type { PushMessage } from '#/platform/host/contract';
import { reportFault } from '#/shell/common/reportFault';
import { openMessage, readMessage } from './openMessage';
import { ShowPushMsg } from './ShowPushMsg';

/** Opened messages whose pages are still to be opened: the one that started the app waits for the home tabs. */
const launchQueue: PushMessage[] = [];

export function executeLaunchNotificationQueue() {
  for (const message of launchQueue.splice(0)) {
    const extras = readMessage(message);
    if (extras) openMessage(extras);
  }
}

function receive(message: PushMessage) {
  if (message.notificationEventType === 'notificationArrived') {
    if (readMessage(message)?.panel) ShowPushMsg(message);
  } else if (message.notificationEventType === 'notificationOpened') {
    launchQueue.push(message);
    executeLaunchNotificationQueue();
  }
}

let removeListener = () => {};

export function addNotificationObservers() {
  removeListener = host.push.onMessage(receive);
  host.push
    .launchMessage()
    .then(message => message && launchQueue.push(message))
    .catch(reportFault);
}

export function removeThenAddNotificationObservers() {
  removeListener();
  addNotificationObservers();
}
