import { observer } from 'mobx-react';
import { Animated, StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { VisitStore } from '#/features/sales/fieldWork/visits/shared/VisitStore';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { useMerchant } from '../shared/merchants';

interface Props {
  visit: VisitStore;
  /** How far they are out of the way. */
  aside: Animated.Value;
  onVisit: () => void;
  onComplain: () => void;
}

/** Stand above the page: one goes on with a visit while its form waits. A visit in two steps has none. */
export const FloatingButtons = observer(({ visit, aside, onVisit, onComplain }: Props) => {
  const { isVisitedInSteps } = useMerchant();
  const canGoOn = visit.isVisiting && !isVisitedInSteps && !sessionInfo.app.isManager;
  return (
    <Animated.View style={[styles.floating, { transform: [{ translateX: aside }] }]}>
      <TouchableOpacity accessibilityRole="button" style={[styles.round, styles.pale]} onPress={onComplain}>
        <Text style={[styles.text, styles.blue]}>{'我要\n吐槽'}</Text>
      </TouchableOpacity>
      {canGoOn && (
        <TouchableOpacity accessibilityRole="button" style={styles.round} onPress={onVisit}>
          <Text style={styles.text}>{'继续\n拜访'}</Text>
        </TouchableOpacity>
      )}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  floating: { position: 'absolute', right: 0, bottom: 100, gap: 12 },
  round: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.blue,
  },
  pale: { backgroundColor: colors.white, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)' },
  text: { fontSize: 12, lineHeight: 15, color: colors.white, textAlign: 'center' },
  blue: { color: colors.blue },
});
