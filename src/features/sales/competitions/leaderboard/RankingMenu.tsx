import { StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { topHeight } from '#/ui/common/theme/palette';
import { Checkbox } from '#/ui/sales/Checkbox';
import { KZModal } from '#/ui/sales/KZModal';
import type { Ranking } from './records';

/** The name of a ranking without the word that all of them end with. */
export const rankingName = ({ name_cn = '' }: Ranking) => name_cn.replace(/^([^榜]+)榜$/, '$1');

const TITLE_BAR = 44;

interface Props {
  visible: boolean;
  rankings: readonly Ranking[];
  chosen?: Ranking;
  color?: string;
  onChoose: (ranking: Ranking) => void;
  onClose: () => void;
}

/** What salespeople can be ranked by. */
export const RankingMenu = ({ visible, rankings, chosen, color, onChoose, onClose }: Props) => (
  <KZModal
    popup
    visible={visible}
    animationType="slide-down"
    animationDuration={0}
    offset={topHeight + TITLE_BAR}
    maskClosable
    onClose={onClose}
  >
    <View style={[styles.panel, { backgroundColor: color }]}>
      <Checkbox
        value={chosen?.id}
        styles={{ wrapper: styles.choices }}
        onChange={id => {
          const next = rankings.find(ranking => ranking.id === id);
          // The chosen one was pressed again.
          if (next) onChoose(next);
          else onClose();
        }}
      >
        {rankings.map(ranking => (
          <Checkbox.Item
            key={ranking.id}
            label={rankingName(ranking)}
            value={ranking.id}
            style={ranking === chosen ? styles.chosen : styles.choice}
            textStyle={{ color: ranking === chosen ? colors.ink : colors.white }}
          />
        ))}
      </Checkbox>
    </View>
  </KZModal>
);

const styles = StyleSheet.create({
  panel: { padding: 16 },
  choices: { backgroundColor: 'transparent' },
  choice: { backgroundColor: '#FFFFFF33' },
  chosen: { backgroundColor: colors.white },
});
