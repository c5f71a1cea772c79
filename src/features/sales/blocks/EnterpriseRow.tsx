import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { handleFloat } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { MulTags } from '#/ui/sales/cards/StoreListCard/tags';
import { Quota } from '#/ui/sales/cards/storeFields/Quota';
import { Title } from '#/ui/sales/cards/storeFields/Title';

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

/** Those that the service has sent. */
export const figuresOf = (info: EnterpriseRecord) =>
  figures.flatMap(([field, title]) =>
    info[field] === undefined ? [] : { title, value: handleFloat(info[field]) },
  );

interface Props {
  info: EnterpriseRecord;
  onPress: (info: EnterpriseRecord) => void;
}

export const EnterpriseRow = memo(function EnterpriseRow({ info, onPress }: Props) {
  const open = () => onPress(info);
  return (
    <TouchableOpacity activeOpacity={1} style={styles.card} onPress={open}>
      <Title info={{ comp_id: info.corp_id, comp_name: info.name }} onPress={open} />
      <MulTags info={info} />
      <View style={styles.figures}>
        {figuresOf(info).map(({ title, value }) => (
          <Quota key={title} title={title} value={value} style={styles.figure} />
        ))}
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  card: { marginBottom: 12, paddingHorizontal: 10, paddingVertical: 14, backgroundColor: colors.white },
  figures: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 12 },
  figure: { width: (deviceWidth - 32) / 4, marginRight: 4 },
});
