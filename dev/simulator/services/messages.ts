import type { HostIM, HostPush, HostShare, ImRooms, PushMessage } from '#/platform/host/contract';
import { system } from '../phone';
import { phoneState, setOption } from '../phoneState';

let messageListener: ((message: PushMessage) => void) | undefined;

const toMessage = (extras: object, notificationEventType: string): PushMessage => ({
  notificationEventType,
  extras: system === 'android' ? JSON.stringify(extras) : extras,
});

/** Sends a push message that arrives while the app runs, that the user opens, or that the next start finds. */
export function pushMessage(extras: object, how: 'arrive' | 'open' | 'launch' = 'arrive') {
  const message = toMessage(extras, how === 'arrive' ? 'notificationArrived' : 'notificationOpened');
  if (how === 'launch') setOption('launchMessage', message);
  else messageListener?.(message);
}

export const push: HostPush = {
  init() {},
  onMessage(listener) {
    messageListener = listener;
    return () => {
      if (messageListener === listener) messageListener = undefined;
    };
  },
  async launchMessage() {
    const { launchMessage } = phoneState.get().options;
    setOption('launchMessage', null);
    return launchMessage;
  },
  registrationId: async () => ({ registerID: 'sample-registration' }),
  setBadge() {},
};

const rooms: ImRooms = {
  param: {
    dataList: [
      { groupId: 'room-1', name: '老张川菜馆', unread: 2 },
      { groupId: 'room-2', name: '胖婶包子铺', unread: 0 },
    ],
  },
};

export const im: HostIM = {
  login: async () => ({}),
  autoLogin() {},
  logout() {},
  rooms: async () => rooms,
  onRooms: () => () => {},
  onCardPress: () => () => {},
  openRoom: async () => ({}),
};

async function hand() {
  if (phoneState.get().options.sharingFails) throw new Error('保存失败');
}

export const share: HostShare = { saveToAlbum: hand, shareWeChat: hand, shareDingTalk: hand };
