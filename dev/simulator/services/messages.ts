/*
 * Plays the push service, the chat and the sharing targets. Push has a single listener, whereas
 * room changes and card presses go to sets of them. Functions that simulate an event from outside
 * return whether somebody took it, and the rooms themselves live in the phone state, from which
 * each notice is built.
 */
import type {
  HostIM,
  HostPush,
  HostShare,
  ImCardPress,
  ImRoom,
  ImRooms,
  PushMessage,
} from '#/platform/host/contract';
import { system } from '../phone';
import { phoneState, setOption } from '../phoneState';
import { closeContainer, openPageWithUrl } from './containers';

let messageListener: ((message: PushMessage) => void) | undefined;

/**
 * Android gets the extras as JSON text, {"id":7} for an id of 7; iOS gets the object itself.
 */
const toMessage = (extras: object, notificationEventType: string): PushMessage => ({
  notificationEventType,
  extras: system === 'android' ? JSON.stringify(extras) : extras,
});

/**
 * Sends a push message that arrives while the app runs, that the user opens, or that the next start finds. Tells with
 * false that no app takes messages now, as the chat's functions do.
 */
export function pushMessage(extras: object, how: 'arrive' | 'open' | 'launch' = 'arrive') {
  const message = toMessage(extras, how === 'arrive' ? 'notificationArrived' : 'notificationOpened');
  if (how === 'launch') setOption('launchMessage', message);
  else messageListener?.(message);
  // A launch message is stored rather than delivered, so it counts as taken even without a
  // listener.
  return how === 'launch' || messageListener !== undefined;
}

export const push: HostPush = {
  init() {},
  onMessage(listener) {
    messageListener = listener;
    return () => {
      // A late call from a replaced listener must not remove its successor.
      if (messageListener === listener) messageListener = undefined;
    };
  },
  async launchMessage() {
    const { launchMessage } = phoneState.get().options;
    // Cleared on reading, so the same message isn't found a second time.
    setOption('launchMessage', null);
    return launchMessage;
  },
  registrationId: async () => ({ registerID: 'sample-registration' }),
  setBadge() {},
};

const cardPress = new Set<(press: ImCardPress) => void>();
const roomChange = new Set<(rooms: ImRooms) => void>();
const toRooms = (): ImRooms => ({ param: { dataList: phoneState.get().rooms } });

function changeRoom(groupid: string, change: (room: ImRoom) => Partial<ImRoom>) {
  const rooms = phoneState
    .get()
    .rooms.map(room => (room.groupid === groupid ? { ...room, ...change(room) } : room));
  // The state has to change before the listeners run, since toRooms reads the rooms from it.
  phoneState.update({ rooms });
  for (const listener of roomChange) listener(toRooms());
  return roomChange.size > 0;
}

/** A merchant writes in the chat. */
export function receiveChat(text: string, { groupid } = phoneState.get().rooms[0]) {
  return changeRoom(groupid, ({ unread }) => ({ roomLastMessageText: text, unread: unread + 1 }));
}

const CHAT = 'native://chat';

/** Presses a card in a chat, which makes way for the page that the app opens. */
export function pressCard(param: ImCardPress['param']) {
  const top = phoneState.get().containers.at(-1);
  // Closes the chat before the listeners run; afterwards, the page that one of them opens would be
  // on top and be closed in its place.
  if (top?.kind === 'native' && top.url === CHAT) closeContainer();
  for (const listener of cardPress) listener({ param });
  return cardPress.size > 0;
}

function listenTo<Event>(listeners: Set<(event: Event) => void>) {
  return (listener: (event: Event) => void) => {
    listeners.add(listener);
    // Listeners sit in a set, so a function added twice is called once and a single removal ends
    // it.
    return () => void listeners.delete(listener);
  };
}

export const im: HostIM = {
  login: async () => ({}),
  autoLogin() {},
  logout() {},
  rooms: async () => toRooms(),
  onRooms: listenTo(roomChange),
  onCardPress: listenTo(cardPress),
  async openRoom(groupId) {
    const room = phoneState.get().rooms.find(({ groupid }) => groupid === groupId);
    if (!room) return;
    openPageWithUrl(CHAT, room.displayName);
    // Opening the room counts as reading it: unread drops to 0 and the room listeners are told.
    changeRoom(groupId, () => ({ unread: 0 }));
    // On iOS the promise never settles, so code that awaits openRoom doesn't go on. The steps
    // above are done by then.
    if (system === 'ios') await new Promise(() => {});
  },
};

async function hand() {
  if (phoneState.get().options.sharingFails) throw new Error('保存失败');
}

export const share: HostShare = { saveToAlbum: hand, shareWeChat: hand, shareDingTalk: hand };
