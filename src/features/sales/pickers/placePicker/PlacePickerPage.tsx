/*
 * Lets the salesperson choose a place, either around the middle of a map or by typing a name, and
 * hands it back. The map starts at the stored coordinates, else at the current position, else in
 * Beijing. Moving it changes `center`, which reloads the nearby list, while typing feeds a second
 * list that searches around the same centre. `start` only positions the map when it is mounted,
 * whereas `center` follows it; focusing the search field copies the latter into the former,
 * because the map is unmounted meanwhile.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Coordinate } from '#/platform/host/contract';
import type { Answers } from '#/platform/navigation';
import { MapView } from '#/platform/ui/MapView';
import type { MapHandle } from '#/platform/ui/mapContract';
import { PagedList } from '#/shell/common/PagedList';
import { isSamePlace } from '#/shell/common/phoneAndMap';
import { reportFault } from '#/shell/common/reportFault';
import { PageBase } from '#/shell/sales/PageBase';
import { checkGPS, currentPosition } from '#/shell/sales/position';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { Icon } from '#/ui/common/icons/Icon';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { SalesSearchBar } from '#/ui/sales/searchBars/SalesSearchBar';
import { BEIJING } from '../../blocks/merchantMap/coordinate';
import { LocateButton } from '../../blocks/merchantMap/LocateButton';
import { currentPlace, type PoiItem, searchPlaces } from './nearbyPlaces';
import { PlaceRow } from './PlaceRow';

const TYPING_PAUSE_MS = 300;

interface Params extends Answers<PoiItem> {
  isBRole?: boolean;
  lat?: string | number;
  lon?: string | number;
}

interface State {
  /** Where the map begins, once it is known. */
  start?: Coordinate;
  /** Its middle, wherever it has been moved since. */
  center?: Coordinate;
  /** Where the salesperson is. */
  here?: Coordinate;
  /**
   * Any text keeps the search results on screen, even after the field has lost focus.
   */
  keyword: string;
  isTyping: boolean;
}

/**
 * Compares exactly, without tolerance. A missing `other` fails on the latitude, so its longitude
 * is never read.
 */
const isSame = (one: Coordinate, other?: Coordinate) =>
  one.latitude === other?.latitude && one.longitude === other.longitude;

/** Asks for a place, found on the map or by its name. */
export default class PlacePickerPage extends PageBase<Params, State> {
  override state: State = { keyword: '', isTyping: false };

  private readonly map = createRef<MapHandle>();
  /**
   * Cleared only after both answers have arrived, so a load that failed leaves it set.
   */
  private isFirstSearch = true;
  private pause?: ReturnType<typeof setTimeout>;

  /**
   * Lists the current place first, then what was found around it. `renderMap` relies on that order
   * for its blue dot.
   */
  private readonly nearby = new PagedList<PoiItem, Coordinate>({
    end: 'first answer',
    load: async (_, center) => {
      // Both requests are independent and run side by side, but the list needs both: if either
      // fails, the load fails.
      const [places, current] = await Promise.all([this.search(center), currentPlace(center)]);
      // What the page was opened with is the current place already.
      const double = this.isFirstSearch ? places.findLastIndex(place => isSame(place, center)) : -1;
      this.isFirstSearch = false;
      // Leaves out a single place at most. With a match at index 3, only that one goes; -1 matches
      // no index, so all stay.
      return [current, ...places.filter((_, index) => index !== double)];
    },
  });

  /**
   * Reads the centre when the search runs, so a name is looked up around wherever the map was
   * last. Beijing stands in while no centre is known.
   */
  private readonly found = new PagedList<PoiItem, string>({
    end: 'first answer',
    load: (_, keyword) => this.search(this.state.center ?? BEIJING, keyword),
  });

  private search(center: Coordinate, keyword?: string) {
    return searchPlaces({ center, keyword, isBRole: this.params?.isBRole ?? true });
  }

  override componentDidMount() {
    // A search still waiting for its pause must not start after the page has gone.
    this.untilUnmount(() => clearTimeout(this.pause));
    this.start().catch(reportFault);
  }

