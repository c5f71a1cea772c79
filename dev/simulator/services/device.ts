/*
 * Answers the app's questions about the phone from a fixed profile and from the simulator's
 * options. The profile is chosen by system once, when the module loads, whereas network, root
 * state and permissions are read from the options at each call, so a changed option shows in the
 * next answer. A permission request writes its outcome back to the options, where the permission
 * query finds it.
 */
import type { HostDevice, Permission, System } from '#/platform/host/contract';
import { hasNotch, statusBarHeight, system } from '../phone';
import { phoneState, setOption } from '../phoneState';
import { ask } from './dialogs';

const isOnline = () => phoneState.get().options.network !== 'none';

interface Model {
  systemVersion: string;
  model: string;
  buildProduct: string;
  riskFields: Record<string, string | number>;
}

const models: Record<System, Model> = {
  android: {
    systemVersion: '14',
    model: 'Sample A7',
    buildProduct: 'sample_a7',
    riskFields: { android_id: 'sample-android-id', imei: 'sample-meid' },
  },
  ios: {
    systemVersion: '17.5',
    model: 'Sample Phone 12',
    buildProduct: '',
    riskFields: {
      localized_model: 'Phone',
      capacity: 128_000_000_000,
      uuid: 'sample-device',
      kernel_version: '23.5.0',
    },
  },
};
const { systemVersion, model, buildProduct, riskFields } = models[system];

export async function requestPermission(kind: Permission) {
  const { key } = await ask({
    kind: 'alert',
    titleDict: { title: `允许应用使用您的${kind === 'camera' ? '相机' : '位置'}吗？` },
    buttons: [
      { name: '不允许', key: 'deny', textColor: '#999999' },
      { name: '允许', key: 'allow' },
    ],
  });
  // Anything but the allow button counts as a refusal, also the empty key with which the back key
  // leaves a dialog. Since '0' is never written here, a position request doesn't ask again
  // afterwards.
  setOption(kind, key === 'allow' ? '1' : '2');
}

const appVersion = '5.2.0';

export const device: HostDevice = {
  appVersion,
  uniqueId: 'sample-device',
  systemVersion,
  model,
  buildProduct,
  hasNotch,
  statusBarHeight,
  networkType: async () => phoneState.get().options.network,
  carrier: async () => '中国移动',
  isRooted: async () => phoneState.get().options.rooted,
  // The fields of the system are spread last, so they would win over a shared field of the same
  // name.
  riskFields: async () => ({
    device_name: model,
    idfa: '',
    idfv: '',
    mno: '中国移动',
    mac: '',
    ssid: '',
    bssid: '',
    app_version: appVersion,
    local_ip_address: '192.0.2.7',
    network_type: phoneState.get().options.network,
    build_release: systemVersion,
    build_product: buildProduct,
    build_tags: 'release-keys',
    battery_status: 0.8,
    language: 'zh',
    time_zone: 'Asia/Shanghai',
    boot_time: Date.now() - 86_400_000,
    device_total_memory_size: 4_000_000_000,
    device_available_memory_size: 1_200_000_000,
    cur_cpu_freq: '',
    cpu_name: 'arm64',
    is_rooted: phoneState.get().options.rooted,
    ...riskFields,
  }),
  onConnection(listener) {
    let told = isOnline();
    return phoneState.watch(() => {
      // Listeners hear about crossing to or from 'none'; a change between two networks that both
      // count as online ends here.
      if (told === isOnline()) return;
      told = isOnline();
      listener(told);
    });
  },
  permission: async kind => ({ result: phoneState.get().options[kind] }),
  requestPermission,
};
