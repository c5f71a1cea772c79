import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { Team } from './records';

/** A notice above a list. */
export const TipView = ({ value }: { value?: string }) =>
  !isEmpty(value) && <Text style={styles.tip}>{value}</Text>;

interface HeaderProps {
  data?: Team;
  style?: StyleProp<ViewStyle>;
}

/** How strong and how large a team is, in a dark band. */
export const HeaderView = ({ data = {}, style }: HeaderProps) => (
  <View style={[styles.band, style]}>
    <Ratio name="当前团队战力值" value={data.pk_team_value} max={data.pk_team_value_max} />
    <Ratio name="当前成员数" value={data.team_user_num} max={data.team_user_max} />
  </View>
);

const Ratio = ({
  name,
  value = '',
  max = '',
}: Record<'value' | 'max', Team['team_user_num']> & { name: string }) => (
  <View style={styles.ratio}>
    <Text style={styles.white}>{name}</Text>
    <Text style={styles.yellow}>{`${value}/${max}`}</Text>
  </View>
);

interface SectionProps {
  title: string;
  /** On a dark page. */
  isLight?: boolean;
  /** What a press at the right does, and its name. */
  action?: string;
  onPress?: () => void;
  /** Shows others of the same kind. */
  onRefresh?: () => void;
}

/** The title of a part of a list. */
export const SectionHeader = ({ title, isLight, action, onPress, onRefresh }: SectionProps) => (
  <View style={styles.section}>
    <Text style={[styles.title, isLight && styles.light]}>{title}</Text>
    {action && (
      <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.action} onPress={onPress}>
        <Text style={styles.actionText}>{action}</Text>
        <CommonIcon name="ic_arrow_right" size={12} color={colors.grey} />
      </TouchableOpacity>
    )}
    {onRefresh && (
      <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.action} onPress={onRefresh}>
        <StaticIcon icon="icon/new/icon_refresh" size={12} />
        <Text style={styles.actionText}>换一批</Text>
      </TouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  tip: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    fontSize: 12,
    fontWeight: 'bold',
    color: colors.orange,
    backgroundColor: '#FFF5E6',
  },
  band: { justifyContent: 'center', gap: 4, padding: 16, backgroundColor: '#080D33' },
  ratio: { flexDirection: 'row', justifyContent: 'space-between' },
  white: { fontSize: 14, color: colors.white },
  yellow: { fontSize: 14, fontWeight: 'bold', color: '#FFDF55' },
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 16,
    marginHorizontal: 12,
  },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  light: { color: colors.white },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  actionText: { fontSize: 12, color: colors.grey },
});
