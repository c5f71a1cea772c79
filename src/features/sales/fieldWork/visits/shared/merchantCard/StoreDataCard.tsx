import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { ServerLink } from '#/shell/sales/openPage';
import { isPublicPerson } from '#/shell/sales/persons';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { Location } from '#/ui/sales/cards/storeFields/Location';
import { Phone } from '#/ui/sales/cards/storeFields/Phone';
import { Quota } from '#/ui/sales/cards/storeFields/Quota';
import { Tag, Tags } from '#/ui/sales/cards/storeFields/Tag';
import { Title } from '#/ui/sales/cards/storeFields/Title';
import type { StoreListRecord } from './records';

interface Props {
  info?: StoreListRecord;
  /** Hears that the merchant's page opens. */
  onOpen?: () => void;
}

const explain = (desc?: string) => {
  if (!isEmpty(desc)) nativeBridge.showToast(desc);
};

/** A merchant with his figures, whom to call there and the way to him. */
export function StoreDataCard({ info = {}, onOpen }: Props) {
  const { goPage, serverNavigate } = usePageMoves();
  const { company_info = {}, head_icon, status_bar, tag_bar, quota_bar } = info;
  const { company_id, position_id } = company_info;

  const openDetail = () => {
    if (isEmpty(company_id)) return;
    onOpen?.();
    goPage('StoreDetail', { companyId: company_id, positionId: position_id });
  };
  const follow = (item: ServerLink & { desc?: string }) => {
    if (!serverNavigate(item)) explain(item.desc);
  };

  return (
    <TouchableOpacity activeOpacity={1} style={styles.card} onPress={openDetail}>
      <View style={styles.texts}>
        <Title
          info={{ comp_name: company_info.name, comp_id: company_id }}
          onPress={openDetail}
          verifyTag={
            head_icon && (
              <TouchableOpacity hitSlop={6} onPress={() => explain(head_icon.desc)}>
                <Tag
                  text={head_icon.name}
                  textColor={head_icon.style?.font_color}
                  fontSize={12}
                  fontWeight="bold"
                  style={[styles.statusTag, { backgroundColor: head_icon.style?.bg_color }]}
                />
              </TouchableOpacity>
            )
          }
          tags={<Tags tags={status_bar?.list} fontWeight="bold" tagStyle={styles.statusTag} />}
        />
        <Tags tags={tag_bar?.list} onPress={follow} style={styles.tags} />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.quotas}>
          {quota_bar?.list?.map((quota, index) => (
            <Quota
              // biome-ignore lint/suspicious/noArrayIndexKey: two figures may have the same name
              key={index}
              title={quota.name}
              value={quota.value}
              style={styles.quota}
              onPress={() => follow(quota)}
            />
          ))}
        </ScrollView>
      </View>
      <View style={styles.footer}>
        {!isPublicPerson(info.comp_type, info.company_info?.company_main_type) && (
          <Phone name={company_info.person_name} phone={company_info.phone} style={styles.phone} />
        )}
        <Location address={company_info.address} location={company_info.location} style={styles.address} />
        <Text style={styles.distance}>{company_info.distance}</Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 8, backgroundColor: colors.white },
  texts: { padding: 12, paddingBottom: 10 },
  statusTag: { height: 18 },
  tags: { marginTop: 6 },
  quotas: { gap: 4, marginTop: 8 },
  quota: { width: (deviceWidth - 64) / 4 },
  footer: {
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: '#FCFCFC',
  },
  phone: { maxWidth: '30%' },
  address: { flex: 1 },
  distance: { fontSize: 12, fontWeight: 'bold', color: colors.grey },
});
