import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { Carousel } from '#/ui/common/carousel/Carousel';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { RankChange } from './RankChange';
import type { RankEntry } from './records';

interface FrameProps {
  entry: RankEntry;
  placeColor?: string;
  /** Stand under the place, under the name and at the end. */
  underPlace?: ReactNode;
  underName: ReactNode;
  children: ReactNode;
}

const Frame = ({ entry, placeColor = colors.grey, underPlace, underName, children }: FrameProps) => (
  <View style={styles.row}>
    <View style={styles.place}>
      <Text style={[styles.number, { color: placeColor }]}>{`${entry.rank_no ?? ''}.`}</Text>
      {underPlace}
    </View>
    <StaticIcon icon={entry.head_img} size={36} resizeMode="cover" style={styles.head} />
    <View style={styles.texts}>
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          {entry.user_name}
        </Text>
        {!isEmpty(entry.org_name) && (
          <Tag text={entry.org_name} textColor={colors.darkGrey} numberOfLines={1} style={styles.org} />
        )}
      </View>
      {underName}
    </View>
    <View style={styles.side}>{children}</View>
  </View>
);

const Distance = ({ name, value }: { name: string; value?: number | string }) => (
  <Text numberOfLines={1} style={styles.grey}>
    {`${name} `}
    <Text style={styles.red}>{value}</Text>
  </Text>
);

interface RankRowProps {
  entry: RankEntry;
  isFirst?: boolean;
  /** Names the figure, where that shows. */
  figureName?: string;
}

export const RankRow = ({ entry, isFirst, figureName }: RankRowProps) => (
  <Frame
    entry={entry}
    placeColor={isFirst ? colors.red : undefined}
    underName={<Distance name="领先后一名" value={entry.after_diff} />}
  >
    <RankChange change={entry.prev_rank_diff} unit="名" />
    {figureName !== undefined && (
      <Text style={styles.grey}>{`${figureName}：${entry.quota_values ?? '-'}`}</Text>
    )}
  </Frame>
);

/** The user's own place, which always shows. */
export const OwnRank = ({ entry, figureName }: { entry: RankEntry; figureName?: string }) => (
  <Frame
    entry={entry}
    underPlace={<RankChange change={entry.prev_rank_diff} />}
    underName={
      <Carousel vertical height={18} showIndicators={false}>
        <Distance name="领先后一名" value={entry.before_diff} />
        <Distance name="落后前一名" value={entry.after_diff} />
      </Carousel>
    }
  >
    <Text style={styles.figure}>{entry.quota_values}</Text>
    <Text style={styles.grey}>{figureName}</Text>
  </Frame>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  place: { minWidth: 32, alignItems: 'center' },
  number: { fontSize: 16, fontWeight: 'bold' },
  head: { borderRadius: 18, backgroundColor: colors.ground },
  texts: { flex: 1, gap: 6 },
  names: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  org: { flexShrink: 1, backgroundColor: '#F2F2F2' },
  side: { alignItems: 'flex-end', gap: 6 },
  grey: { fontSize: 12, lineHeight: 18, color: colors.grey },
  red: { color: colors.red },
  figure: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
});
