/*
 * Shows the merchant map as a full page and its buttons, marks and card strip as separate samples.
 * The sample companies are turned into map places once, and both the page and the strips draw from
 * that array. On the page, pressing places fills the pressed state, which decides whether the card
 * strip and the button that clears it appear.
 */
import { useRef, useState } from 'react';
import { CountMark } from '#/features/sales/blocks/merchantMap/CountMark';
import { LocateButton } from '#/features/sales/blocks/merchantMap/LocateButton';
import { MerchantMap, type MerchantMapHandle } from '#/features/sales/blocks/merchantMap/MerchantMap';
import { PillButton } from '#/features/sales/blocks/merchantMap/PillButton';
import { RoundButton } from '#/features/sales/blocks/merchantMap/RoundButton';
import { StoreCardStrip } from '#/features/sales/blocks/merchantMap/StoreCardStrip';
import type { MapCompany } from '#/features/sales/blocks/operations';
import { reportFault } from '#/shell/common/reportFault';
import { SalesPage } from '#/shell/sales/SalesPage';
import { View } from '#/ui/common/primitives';
import { sampleCompanies } from '#dev/samples/companies';
import { PageSample } from './PageSample';
import { Sample } from './Sample';

/**
 * Coordinates are written twice: on the place itself and again in company.location. Keep the two
 * equal when changing this mapping. The cast means the compiler does not report MapCompany fields
 * that are left out here.
 */
const places = sampleCompanies().map(({ id, name, address, person, phone, lat, lon, todayAmount }) => ({
  title: name,
  latitude: lat,
  longitude: lon,
  company: {
    comp_id: id,
    comp_name: name,
    address,
    person_name: person,
    phone,
    today_order_money: todayAmount,
    location: { lat, lon },
  } as MapCompany,
}));

function Merchants() {
  // Null until the map is mounted. The locate button uses map.current?.locate, which skips the
  // whole chain, catch included, while there is no map; a rejected locate goes to reportFault.
  const map = useRef<MerchantMapHandle>(null);
  // Holds companies, not places, since that is what StoreCardStrip takes. An empty array means
  // nothing is chosen: cards then receives false and the clearing button is not drawn. Both that
  // button and a press on the empty map return to this state.
  const [pressed, setPressed] = useState<MapCompany[]>([]);
  return (
    <SalesPage title="商户地图">
      <MerchantMap
        ref={map}
        zoom={14}
        places={places}
        onPressPlaces={group => setPressed(group.map(({ company }) => company))}
        onPressEmpty={() => setPressed([])}
        buttons={({ isHere }) => (
          <>
            <LocateButton isHere={isHere} onPress={() => map.current?.locate(16).catch(reportFault)} />
            {pressed.length > 0 && <PillButton title="收起" onPress={() => setPressed([])} />}
          </>
        )}
        cards={pressed.length > 0 && <StoreCardStrip poiList={pressed} />}
      />
    </SalesPage>
  );
}

/** A map with merchants, and what stands on it. */
export default function BlocksMaps() {
  // The two strips take the first three and the last three places, so with fewer than six sample
  // companies some merchants would appear in both.
  return (
    <>
      <PageSample name="MerchantMap, StoreCardStrip" page={Merchants} />
      <Sample name="LocateButton, RoundButton, PillButton, CountMark">
        <View
          style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 12, backgroundColor: '#E4E7DF' }}
        >
          <LocateButton isHere onPress={console.log} />
          <LocateButton isHere={false} onPress={console.log} />
          <RoundButton onPress={console.log}>
            <CountMark count={3} size={24} />
          </RoundButton>
          <PillButton title="加入计划" onPress={console.log} />
          <PillButton isPrimary title="开始拜访" onPress={console.log} />
          <CountMark count={128} />
        </View>
      </Sample>
      <Sample name="StoreCardStrip, of merchants and of places">
        <View style={{ marginHorizontal: -12 }}>
          <StoreCardStrip poiList={places.slice(0, 3).map(({ company }) => company)} />
          <StoreCardStrip cardType={3} poiList={places.slice(-3).map(({ company }) => company)} />
        </View>
      </Sample>
    </>
  );
}
