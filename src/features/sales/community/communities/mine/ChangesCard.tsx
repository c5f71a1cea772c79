import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { handleFloat } from '#/platform/numbers';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { communityOperations } from '../operations';

const { fetchCurrHistoryNum } = callsOf(communityOperations);

const openHistory = () => nativeBridge.jumpToModule('V-IRE', 'ViewCompanyActionHistory');

/** How many communities a salesperson has lost and won. */
export const ChangesCard = () => (
  <AnswerView load={() => fetchCurrHistoryNum()} height={110}>
    {({ dropOutNum, newIncreasedNum }) => (
      <TouchableOpacity accessibilityRole="button" style={styles.card} onPress={openHistory}>
        <View style={styles.head}>
          <StaticIcon icon="icon/Group_Copy_17" size={20} />
          <Text style={styles.title}>社群变更</Text>
        </View>
        <View style={styles.figures}>
          <FigureTile name="掉落" value={handleFloat(dropOutNum ?? 0)} valueStyle={styles.figure} />
          <FigureTile name="新增" value={handleFloat(newIncreasedNum ?? 0)} valueStyle={styles.figure} />
        </View>
      </TouchableOpacity>
    )}
  </AnswerView>
);

const styles = StyleSheet.create({
  card: { gap: 12, marginTop: 12, padding: 12, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  figure: { fontSize: 18, fontWeight: 'normal' },
  figures: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
