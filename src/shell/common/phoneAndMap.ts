import { Linking, Platform } from 'react-native';
import { within } from '#/platform/functions';
import { host } from '#/platform/host';
import { colors } from '#/ui/common/theme/colors';
import { type AlertOptions, showToast } from './hostDialogs';
import { loading } from './loading';

/** What the phone finds out about its place; nothing when that takes too long. */
export const phonePosition = () => within(15_000, host.location.position());

/** Dials a number; Android asks first. */
export function dial(
  number: string | number,
  alert: (options: AlertOptions) => unknown,
  onCancel?: () => void,
  onCall?: () => void,
) {
  const call = () => void Linking.openURL(`tel:${number}`).catch(console.log);
  if (Platform.OS === 'ios') {
    call();
    return;
  }
  alert({
    title: String(number),
    buttons: [
      { name: '呼叫', textColor: colors.blue, backgroundColor: colors.white, key: 'confirm' },
      { name: '取消', textColor: colors.grey, backgroundColor: colors.white, key: 'cancel' },
    ],
    resolve: key => {
      if (key === 'cancel') {
        onCancel?.();
        return;
      }
      call();
      onCall?.();
    },
  });
}

/** Shows the way from where the phone is to the named place. */
export async function callMap(latitude: number | string, longitude: number | string, name: string) {
  const target = {
    latitude: Number.parseFloat(`${latitude}`),
    longitude: Number.parseFloat(`${longitude}`),
    name,
  };
  if (!target.latitude || !target.longitude) {
    showToast('该地址没有定位，无法导航');
    return;
  }
  const location = (await loading.during(phonePosition()).catch(() => undefined))?.location;
  if (location) {
    host.location.navigate(
      { latitude: location.latitude, longitude: location.longitude, name: '我的位置' },
      target,
    );
  } else showToast('定位失败');
}
