import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { hidePhoneNum } from '#/platform/functions';
import { host } from '#/platform/host';
import { CountBadge } from '#/ui/common/display/CountBadge';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { nativeBridge } from '../nativeBridge';
import { isPublicPerson } from '../persons';

/** What the bar reads of a merchant. */
export interface ImContact {
  display_im?: number | string;
  groupId?: string;
  company_mainType?: { code?: number | string }[];
  comp_type?: number | string;
  person_name?: string;
  phone?: string;
}

interface Props {
  info: ImContact;
  unreadCount?: number;
  messageAction?: () => void;
  callAction?: () => void;
}

/** Reaches a merchant by chat or phone; stands at the bottom of his pages. */
export function ImContactBar({ info, unreadCount = 0, messageAction, callAction }: Props) {
  const canChat = host.available('IM');
  function chat() {
    if (info.groupId) messageAction?.();
    else nativeBridge.showToast('groupId不能为空');
  }
  return (
    <View style={[styles.bar, !canChat && styles.wide]}>
      {canChat && Number(info.display_im) === 1 && (
        <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={chat}>
          <StaticIcon icon="icon/icon_im_chat" />
          <Text style={styles.label}>聊天</Text>
          {unreadCount > 0 && (
            <CountBadge value={unreadCount} style={styles.badge} dotWrap={styles.badgePill} />
          )}
        </TouchableOpacity>
      )}
      {!isPublicPerson(info.comp_type, info.company_mainType) && (
        <TouchableOpacity
          accessibilityRole="button"
          style={canChat ? styles.button : styles.contact}
          onPress={callAction}
        >
          <StaticIcon icon={canChat ? 'icon/icon_tel_gray' : 'icon/new/icon_tel'} size={canChat ? 16 : 18} />
          {canChat ? (
            <Text style={styles.label}>拨打电话</Text>
          ) : (
            <View style={styles.person}>
              <Text numberOfLines={1} style={styles.name}>
                {info.person_name}
              </Text>
              <Text style={styles.phone}>{hidePhoneNum(info.phone)}</Text>
            </View>
          )}
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  wide: { flex: 1 },
  button: { minWidth: 60, height: 48, paddingHorizontal: 8, alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: 4, fontSize: 11, color: colors.darkGrey },
  badge: { position: 'absolute', top: 3, left: '55%' },
  badgePill: { minWidth: 16, backgroundColor: '#FA7070' },
  contact: { flex: 1, height: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  person: { flex: 1, marginLeft: 10 },
  name: { fontSize: 14, color: colors.ink },
  phone: { marginTop: 2, fontSize: 12, color: colors.grey },
});
