import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { colors } from '#/ui/common/theme/colors';
import type { QuotaTile } from './records';

const PER_PAGE = 3;
const GAP = 10;
const TILE = (DEVICE_WIDTH - 72) / PER_PAGE;
const PAGE = PER_PAGE * (TILE + GAP);

/** Figures to leaf through, three at a time. */
export function ProcessQuotaStrip({ info }: { info: readonly QuotaTile[] }) {
  const [page, setPage] = useState(0);
  const pages = Math.ceil(info.length / PER_PAGE);
  return (
    <View style={styles.strip}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={PAGE}
        decelerationRate="fast"
        scrollEventThrottle={16}
        contentContainerStyle={styles.tiles}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / PAGE))}
      >
        {info.map(({ value = '', desc }, place) => {
          const [whole, ...decimals] = String(value).split('.');
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a tile is its place
            <View key={place} style={styles.tile}>
              <Text numberOfLines={1} style={styles.value}>
                {whole}
                {decimals.length > 0 && <Text style={styles.decimals}>{`.${decimals.join('.')}`}</Text>}
              </Text>
              <Text numberOfLines={2} style={styles.name}>
                {desc}
              </Text>
            </View>
          );
        })}
      </ScrollView>
      {pages > 1 && (
        <View style={styles.marks}>
          {Array.from({ length: pages }, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a mark is its page
            <View key={index} style={[styles.mark, index === page && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 8, paddingTop: 12 },
  tiles: { gap: GAP, paddingHorizontal: 16 },
  tile: {
    width: TILE,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  value: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  decimals: { fontSize: 12 },
  name: { fontSize: 10, textAlign: 'center', color: colors.grey },
  marks: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  mark: { width: 12, height: 3, borderRadius: 2, backgroundColor: colors.line },
  current: { backgroundColor: colors.darkGrey },
});
