import { Platform } from 'react-native';
import { showUnreadWithChats, unreadMessages } from '#/features/sales/start/messages/shared/unreadMessages';
import { on } from '#/platform/events';
import { isEmpty } from '#/platform/functions';
import { host } from '#/platform/host';
import { reportFault } from '#/shell/common/reportFault';
import { addIMSelectOrderOrProductObserver, hasChat } from '#/shell/sales/chat/chat';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { sessionInfo } from '#/shell/sales/session';

const COUNT_AFTER_MS = 2000;

/** The phone knows its position at once when a page asks, as long as it follows it. */
function followPosition() {
  if (Platform.OS === 'android') host.location.stopWatch();
  host.location.watch(() => {});
  return () => host.location.stopWatch();
}

/** Keeps the number on the tab "Message". */
function countMessages() {
  const { isManager, position_id } = sessionInfo.app;
  if (isManager || isEmpty(position_id)) return () => {};
  let isOpen = true;
  async function count() {
    await unreadMessages.count();
    if (!hasChat()) return;
    // Chats are only told of when one of them changes.
    const rooms = await host.im.rooms();
    if (isOpen) showUnreadWithChats(rooms);
  }
  // What the salesperson sees loads first.
  const timer = setTimeout(() => count().catch(reportFault), COUNT_AFTER_MS);
  if (hasChat()) addIMSelectOrderOrProductObserver();
  const stop = hasChat() ? on('IM_NEW_MESSAGE', showUnreadWithChats) : () => {};
  return () => {
    isOpen = false;
    clearTimeout(timer);
    stop();
  };
}

/** What goes on while a salesperson's home tab is there. Returns what ends it. */
export function openHome() {
  nativeBridge.checkAppUpdate();
  const stops = [followPosition(), countMessages()];
  return () => {
    for (const stop of stops) stop();
  };
}
