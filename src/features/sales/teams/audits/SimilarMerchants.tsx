import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { Modal } from '#/ui/common/popups/Modal';
import { colors } from '#/ui/common/theme/colors';
import { commonStyles } from '#/ui/sales/commonStyles';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { MerchantLines } from './MerchantLines';
import { auditOperations } from './operations';
import type { SimilarMerchant } from './records';

const { getlistSimilar } = callsOf(auditOperations);

interface Props {
  companyId?: number | string;
  count: number;
}

/** How many merchants look like the same one; a press lists them. */
export function SimilarMerchants({ companyId, count }: Props) {
  const { height } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  const [merchants, setMerchants] = useState<SimilarMerchant[]>([]);
  const [load] = useState(() =>
    submitOnce(async () => {
      const found = await getlistSimilar({ company_id: companyId });
      if (!Array.isArray(found)) return;
      setMerchants(found);
      setOpen(true);
    }),
  );
  const open = () => {
    if (merchants.length > 0) setOpen(true);
    else if (!isEmpty(companyId)) load();
  };
  const close = () => setOpen(false);
  return (
    <>
      <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={open}>
        <Text style={styles.title}>疑似重复商户</Text>
        <Text style={styles.count}>{`${count}家`}</Text>
        <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_small" />
      </TouchableOpacity>
      <Modal popup visible={isOpen} maskClosable style={{ height: height - 144 }} onClose={close}>
        <View style={styles.head}>
          <IconButton
            label="关闭"
            icon="icon/new/icon_black_arrow_left"
            style={styles.close}
            onPress={close}
          />
          <Text style={styles.headText}>查看疑似重复商户</Text>
        </View>
        <ScrollView style={styles.list} contentContainerStyle={styles.cards}>
          {merchants.map(({ id, name, address }) => (
            <View key={id} style={styles.card}>
              <MerchantLines id={id} name={name} address={address} />
            </View>
          ))}
        </ScrollView>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  title: { flex: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  count: { fontSize: 14, color: colors.grey },
  head: { height: 44, justifyContent: 'center' },
  headText: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  close: { position: 'absolute', left: 16, zIndex: 1 },
  list: { flex: 1, backgroundColor: colors.ground },
  cards: { gap: 12, padding: 12 },
  card: { ...commonStyles.shadow, padding: 16, borderRadius: 4 },
});
