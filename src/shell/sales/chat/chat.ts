import { Platform } from 'react-native';
import { emit } from '#/platform/events';
import { host } from '#/platform/host';
import type { ImCardPress } from '#/platform/host/contract';
import { reportFault } from '#/shell/common/reportFault';
import { nativeBridge } from '../nativeBridge';
import { sessionInfo } from '../session';

/** Whether the signed-in salesperson chats with merchants. */
export const hasChat = () => Number(sessionInfo.app.manageModel.display_im) === 1;

/** Tells pages that show chat rooms of every change in them. */
export function registerIMMessage() {
  host.im.onRooms(rooms => emit('IM_NEW_MESSAGE', rooms));
}

function openCard({ param: { type, info } }: ImCardPress) {
  const { companyId = '', id = '' } = info ?? {};
  if (type === 'type-product') nativeBridge.jumpToModule('V-IRE', 'StoreDetail', { companyId });
  if (type === 'type-order') {
    nativeBridge.jumpToModule('V-IRE', 'ViewOrderDetail', { orderId: id, companyId });
  }
}

let stopCards = () => {};

/** Lets cards in a chat open their merchant or order. The home pages ask for it each time they load. */
export function addIMSelectOrderOrProductObserver() {
  stopCards();
  stopCards = hasChat() ? host.im.onCardPress(openCard) : () => {};
}

/** The service knows rooms of merchants by the last part of their group's id. */
function roomName(groupId: string) {
  const parts = groupId.split('_');
  return parts.length === 3 ? parts[2] : '';
}

/** Opens a merchant's chat room. */
export async function jumpToIMVC(groupId = '') {
  if (!groupId) nativeBridge.showToast('groupid为空');
  else if (hasChat()) {
    try {
      await host.im.openRoom(groupId, roomName(groupId));
      // An iPhone's service answers only when it finds no such room.
      if (Platform.OS === 'ios') nativeBridge.showToast('找不到对应名称的房间信息');
    } catch (failure) {
      reportFault(failure);
    }
  }
}
