import { within } from '#/platform/functions';
import { loading } from '#/shell/common/loading';
import { known } from '#/shell/common/text';
import { getDistanceWithUnit } from '#/shell/sales/distance';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { checkGPS, currentPosition } from '#/shell/sales/position';
import { alert } from '#/ui/common/popups/ModalAlertView';
import { colors } from '#/ui/common/theme/colors';
import type { Place } from '../records';
import type { VisitLocation } from '../VisitForm';
import type { VisitStore } from '../VisitStore';

export const NO_POSITION = '定位失败，请点击重新定位';

/** So many metres from a merchant a visit is still a visit. */
const MERCHANT_RANGE = 300;
export const POI_RANGE = 100;

/** A distance with its unit as visits show it, and whether it is too far. */
export function readDistance(distance = '', range = MERCHANT_RANGE) {
  if (distance === '' || distance.startsWith('>')) return { shown: distance, isOut: distance !== '' };
  const value = Number.parseInt(distance, 10);
  return distance.endsWith('km')
    ? { shown: `${value}千米`, isOut: true }
    : { shown: `${value}米`, isOut: value > range };
}

/** The location as visits send it. */
export const placeFields = ({ lat, lon, address }: VisitLocation) => ({
  gis_address: address,
  point: { lon, lat },
});

export const hasPosition = ({ lat, lon }: VisitLocation) => Boolean(Number(lat) && Number(lon));

/**
 * Where the salesperson is, and how far from the place that he visits; without such a place there is no distance. Never
 * rejects: a location without a position says so in its address. `isQuiet` keeps the alert away.
 */
export async function locateVisit(
  place: Place | undefined,
  { isQuiet = false } = {},
): Promise<VisitLocation> {
  try {
    const { lat, lon, describe } = await currentPosition();
    const { lat: toLat = 0, lon: toLon = 0 } = place ?? {};
    const distance = place && getDistanceWithUnit(lat, lon, toLat, toLon);
    if (hasPosition({ lat, lon })) return { lat, lon, distance, address: describe };
  } catch (failure) {
    if (!isQuiet) checkGPS(failure);
  }
  return { address: NO_POSITION };
}

/** So long a visit waits for the position that is looked for. */
const SEARCH_MS = 15_000;

export const searchEnds = <Found>(search: Promise<Found>) => loading.during(within(SEARCH_MS, search));

interface RangeActions {
  refresh: () => void;
  /** Opens the page that corrects the merchant's address. */
  correct: () => void;
  onPress?: (button: 'refresh' | 'correct' | 'cancel') => void;
}

/** Tells that the salesperson is too far away, and what he can do about it. */
export function alertRange(
  { address, distance }: VisitLocation,
  { isCanEditAddress }: Pick<VisitStore, 'isCanEditAddress'>,
  { refresh, correct, onPress }: RangeActions,
) {
  const mayCorrect = isCanEditAddress === 1;
  const refuse = () =>
    nativeBridge.alert({ title: '提示', msg: '该商户已提报地址变更，7天内只允许提报一次' });
  const button = (
    text: string,
    color: string,
    name: 'refresh' | 'correct' | 'cancel',
    step?: () => void,
  ) => ({
    text,
    style: { color },
    onPress() {
      onPress?.(name);
      step?.();
    },
  });
  alert('您当前定位不在商户范围内，不可提交拜访', `当前定位：${address ?? '未知'}${known`(${distance})`}`, [
    button('刷新定位', colors.blue, 'refresh', refresh),
    button(
      '校准商户地址',
      mayCorrect ? colors.blue : colors.lightGrey,
      'correct',
      mayCorrect ? correct : refuse,
    ),
    button('取消', colors.grey, 'cancel'),
  ]);
}
