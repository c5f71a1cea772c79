import { observer } from 'mobx-react';
import type { StyleProp, ViewStyle } from 'react-native';
import { VisitAction } from '#/features/sales/fieldWork/visits/shared/signIn/VisitAction';
import type { VisitStore } from '#/features/sales/fieldWork/visits/shared/VisitStore';
import { sessionInfo } from '#/shell/sales/session';
import { useMerchant } from '../shared/merchants';

interface Props {
  visit: VisitStore;
  style?: StyleProp<ViewStyle>;
  /** Gets the button's text. */
  onPress: (text: string) => void;
}

/** Begins a visit, or goes on with the one that was folded away. Managers don't visit. */
export const VisitButton = observer(({ visit, style, onPress }: Props) => {
  const { isPrivate, isPublic } = useMerchant();
  // As long as nobody knows whose he is, he can't be visited.
  if (sessionInfo.app.isManager || !(isPrivate || isPublic)) return null;
  const text = visit.isVisiting ? '继续拜访' : isPrivate ? '我要拜访' : '公海拜访';
  return <VisitAction text={text} style={style} onPress={() => onPress(text)} />;
});
