import { useContext, useEffect, useRef } from 'react';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { CurrentPage } from '#/platform/navigation';
import { goPage } from '#/shell/common/pageNavigation';
import { isPublicPerson } from '#/shell/sales/persons';
import { StoreListCard } from '#/ui/sales/cards/StoreListCard/StoreListCard';
import type { MapCompany } from '../operations';
import { ShadowCard } from '../ShadowCard';

interface Props {
  poiList?: MapCompany[];
  /** 1 and 2 show merchants, others places that are none yet. */
  cardType?: number | string;
}

/** Cards of merchants side by side, one at a time. */
export function StoreCardStrip({ poiList = [], cardType = '1' }: Props) {
  const { width } = useWindowDimensions();
  const navigation = useContext(CurrentPage);
  const strip = useRef<FlatList<MapCompany>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other merchants begin at the first one
  useEffect(() => strip.current?.scrollToOffset({ offset: 0, animated: false }), [poiList]);

  const isMerchant = ['1', '2'].includes(String(cardType));
  // Always this version of the merchant detail, whichever the salesperson works with.
  const open = ({ comp_id, poi_id }: MapCompany) => {
    if (!navigation) return;
    if (isMerchant) goPage(navigation, 'StoreDetail', { companyId: comp_id });
    else goPage(navigation, 'OpenStore', { poi_id });
  };
  return (
    <FlatList
      ref={strip}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      data={poiList}
      keyExtractor={({ comp_id, poi_id }) => String(comp_id ?? poi_id)}
      initialNumToRender={2}
      windowSize={3}
      getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
      renderItem={({ item }) => (
        <ShadowCard style={[styles.card, { width: width - 8 }]}>
          <StoreListCard
            info={isMerchant ? item : { ...item, comp_id: item.poi_id }}
            needShowCard={isMerchant}
            hideCallPhone={isMerchant && isPublicPerson(item.comp_type, item.company_main_type)}
            goDetail={() => open(item)}
          />
        </ShadowCard>
      )}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, paddingBottom: 8 },
  // The frame fills the rest of the ten points beside a card.
  card: { marginHorizontal: 4 },
});
