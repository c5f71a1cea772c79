import { host } from '#/platform/host';
import type { ImRooms } from '#/platform/host/contract';
import { reportFault } from '#/shell/common/reportFault';
import { hasChat } from '#/shell/sales/chat/chat';

/** How many messages of a chat group nobody has read; nothing when there is no such room. */
export const unreadIn = (groupId: string | undefined, { param }: ImRooms) =>
  param.dataList.find(({ groupid }) => groupid === groupId)?.unread;

/** Hands over the chat rooms of whoever chats with merchants. */
export async function readRooms(take: (rooms: ImRooms) => void) {
  if (hasChat()) await host.im.rooms().then(take).catch(reportFault);
}
