import { observable, runInAction } from 'mobx';
import { Platform } from 'react-native';
import { emit } from '#/platform/events';
import { isEmpty } from '#/platform/functions';
import { host } from '#/platform/host';
import type { ImRooms } from '#/platform/host/contract';
import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import { updateMessage } from '#/shell/sales/tabMessages';
import { userWork } from '#/shell/sales/userWork';
import { messageOperations } from '../operations';

const { messageGetUnReadCount } = callsOf(messageOperations);

const categories = [1, 2, 3];

/** Of the to-dos, the notices and the announcements; empty until they have been counted. */
const counts = userWork.heldForUser(() => observable.box<readonly number[]>([]));

/** How many messages the user hasn't read. */
export const unreadMessages = {
  get counts() {
    return counts.get().get();
  },
  get total() {
    return unreadMessages.counts.reduce((sum, count) => sum + count, 0);
  },
  /**
   * Asks the service. Rejects when it can't tell; then the counts stay as they were. So they do when it leaves out a
   * kind, unless that means that there is none.
   */
  async count({ missingIsNone = false, isSilent = false } = {}) {
    if (isEmpty(sessionInfo.app.position_id)) return;
    const { items = [] } = await messageGetUnReadCount(undefined, { isSilent });
    const found = categories.map(wanted => items.find(({ category }) => Number(category) === wanted));
    if (missingIsNone || found.every(Boolean))
      runInAction(() => counts.get().set(found.map(kind => Number(kind?.count) || 0)));
    if (unreadMessages.counts.length === 0) return;
    if (Platform.OS === 'ios') host.push.setBadge(unreadMessages.total);
    emit('refreshRedDot', { showRedDot: unreadMessages.total > 0 });
  },
};

/** Counts them for the tab of a district manager. */
export async function countForDistrict({ isSilent = false } = {}) {
  await unreadMessages.count({ missingIsNone: true, isSilent });
  updateMessage({ msgCount: unreadMessages.total, screen: 'ViewDistrictMessage' });
}

/** Sets the number on the tab "Message". */
export function showBadgeValueAtTab(count: number) {
  if (sessionInfo.app.isCCrm) return;
  updateMessage({ msgCount: count > 99 ? '99+' : count || '', screen: 'Message' });
}

/** Sets it to all that is unread, in the salesperson's chats as well. */
export function showUnreadWithChats({ param }: Partial<ImRooms>) {
  const chats = param?.dataList?.reduce((sum, { unread }) => sum + unread, 0) ?? 0;
  showBadgeValueAtTab(unreadMessages.total + chats);
}
