import { Linking, Platform } from 'react-native';
import { emit } from '#/platform/events';
import { within } from '#/platform/functions';
import { host } from '#/platform/host';
import type { Coordinate } from '#/platform/host/contract';
import { colors } from '#/ui/common/theme/colors';
import { type AlertOptions, showToast } from './hostDialogs';
import { loading } from './loading';
import { reportFault } from './reportFault';
import { removeGap } from './text';

/** What the phone finds out about its place; nothing when that takes too long. */
export const phonePosition = () => within(15_000, host.location.position());

/** Positions jitter: some ten metres make no difference. */
export const isSamePlace = (one?: Coordinate, other?: Coordinate) =>
  one?.latitude.toFixed(4) === other?.latitude.toFixed(4) &&
  one?.longitude.toFixed(4) === other?.longitude.toFixed(4);

/** After so much time the phone may be somewhere else altogether, such as after a drive with the screen locked. */
const KNOWN_MS = 3 * 60_000;

/** Whether a place that was found then still tells where the phone is. By the clock that goes on while it is locked. */
export const isKnownPlace = (foundAt: number) => Date.now() - foundAt < KNOWN_MS;

/** So long what also works without the phone's place, or with a former one, waits for it. */
const PATIENCE_MS = 1000;
/** Who is on the road is elsewhere all the time: what loads again for his new place must not do so without end. */
const ON_THE_ROAD_MS = 30_000;
/** By the phone's clock: all others stand still while it is locked. */
let movedAt = 0;

/** Waits a moment for the search of the phone. When that ends later, and elsewhere, what shows is loaded again. */
export async function waitForPlace(former: Coordinate | undefined, search: Promise<Coordinate | undefined>) {
  if (await within(PATIENCE_MS, search)) return;
  const follow = (found: Coordinate | undefined) => {
    if (!found || isSamePlace(found, former) || Date.now() - movedAt < ON_THE_ROAD_MS) return;
    movedAt = Date.now();
    emit('PLACE_CHANGED');
  };
  search.then(follow).catch(reportFault);
}

/** Dials a number; Android asks first. Tells whether it was dialled. */
export async function dial(
  number: string | number,
  alert: (options: AlertOptions) => Promise<string | undefined>,
) {
  const asks = Platform.OS === 'android';
  const key = asks
    ? await alert({
        title: String(number),
        buttons: [
          { name: '呼叫', textColor: colors.blue, backgroundColor: colors.white, key: 'confirm' },
          { name: '取消', textColor: colors.grey, backgroundColor: colors.white, key: 'cancel' },
        ],
      })
    : 'confirm';
  if (key !== 'confirm') return false;
  Linking.openURL(`tel:${removeGap(String(number))}`).catch(console.log);
  return true;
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
