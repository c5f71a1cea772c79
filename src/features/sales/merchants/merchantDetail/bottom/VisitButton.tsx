import { observer } from 'mobx-react';
import { Animated, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { VisitAction } from '#/features/sales/fieldWork/visits/shared/signIn/VisitAction';
import type { VisitStore } from '#/features/sales/fieldWork/visits/shared/VisitStore';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { useMerchant } from '../shared/merchants';

interface Props {
  visit: VisitStore;
  /** Gets the button's text. */
  onPress: (text: string) => void;
}

/** Begins a visit, or goes on with the one that was folded away. Managers don't visit. */
export const VisitButton = observer(({ visit, onPress }: Props) => {
  const { isPrivate, isPublic } = useMerchant();
  // As long as nobody knows whose he is, he can't be visited.
  if (sessionInfo.app.isManager || !(isPrivate || isPublic)) return null;
  const text = visit.isVisiting ? '继续拜访' : isPrivate ? '我要拜访' : '公海拜访';
  return <VisitAction text={text} onPress={() => onPress(text)} />;
});

interface FloatingProps {
  visit: VisitStore;
  /** How far it is out of the way. */
  aside: Animated.Value;
  onPress: () => void;
}

/** Stands above the page while the form of a visit waits. A visit in two steps has none. */
export const FloatingVisitButton = observer(({ visit, aside, onPress }: FloatingProps) => {
  const { isVisitedInSteps } = useMerchant();
  if (!visit.isVisiting || isVisitedInSteps || sessionInfo.app.isManager) return null;
  return (
    <Animated.View style={[styles.floating, { transform: [{ translateX: aside }] }]}>
      <TouchableOpacity accessibilityRole="button" style={styles.round} onPress={onPress}>
        <Text style={styles.roundText}>{'继续\n拜访'}</Text>
      </TouchableOpacity>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  floating: { position: 'absolute', right: 0, bottom: 100 },
  round: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.blue,
  },
  roundText: { fontSize: 12, lineHeight: 15, color: colors.white, textAlign: 'center' },
});
