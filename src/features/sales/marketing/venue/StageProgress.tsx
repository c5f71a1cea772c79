import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { progressOf, type TaskStage } from './records';

export const StageBar = ({ stage }: { stage: TaskStage }) => (
  <View style={styles.track}>
    <View style={[styles.fill, { width: `${progressOf(stage)}%` }]} />
  </View>
);

/** How far a stage has come, as a bar and in words. */
export const StageProgress = ({ stage }: { stage: TaskStage }) => (
  <View style={styles.progress}>
    <StageBar stage={stage} />
    <Text style={styles.note}>{stage.progressDesc}</Text>
  </View>
);

const styles = StyleSheet.create({
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { flexGrow: 1, height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: `${colors.red}26` },
  fill: { height: 6, borderRadius: 3, backgroundColor: colors.red },
  note: { minWidth: 72, fontSize: 12, textAlign: 'right', color: colors.ink },
});
