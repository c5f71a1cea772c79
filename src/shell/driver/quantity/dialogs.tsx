import { isEmpty } from '#/platform/functions';
import { CStyleSheet, ScrollView, Text, View } from '#/ui/common/primitives';
import { askQuantity, type QuantityQuestion } from './askQuantity';

interface StockOutQuestion extends Omit<QuantityQuestion, 'children'> {
  subTitle?: string;
  thirdTitle?: string;
}

/** Asks how much is missing. */
export const showCommitStockOut = ({ subTitle, thirdTitle, ...question }: StockOutQuestion) =>
  askQuantity({
    ...question,
    children: (
      <>
        {!isEmpty(subTitle) && <Text style={styles.second}>{subTitle}</Text>}
        {!isEmpty(thirdTitle) && <Text style={styles.third}>{thirdTitle}</Text>}
      </>
    ),
  });

/** What one merchant gets of the goods. */
export interface MerchantShare {
  companyName: string;
  sortedNum: string | number;
  valuationUnit: string;
}

interface CheckQuestion extends Omit<QuantityQuestion, 'children'> {
  merchants?: MerchantShare[];
  warning?: string;
}

/** Asks how much of goods for several merchants is there. */
export const showStandardCheckModal = ({ merchants = [], warning, ...question }: CheckQuestion) =>
  askQuantity({
    ...question,
    children: (
      <>
        {merchants.length > 0 && (
          <ScrollView style={styles.merchants} contentContainerStyle={styles.rows} bounces={false}>
            {merchants.map(({ companyName, sortedNum, valuationUnit }, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a merchant may be there twice
              <View key={index} style={styles.merchant}>
                <Text style={[styles.share, styles.name]}>{companyName}</Text>
                <Text style={styles.share}>{`${sortedNum}${valuationUnit}`}</Text>
              </View>
            ))}
          </ScrollView>
        )}
        {!isEmpty(warning) && <Text style={styles.warning}>{warning}</Text>}
      </>
    ),
  });

const centred = { marginHorizontal: 24, textAlign: 'center' } as const;

const styles = CStyleSheet.create({
  second: { ...centred, fontSize: 16, color: '$text_color_secondary' },
  third: { ...centred, fontSize: 12, color: '$text_color_sub' },
  warning: { ...centred, fontSize: 14, color: '$error_color' },
  merchants: {
    alignSelf: 'stretch',
    // Many merchants leave the question and its buttons their room.
    flexGrow: 0,
    flexShrink: 1,
    marginHorizontal: 16,
    backgroundColor: '$page_bg_color',
  },
  rows: { padding: 8, gap: 6 },
  merchant: { flexDirection: 'row', gap: 12 },
  share: { fontSize: 14, color: '$text_color' },
  name: { flex: 1 },
});
