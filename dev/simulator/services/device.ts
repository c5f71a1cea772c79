import type { HostDevice } from '#/platform/host/contract';
import { hasNotch, statusBarHeight, system } from '../phone';
import { phoneState } from '../state';
import { ask } from './dialogs';

const isOnline = () => phoneState.current.options.network !== 'none';

export const device: HostDevice = {
  appVersion: '5.2.0',
  uniqueId: 'sample-device-1',
  systemVersion: system === 'ios' ? '17.4' : '13',
  model: system === 'ios' ? 'Sample Phone 12' : 'Sample A7',
  buildProduct: system === 'ios' ? '' : 'sample_a7',
  hasNotch,
  statusBarHeight,
  networkType: async () => phoneState.current.options.network,
  carrier: async () => '中国移动',
  isRooted: async () => phoneState.current.options.rooted,
  riskFields: async () => ({}),
  onConnection(listener) {
    let known = isOnline();
    return phoneState.watch(() => {
      if (known === isOnline()) return;
      known = isOnline();
      listener(known);
    });
  },
  permission: async kind => ({ result: phoneState.current.options[kind] }),
  async requestPermission(kind) {
    const { key } = await ask({
      kind: 'alert',
      direction: 'row',
      titleDict: { title: `允许应用使用${kind === 'camera' ? '相机' : '位置'}？` },
      buttons: [
        { name: '允许', key: 'allow', textColor: '#3072F6' },
        { name: '不允许', key: 'deny', textColor: '#666666' },
      ],
    });
    phoneState.update({ options: { ...phoneState.current.options, [kind]: key === 'allow' ? '1' : '2' } });
  },
};
