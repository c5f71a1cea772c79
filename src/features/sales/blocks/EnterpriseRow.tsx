import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { handleFloat } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import { StoreTitle } from '#/ui/sales/cards/StoreCardItem/StoreTitle';
import { MulTags } from '#/ui/sales/cards/StoreListCard/tags';
import { SingleTab } from '#/ui/sales/cards/storeQuotas/SingleTab';

/** A customer account with several shops. */
export interface EnterpriseRecord {
  corp_id?: Id;
  name?: string;
  pay_way_name?: string;
  today_amount?: number;
  today_active?: number;
  company_count?: number;
}

const figures = [
  ['today_amount', '下单额'],
  ['today_active', '日活'],
  ['company_count', '门店数'],
] as const;

interface Props {
  info: EnterpriseRecord;
  onPress?: (info: EnterpriseRecord) => void;
}

export const EnterpriseRow = memo(function EnterpriseRow({ info, onPress }: Props) {
  const open = () => onPress?.(info);
  return (
    <TouchableOpacity activeOpacity={1} style={styles.card} onPress={open}>
      <StoreTitle info={{ comp_id: info.corp_id, comp_name: info.name }} onClick={open} />
      <MulTags info={info} />
      <View style={styles.figures}>
        {figures.map(
          ([field, title]) =>
            info[field] !== undefined && (
              <SingleTab key={field} title={title} text={handleFloat(info[field])} />
            ),
        )}
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  card: { marginBottom: 12, paddingHorizontal: 10, paddingVertical: 14, backgroundColor: colors.white },
  figures: { flexDirection: 'row', marginTop: 12 },
});
