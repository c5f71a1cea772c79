import { FlatList, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { colors } from '#/ui/common/theme/colors';
import { StoreDataCard } from '../../visits/shared/merchantCard/StoreDataCard';
import { idOf, type TaskCompany } from './records';

/** The merchants of a pressed group, one card at a time. */
export function NearbyMerchantStrip({ merchants }: { merchants: TaskCompany[] }) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.panel}>
      <Text style={styles.head}>附近商户：{merchants.length}</Text>
      <FlatList
        // Another group begins at its first merchant.
        key={String(merchants.map(idOf))}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={merchants}
        keyExtractor={merchant => String(idOf(merchant))}
        initialNumToRender={2}
        windowSize={3}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        renderItem={({ item }) => (
          <View style={{ width }}>
            <StoreDataCard info={item} />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingBottom: 12 + bottomHeight, backgroundColor: colors.ground },
  head: { paddingHorizontal: 16, fontSize: 14, lineHeight: 40, color: colors.ink },
});
