import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Figure } from '#/platform/numbers';
import { GOLD } from './look';
import type { BBARankEntry, BBARanking } from './records';

interface RowProps {
  rank?: Figure;
  name: ReactNode;
  /** Stands before the last figure, where there are two. */
  middle?: Figure;
  value?: Figure;
}

const Row = ({ rank, name, middle, value }: RowProps) => (
  <View style={styles.row}>
    <Text style={[styles.text, styles.rank]}>{rank}</Text>
    <View style={styles.name}>{name}</View>
    {!isEmpty(middle) && <Text style={[styles.text, styles.middle]}>{middle}</Text>}
    <Text style={[styles.text, styles.value]}>{value}</Text>
  </View>
);

function RankRow({ entry }: { entry: BBARankEntry }) {
  const { rank = '-', name, org_info, uid, value = '-', car = '-', medal_nums } = entry;
  const hasMedals = medal_nums !== undefined;
  return (
    <Row
      rank={rank}
      name={
        <>
          <Text numberOfLines={1} style={styles.text}>
            {name}
          </Text>
          <Text numberOfLines={1} style={styles.small}>
            {(hasMedals ? uid : org_info) ?? '-'}
          </Text>
        </>
      }
      middle={hasMedals ? car : undefined}
      value={hasMedals ? medal_nums : value}
    />
  );
}

/** Everybody's place, below the names of the columns. */
export function RankTable({ table_title: titles, table_info: entries = [], empty_data_desc }: BBARanking) {
  return (
    <View style={styles.table}>
      {titles && Object.keys(titles).length > 0 && (
        <Row
          rank={titles.rank_title || '排名'}
          name={<Text style={styles.text}>{titles.name_title || '销售姓名'}</Text>}
          middle={titles.car_title}
          value={titles.value_title || '增长绝对值'}
        />
      )}
      {entries.map((entry, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
        <RankRow key={place} entry={entry} />
      ))}
      {entries.length === 0 && <Text style={styles.empty}>{empty_data_desc}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { paddingHorizontal: 24 },
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 14, color: GOLD },
  small: { fontSize: 10, color: GOLD },
  rank: { width: 60 },
  name: { flex: 1, gap: 2 },
  middle: { flex: 1, textAlign: 'right' },
  value: { width: 82, textAlign: 'right' },
  empty: { height: 200, fontSize: 14, lineHeight: 200, textAlign: 'center', color: GOLD },
});
