import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { Coordinate } from '#/platform/host/contract';
import { statusBarHeight } from '#/platform/screen';
import { MapView } from '#/platform/ui/MapView';
import { ZOOM_LIMITS } from '#/platform/ui/mapContract';
import { PageBase } from '#/shell/sales/PageBase';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { BEIJING } from '../../blocks/merchantMap/coordinate';

interface TaggedPlace extends Coordinate {
  tag: string;
}

const STREET = 16;
/** How wide the world is on a map of zoom 0. */
const WORLD = 256;

/** The middle of both places, and a zoom at which they stand half the map apart. */
function regionOf(
  [first, second]: readonly TaggedPlace[],
  { width, height }: { width: number; height: number },
) {
  if (!second) return { center: first ?? BEIJING, zoom: STREET };
  const middle = (field: keyof Coordinate) => (first[field] + second[field]) / 2;
  const center = { latitude: middle('latitude'), longitude: middle('longitude') };
  const across = (Math.abs(first.longitude - second.longitude) * 2 * WORLD) / 360 / width;
  const narrowing = Math.cos((center.latitude * Math.PI) / 180);
  const along = (Math.abs(first.latitude - second.latitude) * 2 * WORLD) / 360 / narrowing / height;
  const zoom = Math.min(STREET, -Math.log2(Math.max(across, along)));
  return { center, zoom: Math.max(zoom, ZOOM_LIMITS.minZoom) };
}

function AddressMap({ places }: { places: readonly TaggedPlace[] }) {
  const { goBack } = usePageMoves();
  const { center, zoom } = regionOf(places, useWindowDimensions());
  return (
    <View style={styles.page}>
      <MapView
        center={center}
        zoom={zoom}
        markers={places.map((place, index) => ({
          ...place,
          key: index,
          title: place.tag,
          view: (
            <View style={styles.marker}>
              <Text style={styles.tag}>{place.tag}</Text>
              <StaticIcon icon={index === 0 ? 'icon/img_point_green' : 'icon/img_point_blue'} size={30} />
            </View>
          ),
        }))}
      />
      <IconButton
        label="返回"
        icon="icon/iOS-arrow/arrow_light_white_large"
        hitSlop={10}
        style={styles.back}
        onPress={goBack}
      />
    </View>
  );
}

interface Params {
  locations?: TaggedPlace[];
}

/** Shows the old and the new place of a store. */
export default class AddressMapPage extends PageBase<Params> {
  override render() {
    return <AddressMap places={this.getParam('locations') || []} />;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  marker: { alignItems: 'center', gap: 2 },
  tag: {
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    color: colors.ink,
    backgroundColor: colors.white,
  },
  back: {
    position: 'absolute',
    // An iPhone's clock stands there.
    top: Math.max(26, statusBarHeight),
    left: 10,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, .4)',
  },
});
