import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { VisitLocation } from '../VisitForm';
import { hasPosition, readDistance } from './position';

interface Props {
  location: VisitLocation;
  /** In metres. */
  range?: number;
  /** The salesperson has asked for it again. At first it is looked for by itself. */
  isLocating?: boolean;
  /** Looks again where the salesperson is. Without it, that has been settled. */
  onRefresh?: () => void;
}

/** Where the salesperson is, and whether that is near enough to the merchant. */
export function PositionRow({ location, range, isLocating, onRefresh }: Props) {
  const isKnown = !isLocating && !isEmpty(location.address);
  // The failure itself asks to be pressed.
  const press = isKnown && !hasPosition(location) ? onRefresh : undefined;
  const { shown, isOut } = readDistance(location.distance, range);
  const isWrong = isOut || (onRefresh !== undefined && !hasPosition(location));
  // Nobody can tell how far a place is that isn't stored.
  const isFine = !isWrong && (!onRefresh || location.distance !== undefined);
  const fine = onRefresh ? '您当前定位在商户范围内,可拜访' : '您当前定位在商户范围内,可签到拜访';
  const wrong = onRefresh ? '定位不准吗？如不准请点击刷新' : '您当前定位不在商户范围内';
  return (
    <View style={styles.row}>
      <StaticIcon icon="icon/new/icon_location" size={20} />
      <View style={styles.texts}>
        <Text
          numberOfLines={1}
          accessibilityRole={press && 'button'}
          suppressHighlighting={!press}
          style={styles.address}
          onPress={press}
        >
          {isKnown ? location.address : '定位中'}
        </Text>
        {isKnown && (
          <Text
            accessibilityRole={onRefresh && 'button'}
            suppressHighlighting={!onRefresh}
            style={[styles.status, isFine && styles.fine, isWrong && styles.wrong]}
            onPress={onRefresh}
          >
            {isFine ? fine : wrong}
          </Text>
        )}
      </View>
      {isKnown && <Text style={styles.distance}>{shown}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 66,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
  address: { fontSize: 14, color: colors.ink },
  // The line is pressed with a thumb in the open: its padding belongs to it.
  status: { paddingVertical: 6, fontSize: 12, color: colors.grey },
  fine: { color: '#25A97B' },
  wrong: { color: colors.red },
  distance: { fontSize: 14, color: colors.darkGrey },
});
