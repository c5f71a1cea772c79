import type { Coordinate, HostLocation, Place, Position } from '#/platform/host/contract';
import { places } from '#dev/samples/places';
import { phoneState } from '../state';

const after = (seconds: number) => new Promise(resolve => setTimeout(resolve, seconds * 1000));

const toPosition = ({ latitude, longitude, address, name }: Place): Position => ({
  location: { latitude, longitude, address },
  reGeocode: { locationDescribe: `在${name}附近` },
});

/** Metres between two points a few kilometres apart. */
function distance(from: Coordinate, to: Coordinate) {
  const metres = 111_320;
  const width = Math.cos((from.latitude * Math.PI) / 180);
  return Math.hypot((to.latitude - from.latitude) * metres, (to.longitude - from.longitude) * metres * width);
}

const nearest = (point: Coordinate) =>
  places.reduce((best, place) => (distance(point, place) < distance(point, best) ? place : best));

async function position() {
  await after(phoneState.current.options.positionDelay);
  const { position, positionFailure, location } = phoneState.current.options;
  if (location !== '1') {
    throw new Error('手机不允许定位，请确认用户授予定位权限或者手机是否打开定位开关');
  }
  if (positionFailure) throw new Error(positionFailure);
  return toPosition(position);
}

let stopWatching = () => {};

export const location: HostLocation = {
  position,
  watch(listener) {
    stopWatching();
    let seen: Place | undefined;
    const tell = () => {
      const { position, positionFailure, location } = phoneState.current.options;
      if (position === seen || positionFailure || location !== '1') return;
      seen = position;
      listener(toPosition(position));
    };
    stopWatching = phoneState.watch(tell);
    tell();
  },
  stopWatch: () => stopWatching(),
  async reverse(point) {
    const { address, province, city, area } = nearest(point);
    return { address, sematicDescription: address, province, city, district: area };
  },
  async searchNearby({ keyword = '', radius = 5000, page = 1, ...point }) {
    return page > 1
      ? []
      : places
          .filter(place => place.name.includes(keyword) && distance(point, place) <= radius)
          .sort((one, other) => distance(point, one) - distance(point, other));
  },
  navigate() {},
  planRoute: async (from, to) => [from, { latitude: from.latitude, longitude: to.longitude }, to],
};

/** The driver app's position text, with the fields that tell a faked position. */
export async function deviceLocationInfo(hand?: 'by hand') {
  const { longitude, latitude } = await position().then(
    answer => (hand && phoneState.current.options.manualPosition) || answer.location,
    (): Partial<Coordinate> => ({}),
  );
  return JSON.stringify({
    longitude,
    latitude,
    mockGpsStrategy: 0,
    mockGpsProbability: 0,
    realMockDis: 0,
    realLng: '',
    realLat: '',
    realLocCoorType: 'gcj02',
    realLocTime: '',
    realLocType: 61,
  });
}
