import type { HostIM, HostPush, HostShare } from '#/platform/host/contract';

const nothing = () => () => {};

export const push: HostPush = {
  init() {},
  onMessage: nothing,
  launchMessage: async () => null,
  registrationId: async () => ({ registerID: 'sample-registration' }),
  setBadge() {},
};

export const im: HostIM = {
  login: async () => undefined,
  autoLogin() {},
  logout() {},
  rooms: async () => ({ param: { dataList: [] } }),
  onRooms: nothing,
  onCardPress: nothing,
  openRoom: async () => undefined,
};

export const share: HostShare = {
  saveToAlbum: async () => undefined,
  shareWeChat: async () => undefined,
  shareDingTalk: async () => undefined,
};
