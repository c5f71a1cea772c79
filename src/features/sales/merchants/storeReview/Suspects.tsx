import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { storeReviewOperations } from './operations';
import type { Rejection, StoreReview } from './records';
import { SuspectRow } from './SuspectRow';

const { closeRiskStore } = callsOf(storeReviewOperations);

interface Props {
  review: StoreReview;
  reload: () => Promise<unknown>;
  /** Why each would be closed, by its id. */
  closing: Readonly<Record<Id, Rejection>>;
  onChangeClosing: (id: Id, reason: Rejection) => void;
}

/** The stores that may be the one under review once more. */
export function Suspects({ review, reload, closing, onChangeClosing }: Props) {
  const { question_companys: stores = [] } = review;

  const close = async (close_company_id: Id, reason: Rejection) => {
    const { task_crm_id, task_verify_id } = review;
    await closeRiskStore({ ...reason, task_crm_id, task_verify_id, close_company_id });
    nativeBridge.showToast('门店关闭成功', 'success');
    await reload();
    onChangeClosing(close_company_id, {});
  };

  if (stores.length === 0) return null;
  return (
    <>
      <View style={styles.title}>
        <StaticIcon icon="icon/icon_zhuyi" />
        <Text style={styles.text}>以下门店与该门店信息较相似，是否为重复门店？</Text>
      </View>
      {stores.map((store, index) => (
        <SuspectRow
          key={store.id}
          store={store}
          index={index}
          reasons={review.no_verify_reason}
          reason={closing[store.id] ?? {}}
          onChange={reason => onChangeClosing(store.id, reason)}
          onClose={reason => close(store.id, reason)}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flex: 1, fontSize: 14, fontWeight: 'bold', lineHeight: 20, color: colors.ink },
});
