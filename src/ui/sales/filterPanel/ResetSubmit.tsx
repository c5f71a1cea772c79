import { bottomHeight } from '#/platform/screen';
import { ConfirmBtns } from '../../common/ConfirmBtns';
import { CStyleSheet, Text, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { TouchTick } from '../TouchTick';

interface ResetSubmitProps {
  look?: 'light' | 'dark';
  reset: () => void;
  submit: () => void;
}

/** The buttons under a filter panel. */
export const ResetSubmit = ({ look, reset, submit }: ResetSubmitProps) =>
  look === 'dark' ? (
    <View style={styles.buttons}>
      <DarkButton name="重置" click="reset" color="#95A5C7" onPress={reset} />
      <DarkButton name="确定" click="confirm" color={colors.green} onPress={submit} />
    </View>
  ) : (
    <ConfirmBtns
      leftLabel="重置"
      rightLabel="确定"
      style={bottomHeight > 0 && { paddingBottom: bottomHeight }}
      onItemPress={kind => (kind === 'reset' ? reset() : submit())}
    />
  );

interface DarkButtonProps {
  name: string;
  click: 'reset' | 'confirm';
  color: string;
  onPress: () => void;
}

const DarkButton = ({ name, click, color, onPress }: DarkButtonProps) => (
  <TouchTick
    role="button"
    tickModule={`filterview.${click}`}
    tickParam={{ name }}
    style={[styles.button, { backgroundColor: color }]}
    onPress={onPress}
  >
    <Text style={styles.name}>{name}</Text>
  </TouchTick>
);

const styles = CStyleSheet.create({
  buttons: {
    flexDirection: 'row',
    gap: 16,
    padding: 16,
    paddingBottom: 16 + bottomHeight,
    backgroundColor: colors.slate,
  },
  button: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  name: { fontSize: 14, color: colors.white },
});
