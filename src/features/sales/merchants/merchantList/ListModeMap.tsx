import { useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import type { Coordinate } from '#/platform/host/contract';
import type { MapRegion } from '#/platform/ui/mapContract';
import { Answer } from '#/shell/common/Answer';
import { reportFault } from '#/shell/common/reportFault';
import { useDrawnAnswer } from '#/shell/common/useAnswer';
import { IconButton } from '#/ui/sales/IconButton';
import { MerchantMap, type MerchantMapHandle } from '../../blocks/merchantMap/MerchantMap';
import { StoreCardStrip } from '../../blocks/merchantMap/StoreCardStrip';
import type { MapCompany } from '../../blocks/operations';
import { type MapPlace, mapCompanies } from './mapCompanies';
import type { Tab } from './merchantLists';

interface Props {
  tab: Tab;
  isShown: boolean;
}

interface Area {
  tab: Tab;
  region: MapRegion;
}

const LOCATE_ZOOM = 16;
const HIDDEN_BELOW = 300;
const SLIDE_MS = 100;
const MOST_CARDS = 50;

/** The merchants of a tab on a map around the salesperson. */
export function ListModeMap({ tab, isShown }: Props) {
  const map = useRef<MerchantMapHandle>(null);
  const here = useRef<Coordinate>(undefined);
  const region = useRef<MapRegion>(undefined);
  const [merchants] = useState(
    () => new Answer((area: Area) => mapCompanies(area.tab, area.region, here.current)),
  );
  useDrawnAnswer(merchants);
  const [pressed, setPressed] = useState<MapCompany[]>([]);
  const [offset] = useState(() => new Animated.Value(0));

  const hideCards = () => {
    offset.setValue(0);
    setPressed([]);
  };
  const slide = (toValue: number, next?: () => void) =>
    Animated.timing(offset, { toValue, duration: SLIDE_MS, useNativeDriver: true }).start(
      ({ finished }) => finished && next?.(),
    );
  const showCards = (places: MapPlace[]) => {
    const companies = places.slice(0, MOST_CARDS).map(({ company }) => company);
    const swap = () => {
      setPressed(companies);
      slide(0);
    };
    if (pressed.length > 0) slide(HIDDEN_BELOW, swap);
    else setPressed(companies);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: another tab, or the map shows again
  useEffect(() => {
    if (!isShown || !region.current) return;
    hideCards();
    // Going back to the salesperson may not move the map.
    merchants.show({ tab, region: region.current });
    map.current?.locate().catch(reportFault);
  }, [tab, isShown]);

  return (
    <MerchantMap
      ref={map}
      answers={[merchants]}
      places={merchants.choice?.tab === tab ? merchants.value : none}
      onPressPlaces={showCards}
      onPressEmpty={hideCards}
      onLocated={position => {
        here.current = position;
        hideCards();
      }}
      onRegionChange={shown => {
        region.current = shown;
        hideCards();
        merchants.change({ tab, region: shown });
      }}
      buttons={() => (
        <>
          <View style={{ flex: 1 }} />
          <IconButton
            label="回到我的位置"
            icon="icon/btn_location"
            size={35}
            onPress={() => map.current?.locate(LOCATE_ZOOM).catch(reportFault)}
          />
        </>
      )}
      cards={
        pressed.length > 0 && (
          <Animated.View style={{ transform: [{ translateY: offset }] }}>
            <StoreCardStrip poiList={pressed} cardType={tab === 'clues' ? 3 : 1} />
          </Animated.View>
        )
      }
    />
  );
}

const none: never[] = [];
