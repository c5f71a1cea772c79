import { Dimensions, Linking, Platform } from 'react-native';
import { host } from '#/platform/host';
import { shared } from '#/platform/shared';
import type { Fields } from '../tracer/state';

/** An iPhone refuses to tell whose host doesn't name the link's scheme. */
const canOpen = (link: string) => Linking.canOpenURL(link).catch(() => false);

async function gather(user: { sales_id?: unknown; device_id?: unknown }, extra: Fields): Promise<Fields> {
  const { location } = await host.location.position();
  const { android_id, imei, localized_model, capacity, uuid, kernel_version, ...device } =
    await host.device.riskFields();
  const { height, width } = Dimensions.get('window');
  return {
    ...device,
    ...(Platform.OS === 'ios' && { build_product: 'Apple', build_tags: 'Apple' }),
    lat: location?.latitude,
    lng: location?.longitude,
    uid: user.sales_id,
    device_id: user.device_id,
    passport_id: '',
    build_display: `${height}x${width}`,
    current_time: Date.now(),
    wechat_exist: (await canOpen('weixin://')) || (await canOpen('wechat://')),
    ...extra,
    // Each system has its own ones of these.
    android_id,
    imei,
    localized_model,
    capacity,
    uuid,
    kernel_version,
  };
}

/** Reports what the phone tells about itself; gives the report's fields. */
export async function sendRiskReport(user: Parameters<typeof gather>[0], extra: Fields) {
  try {
    const fields = await gather(user, extra);
    shared.tracer?.requestRisk(fields);
    return fields;
  } catch (failure) {
    console.error(failure);
    throw failure;
  }
}
