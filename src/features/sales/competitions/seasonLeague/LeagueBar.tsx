import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { CRM_MOBILE } from '#/shell/sales/environment';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { NavigationBarFrame } from '#/ui/sales/titleBars/NavigationBarFrame';

interface Props {
  title?: string;
  /** Whether the button at the right leads to the league's rules. */
  hasRules?: boolean;
  /** Of a title that opens a menu. */
  onPress?: () => void;
  isOpen?: boolean;
}

/** The title bar of the season's pages. */
export function LeagueBar({ title, hasRules, onPress, isOpen }: Props) {
  const { goPage } = usePageMoves();
  const openRules = () => goPage('RNWebView', { title: '联赛规则', webUrl: `${CRM_MOBILE}/knowledges/3267` });
  return (
    <NavigationBarFrame
      RightComponent={hasRules ? () => <Text style={styles.rules}>联赛规则</Text> : undefined}
      rightAction={openRules}
    >
      <TouchableOpacity
        accessibilityRole={onPress && 'button'}
        disabled={!onPress}
        style={styles.title}
        onPress={onPress}
      >
        <Text numberOfLines={1} style={styles.text}>
          {title}
        </Text>
        {onPress && <StaticIcon icon={`icon/pk_arrow_${isOpen ? 'up' : 'down'}_little`} size={12} />}
      </TouchableOpacity>
    </NavigationBarFrame>
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 8 },
  text: { flexShrink: 1, fontSize: 18, color: colors.white },
  rules: { fontSize: 14, color: colors.white },
});
