import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { useDetailPage } from '../detailPage';
import { useMerchant } from '../shared/merchants';
import { CardHeader } from './CardHeader';
import { RowItem } from './RowItem';
import { cardStyles } from './styles';

const { ViewNewStoreDetail, StoreDetail } = salesClickIds;

/** How well the merchant is served. */
export const ServiceEvaluationCard = observer(({ isNew = false }: { isNew?: boolean }) => {
  const { quota } = useMerchant();
  const { onPressActions, clickCommon } = useDetailPage();

  const open = (isAfterSale: boolean) => {
    onPressActions('ViewServiceEvaluation', { selIndex: isAfterSale ? 0 : 1 });
    const { afterSale } = isNew ? ViewNewStoreDetail : StoreDetail;
    const performance = isNew ? ViewNewStoreDetail.appointment : StoreDetail.performance;
    clickCommon(isAfterSale ? afterSale : performance);
  };

  return (
    <View style={cardStyles.card}>
      <CardHeader title="服务测评" />
      <AnswerView answer={quota} height={60}>
        {({ server_list: rows = [] }) =>
          rows.length === 0 ? (
            <EmptyPlaceholder tip="暂无服务测评数据" centerY style={cardStyles.empty} />
          ) : (
            <View style={[cardStyles.box, styles.rows]}>
              {rows.map(({ field_key, field_desc }) => (
                <RowItem
                  key={`${field_key} ${field_desc}`}
                  message={field_desc}
                  onPress={() => open(field_key === 'after_sale')}
                />
              ))}
            </View>
          )
        }
      </AnswerView>
    </View>
  );
});

const styles = StyleSheet.create({ rows: { marginBottom: 16 } });
