import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { click } from '#/telemetry/sales/tracerEvents';
import { colors } from '#/ui/common/theme/colors';
import { FoldingCard } from '../cards/FoldingCard';
import { useDetailPage } from '../detailPage';
import { useAsked, useMerchant } from '../shared/merchants';
import { SelectRow } from '../shared/SelectRow';
import { OpenProgress, OpenState } from './openState';

const clicks = salesClickIds.StoreDetail;

/** The categories that the merchant may begin to buy. */
export const NewOpenCategories = observer(() => {
  const { config, categoryNewOpen } = useMerchant();
  useAsked(categoryNewOpen);
  const { onPressActions } = useDetailPage();
  return (
    <FoldingCard
      // Another list is unfolded, whatever was done with the one before.
      key={JSON.stringify(categoryNewOpen.value)}
      title={config.class_new_open?.title}
      subtitle="数据更新时间为每日07:00"
      onFold={isOpen => click(isOpen ? clicks.showAll : clicks.putItAway)}
    >
      <View style={styles.list}>
        <AnswerView answer={categoryNewOpen} height={60}>
          {categories =>
            categories.map(category => (
              <View key={category.class_name} style={styles.row}>
                <OpenState status={category.status} />
                <SelectRow
                  title={category.class_name}
                  arrow
                  style={styles.category}
                  onPress={() => {
                    click(clicks.categoryDetail);
                    onPressActions('ViewNewCategory', { ...category });
                  }}
                >
                  <OpenProgress text={category.open_desc} style={styles.progress} numberOfLines={2} />
                </SelectRow>
              </View>
            ))
          }
        </AnswerView>
      </View>
    </FoldingCard>
  );
});

const styles = StyleSheet.create({
  list: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  category: { flex: 1, minHeight: 38, marginHorizontal: 0 },
  progress: {
    flexShrink: 1,
    fontSize: 12,
    lineHeight: 16,
    fontWeight: '500',
    textAlign: 'right',
    color: colors.ink,
  },
});
