import { type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Coordinate } from '#/platform/host/contract';
import { MapView } from '#/platform/ui/MapView';
import type { MapHandle, MapMarker, MapRegion, MapViewProps } from '#/platform/ui/mapContract';
import type { Answer } from '#/shell/common/Answer';
import { isSamePlace } from '#/shell/common/phoneAndMap';
import { reportFault } from '#/shell/common/reportFault';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import {
  checkGPS,
  currentPosition,
  lastPosition,
  type Position,
  positionOrAlert,
} from '#/shell/sales/position';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { CountMark } from './CountMark';
import { clustersOf } from './clusters';
import { BEIJING, coordinateOf } from './coordinate';
import { MapFailure } from './MapFailure';

/** What stands on the map in a group when its neighbours are too close. */
interface GroupedPlace extends Coordinate {
  title: string;
}

export interface MerchantMapHandle extends MapHandle {
  /** Looks where the user is and takes the map there; keeps the zoom unless it gets another one. */
  locate(zoom?: number): Promise<void>;
}

interface Props<Place extends GroupedPlace>
  extends Pick<MapViewProps, 'minZoom' | 'maxZoom' | 'shapes' | 'onRegionChange' | 'onPressEmpty'> {
  ref?: Ref<MerchantMapHandle>;
  zoom?: number;
  /** What it shows as soon as that is known, in place of going to the user. */
  first?: Pick<MapRegion, 'center' | 'zoom'>;
  places?: Place[];
  /** Gets the place, or those of a pressed group. */
  onPressPlaces?: (places: Place[]) => void;
  /** Stand alone, above the places. */
  markers?: MapMarker[];
  onLocated?: (here: Coordinate) => void;
  /** Stand over the lower edge of the map, or over the cards. */
  buttons?: (map: { isHere: boolean }) => ReactNode;
  /** Of what was pressed. */
  cards?: ReactNode;
  /** What the page fills the map from: it says so when one of them can't be had. */
  // biome-ignore lint/suspicious/noExplicitAny: whatever they hold
  answers?: readonly Answer<any, any>[];
}

const MOVE_MS = 100;
const FIRST_MOVE_MS = 500;

const pin = <StaticIcon icon="icon/img_point_r_small" style={{ width: 23, height: 35 }} />;
const userMark = <StaticIcon icon="icon/icon_blue_currentLocation" size={24} />;

/** A map around the user, with merchants on it and the cards of those that he presses. */
export function MerchantMap<Place extends GroupedPlace>({ ref, zoom = 16, ...props }: Props<Place>) {
  const {
    first,
    places,
    onPressPlaces,
    markers = [],
    onRegionChange,
    onLocated,
    buttons,
    cards,
    answers,
    ...map
  } = props;
  const view = useRef<MapHandle>(null);
  const [here, setHere] = useState<Coordinate>();
  /** The map is drawn when it is known where: at first around the last position, if there is one. */
  const [start, setStart] = useState(() => first?.center ?? coordinateOf(lastPosition()));
  const [region, setRegion] = useState<MapRegion>();
  /** It was taken elsewhere before the user was found, and stays there. */
  const isPlaced = useRef(false);

  const markUser = (position: Position) => {
    const found = coordinateOf(position);
    if (!found) {
      nativeBridge.showToast('定位失败');
      return undefined;
    }
    setHere(found);
    onLocated?.(found);
    setStart(known => known ?? found);
    return found;
  };
  const goTo = (position: Position, newZoom?: number) => {
    const found = markUser(position);
    if (found && (newZoom || !isSamePlace(region?.center ?? start, found))) {
      view.current?.moveTo(found, { zoom: newZoom, milliseconds: MOVE_MS });
    }
  };
  const begin = (position: Position) => {
    if (isPlaced.current) markUser(position);
    else goTo(position);
  };
  const handle: MerchantMapHandle = {
    locate: async newZoom => goTo(await positionOrAlert(), newZoom),
    moveTo: (...move) => view.current?.moveTo(...move),
  };
  useImperativeHandle(ref, () => handle);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the map opens
  useEffect(() => {
    const search = start ? currentPosition().then(begin, checkGPS) : positionOrAlert().then(begin);
    search.catch(reportFault).finally(() => setStart(known => known ?? BEIJING));
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once; the user may have gone on when it changes
  useEffect(() => {
    if (!first) return;
    isPlaced.current = true;
    if (start) view.current?.moveTo(first.center, { zoom: first.zoom, milliseconds: FIRST_MOVE_MS });
    else setStart(first.center);
  }, [first === undefined]);

  const clusters = useMemo(() => clustersOf(places ?? []), [places]);
  const level = Math.floor(region?.zoom ?? zoom);
  const groups = useMemo(() => clusters(level), [clusters, level]);
  const marks = groups.map(({ key, count, places: members, ...place }): MapMarker => {
    const onPress = () => onPressPlaces?.(members());
    if (count === 1) return { ...place, key, title: members()[0].title, view: pin, onPress };
    return {
      ...place,
      key,
      title: `${count}家`,
      view: <CountMark count={count} />,
      isCentered: true,
      onPress,
    };
  });
  const user = here && { ...here, key: 'user', title: '我的位置', view: userMark, isCentered: true };
  return (
    <View style={styles.fill}>
      {start && (
        <MapView
          ref={view}
          center={start}
          zoom={first?.zoom ?? zoom}
          {...map}
          markers={[...(user ? [user] : []), ...marks, ...markers]}
          onRegionChange={next => {
            isPlaced.current ||= !isSamePlace(next.center, start);
            setRegion(next);
            onRegionChange?.(next);
          }}
        />
      )}
      {answers && <MapFailure answers={answers} />}
      <View pointerEvents="box-none" style={styles.overMap}>
        <View pointerEvents="box-none" style={styles.buttons}>
          {buttons?.({ isHere: isSamePlace(region?.center, here) })}
        </View>
        {cards}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: '#E4E7DF' },
  overMap: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  buttons: { flexDirection: 'row', alignItems: 'flex-end', gap: 16, padding: 15 },
});
