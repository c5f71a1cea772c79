/*
 * Answers position, address and nearby searches from the sample places and the options. Single
 * requests go through locate, which may ask for permission, wait and fail; the watch reads the
 * options directly and stays silent where locate would throw.
 */
import type { Coordinate, HostLocation, Place, Position } from '#/platform/host/contract';
import { places } from '#dev/samples/places';
import { phoneState } from '../phoneState';
import { requestPermission } from './device';

const toPosition = ({ latitude, longitude, address, name }: Place): Position => ({
  location: { latitude, longitude, address },
  reGeocode: { locationDescribe: `在${name}附近` },
});

/** Metres between two points a few kilometres apart. */
function distance(from: Coordinate, to: Coordinate) {
  // A degree of longitude shrinks with the cosine of the latitude: at 60° the cosine is 0.5, so it
  // counts 55,660 metres instead of 111,320.
  const degree = 111_320;
  const narrowing = Math.cos((from.latitude * Math.PI) / 180);
  return Math.hypot(
    (to.latitude - from.latitude) * degree,
    (to.longitude - from.longitude) * degree * narrowing,
  );
}

/**
 * On equal distance the earlier place stays. The list must not be empty, as reduce has no starting
 * value here.
 */
export const nearestPlace = (point: Coordinate) =>
  places.reduce((best, place) => (distance(point, place) < distance(point, best) ? place : best));

/** The phone's place, or the failure that position requests get now. */
async function locate() {
  const { positionDelay, location } = phoneState.get().options;
  if (location === '0') await requestPermission('location');
  await new Promise(resolve => setTimeout(resolve, positionDelay * 1000));
  // Read afresh, because the dialog has stored its answer by now and other options may have
  // changed during the wait.
  const { options } = phoneState.get();
  if (options.location !== '1') {
    throw new Error('手机不允许定位，请确认用户授予定位权限或者手机是否打开定位开关');
  }
  if (options.positionFailure) throw new Error(options.positionFailure);
  return options.position;
}

/**
 * Does nothing at first, so that watch and stopWatch can call it before there is a watch.
 */
let endWatch = () => {};

/** Each sample place but the depots is one to eat at. */
const matches = ({ name, address }: Place, keyword: string) =>
  keyword === '小吃' ? !name.includes('分拨中心') : (name + address).includes(keyword);

export const location: HostLocation = {
  position: async () => toPosition(await locate()),
  watch(listener) {
    // One watch runs at a time: a new listener replaces the one before.
    endWatch();
    let told: Place | undefined;
    const tell = () => {
      const { position, positionFailure, location } = phoneState.get().options;
      // Places are compared by identity. A failure doesn't reset what was told, so when it ends
      // with the place unchanged, the listener hears nothing new.
      if (position === told || positionFailure || location !== '1') return;
      told = position;
      listener(toPosition(position));
    };
    endWatch = phoneState.watch(tell);
    tell();
  },
  stopWatch: () => endWatch(),
  async reverse(point) {
    const { address, province, city, area } = nearestPlace(point);
    return { address, sematicDescription: address, province, city, district: area };
  },
  async searchNearby({ keyword = '', radius = 5000, page = 1, ...point }) {
    if (page > 1) return [];
    // The filter makes a new array, so sorting leaves the shared sample list in its order.
    return places
      .filter(place => matches(place, keyword) && distance(point, place) <= radius)
      .sort((one, other) => distance(point, one) - distance(point, other));
  },
  navigate() {},
  // Turns one corner: from latitude 30, longitude 104 to 31, 105 the route passes 30, 105.
  planRoute: async (from, to) => [from, { latitude: from.latitude, longitude: to.longitude }, to],
};

/** The driver app's position text. Without a position only the fields that tell a faked one are there. */
const positionText = ({ longitude, latitude, address }: Partial<Place> = {}) =>
  JSON.stringify({
    longitude,
    latitude,
    address,
    mockGpsStrategy: 0,
    mockGpsProbability: 0,
    realMockDis: 0,
    realLng: '',
    realLat: '',
    realLocCoorType: '',
    realLocTime: '',
    realLocType: '',
  });

/** The empty text where the phone can't tell. */
export const deviceLocationInfo = () => locate().then(positionText, () => '');

export async function manualLocation() {
  const { manualPosition } = phoneState.get().options;
  // A manual position skips permission, delay and failure. If locate fails instead, the text lacks
  // the coordinates and address, because JSON.stringify drops undefined fields.
  return positionText(manualPosition ?? (await locate().catch(() => undefined)));
}
