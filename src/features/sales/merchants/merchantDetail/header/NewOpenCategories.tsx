import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { isYes } from '#/platform/numbers';
import { AnswerView } from '#/shell/common/AnswerView';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { click } from '#/telemetry/sales/tracerEvents';
import { colors } from '#/ui/common/theme/colors';
import { SmallTag } from '../../../blocks/SmallTag';
import { FoldingCard } from '../cards/FoldingCard';
import { useDetailPage } from '../detailPage';
import { useMerchant } from '../shared/merchants';
import { SelectRow } from '../shared/SelectRow';

const clicks = salesClickIds.StoreDetail;

const states: Record<string, { text: string; color: string } | undefined> = {
  1: { text: '待新开', color: colors.green },
  2: { text: '新开中', color: colors.blue },
  3: { text: '留存中', color: colors.orange },
  4: { text: '不可新开', color: colors.grey },
};

/** Progress in words, such as "下单 3/10天", with what has been reached in blue. */
const Progress = ({ text = '' }: { text?: string }) => (
  <Text style={styles.progress} numberOfLines={2}>
    {text.split(/( [^ ]+?)(?=\/)/).map((part, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a part is its place
      <Text key={index} style={index % 2 === 1 && styles.reached}>
        {part}
      </Text>
    ))}
  </Text>
);

/** The categories that the merchant may begin to buy. */
export const NewOpenCategories = observer(() => {
  const { config, categoryNewOpen } = useMerchant();
  const { onPressActions } = useDetailPage();
  const { is_show, title } = config.class_new_open ?? {};
  if (!isYes(is_show)) return null;
  return (
    <FoldingCard
      // Another list is unfolded, whatever was done with the one before.
      key={JSON.stringify(categoryNewOpen.value)}
      title={title}
      subtitle="数据更新时间为每日07:00"
      onFold={isOpen => click(isOpen ? clicks.showAll : clicks.putItAway)}
    >
      <View style={styles.list}>
        <AnswerView answer={categoryNewOpen} height={60}>
          {categories =>
            categories.map(category => {
              const state = states[String(category.status)];
              return (
                <View key={category.class_name} style={styles.row}>
                  {state && <SmallTag text={state.text} ground={state.color} />}
                  <SelectRow
                    title={category.class_name}
                    arrow
                    style={styles.category}
                    onPress={() => {
                      click(clicks.categoryDetail);
                      onPressActions('ViewNewCategory', { ...category });
                    }}
                  >
                    <Progress text={category.open_desc} />
                  </SelectRow>
                </View>
              );
            })
          }
        </AnswerView>
      </View>
    </FoldingCard>
  );
});

const styles = StyleSheet.create({
  list: { gap: 8, paddingHorizontal: 16, paddingBottom: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  category: { flex: 1, height: 38, marginHorizontal: 0 },
  progress: {
    flexShrink: 1,
    fontSize: 12,
    lineHeight: 16,
    fontWeight: '500',
    textAlign: 'right',
    color: colors.ink,
  },
  reached: { color: colors.blue },
});