  /**
   * Runs in two steps, so that stored coordinates show the map at once, without waiting for the
   * position. The position is asked for in either case, because the blue dot and the locate button
   * need it.
   */
  private async start() {
    const latitude = Number(this.params?.lat);
    const longitude = Number(this.params?.lon);
    // Missing coordinates become NaN and, like 0, don't count as a place.
    if (latitude && longitude) this.startAt({ latitude, longitude });
    // A failure is passed to `checkGPS` and turned into undefined, so the start goes on without a
    // position.
    const position = await currentPosition().catch(failure => void checkGPS(failure));
    const here = position ? { latitude: Number(position.lat), longitude: Number(position.lon) } : undefined;
    this.setState({ here });
    // The map has begun already; the position must not pull it away from the stored place.
    if (this.state.center) return;
    if (here) {
      // Without stored coordinates both values are NaN here, and the position supplies them.
      this.startAt({ latitude: latitude || here.latitude, longitude: longitude || here.longitude });
    } else {
      // Nobody is offered a place there until he has moved the map.
      this.setState({ start: BEIJING, center: BEIJING });
      this.nearby.fill([], BEIJING);
    }
  }

  /**
   * Places the map and loads the list for the same point.
   */
  private startAt(start: Coordinate) {
    this.setState({ start });
    this.lookAround(start);
  }

  /**
   * Keeps the centre and the nearby list in step; each move of the map comes through here.
   */
  private lookAround(center: Coordinate) {
    this.setState({ center });
    this.nearby.show(center);
  }

  /**
   * Shows the text at once but searches only after 300 ms without a further change. Three
   * characters typed 100 ms apart lead to one search, for the full text.
   */
  private readonly type = (keyword: string) => {
    this.setState({ keyword });
    clearTimeout(this.pause);
    this.pause = setTimeout(() => this.found.show(keyword), TYPING_PAUSE_MS);
  };

  override render() {
    const { keyword, isTyping } = this.state;
    return (
      <SalesPage title="选择地址">
        <SalesSearchBar
          placeholder="搜索地点"
          style={styles.white}
          onChange={this.type}
          onFocus={() => {
            // The map comes back as it was.
            this.setState(({ center }) => ({ isTyping: true, start: center }));
            // Searches without the pause, as nothing is being typed yet. An empty keyword is
            // searched as well, and `searchPlaces` puts its default in.
            this.found.show(keyword);
          }}
          onBlur={() => this.setState({ isTyping: false })}
        />
        {isTyping || keyword ? (
          <SalesList
            list={this.found}
            emptyText="暂无搜索结果"
            style={styles.list}
            renderItem={({ item }) => <PlaceRow place={item} onPress={this.handBack} />}
          />
        ) : (
          this.renderMap()
        )}
      </SalesPage>
    );
  }

  /**
   * The map waits until `start` is known. A region report that matches the present centre is
   * ignored, so that the map's own first position doesn't trigger another search. The pin lies
   * over the map without taking touches, which lets drags through.
   */
  private renderMap() {
    const { start, center, here } = this.state;
    const blueDot = <StaticIcon icon="icon/icon_blue_currentLocation" size={24} />;
    return (
      <>
        <View style={styles.map}>
          {start && (
            <>
              <MapView
                ref={this.map}
                center={start}
                zoom={15}
                markers={
                  here ? [{ key: 'here', title: '我的位置', view: blueDot, isCentered: true, ...here }] : []
                }
                onRegionChange={region =>
                  isSamePlace(region.center, center) || this.lookAround(region.center)
                }
              />
              <View pointerEvents="none" style={styles.pin}>
                <Icon name="crmIcon|ic_position_fill" size={36} color={colors.blue} />
              </View>
            </>
          )}
          {here && (
            <View style={styles.locate}>
              <LocateButton
                isHere={isSamePlace(center, here)}
                onPress={() => this.map.current?.moveTo(here)}
              />
            </View>
          )}
        </View>
        <SalesList
          list={this.nearby}
          style={styles.list}
          renderItem={({ item, index }) => (
            <PlaceRow
              place={item}
              dot={index === 0 ? colors.blue : colors.lightGrey}
              onPress={this.handBack}
            />
          )}
        />
      </>
    );
  }
}

/**
 * `pin` covers the upper half of the map and aligns its icon to the bottom, so the icon's lower
 * edge meets the middle, the point that `center` stands for.
 */
const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  map: { flex: 1 },
  list: { flex: 1, backgroundColor: colors.white },
  pin: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: '50%',
    left: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  locate: { position: 'absolute', bottom: 16, left: 16 },
});
