import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { VisitBar } from '#/features/sales/fieldWork/visits/shared/signIn/VisitBar';
import type { VisitStore } from '#/features/sales/fieldWork/visits/shared/VisitStore';
import { bottomHeight } from '#/platform/screen';
import { jumpToIMVC } from '#/shell/sales/chat/chat';
import { ImContactBar } from '#/shell/sales/chat/ImContactBar';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { VisitButton } from '../bottom/VisitButton';
import { useMerchant } from '../shared/merchants';

interface Props {
  visit: VisitStore;
  unreadCount: number;
  onVisit: () => void;
}

/** Reaches the merchant by chat, by phone or in person. */
export const ContactArea = observer(({ visit, unreadCount, onVisit }: Props) => {
  const merchant = useMerchant();
  const { info, groupId } = merchant;
  return (
    <View style={styles.area}>
      <View style={styles.contact}>
        <ImContactBar
          info={info}
          unreadCount={unreadCount}
          messageAction={() => jumpToIMVC(groupId)}
          callAction={() => nativeBridge.callPhone(info.phone)}
        />
      </View>
      {merchant.isVisitedInSteps ? (
        <VisitBar merchant={merchant} visit={visit} style={styles.visit} />
      ) : (
        <VisitButton visit={visit} style={styles.visit} onPress={onVisit} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  area: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 49,
    paddingBottom: bottomHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  contact: { flex: 1 },
  visit: { width: 140, height: 49, marginHorizontal: 0, borderRadius: 0 },
});
