import { Linking, Platform } from 'react-native';
import { host } from '#/platform/host';
import { colors } from '#/ui/common/theme/colors';
import { type AlertOptions, showToast } from './hostDialogs';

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
  try {
    const { location } = await host.location.position();
    host.location.navigate(
      { latitude: location.latitude, longitude: location.longitude, name: '我的位置' },
      { latitude: Number.parseFloat(`${latitude}`), longitude: Number.parseFloat(`${longitude}`), name },
    );
  } catch {
    showToast('定位失败');
  }
}
