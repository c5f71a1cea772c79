import { CStyleSheet, FittingText, TouchableOpacity, View } from '#/ui/common/primitives';
import { deviceWidth } from '#/ui/common/theme/palette';
import { colors } from '../../../common/theme/colors';

interface SingleTabProps {
  /** The figure. */
  text?: string | number;
  title?: string;
  /** The list shows boxes to select its rows, which leave less room. */
  isSelect?: boolean;
  onPress?: () => void;
}

/** A figure above its name. Four stand in the row of a card. */
export function SingleTab({ text, title, isSelect = false, onPress }: SingleTabProps) {
  const style = [styles.cell, { width: Math.floor((deviceWidth - (isSelect ? 92 : 52)) / 4) }];
  const texts = (
    <>
      <FittingText style={styles.figure}>{text}</FittingText>
      <FittingText style={styles.title}>{title}</FittingText>
    </>
  );
  // A press that does nothing here belongs to the card.
  if (!onPress) return <View style={style}>{texts}</View>;
  return (
    <TouchableOpacity activeOpacity={1} style={style} onPress={onPress}>
      {texts}
    </TouchableOpacity>
  );
}

/** Stands between two cells without taking room from them. */
export const CellDivider = () => <View style={styles.divider} />;

const styles = CStyleSheet.create({
  cell: { height: 42, alignItems: 'center', justifyContent: 'space-between', paddingBottom: 6 },
  figure: { maxWidth: '100%', fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  title: { maxWidth: '100%', fontSize: 12, textAlign: 'center', color: colors.grey },
  divider: { alignSelf: 'center', width: 0.5, height: 20, marginLeft: -0.5, backgroundColor: '#E5E5E5' },
});
