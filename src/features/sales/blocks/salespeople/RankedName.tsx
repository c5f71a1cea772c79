import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { colors } from '#/ui/common/theme/colors';
import { RoleTag } from '#/ui/sales/cards/storeFields/RoleTag';
import { Rank } from './Rank';

/** Somebody in a ranking, or a whole organisation. */
export interface Ranked {
  /** 1 for a salesperson, 2 for an organisation. */
  isOrg?: number;
  bd_name?: string;
  role_code?: Id;
  org_name?: string;
  /** How many salespeople an organisation has. */
  bd_count?: number | string;
}

export const isPerson = ({ isOrg }: Ranked) => isOrg === 1;

interface Props {
  info: Ranked;
  /** The place in the ranking, from 0. */
  index?: number;
}

/** Who has which place in a ranking. */
export function RankedName({ info, index }: Props) {
  const { bd_name, role_code, org_name, bd_count } = info;
  const isOne = isPerson(info);
  return (
    <View style={styles.row}>
      {index !== undefined && <Rank index={index} />}
      <View style={styles.names}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {isOne ? bd_name : org_name}
          </Text>
          {isOne && <RoleTag roleCode={role_code} />}
        </View>
        {isOne && <Text style={styles.note}>{org_name}</Text>}
        {!isOne && bd_count !== undefined && <Text style={styles.note}>{`当前销售${bd_count}`}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  names: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
});
