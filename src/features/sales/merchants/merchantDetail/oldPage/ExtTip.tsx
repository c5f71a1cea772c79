import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { STORE_STATUS } from '#/ui/sales/cards/StoreListCard/records';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { CompanyDetailRecord } from '../shared/companyDetail';

const VALID = 1;

interface Props {
  info: Pick<CompanyDetailRecord, 'comp_status'>;
  onClick: () => void;
}

/** Warns in a corner of a merchant's card that he isn't served any more. */
export function ExtTip({ info, onClick }: Props) {
  const status = Number(info.comp_status);
  if (status === VALID) return null;
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.badge} onPress={onClick}>
      <StaticIcon icon="icon/icon_tab_zhuyi" size={20} />
      <Text style={styles.text}>{`门店${STORE_STATUS[status] ?? ''}`}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 14,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  text: {
    paddingHorizontal: 8,
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    color: colors.white,
    backgroundColor: colors.red,
  },
});
