import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { GoodsLine } from '#/features/sales/blocks/goods/GoodsLine';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { MerchantGoods, MerchantUnit } from './records';

interface UnitsProps {
  goods: MerchantGoods;
  onAdjust: (unit: MerchantUnit) => void;
}

interface SectionProps extends UnitsProps {
  isOpen: boolean;
  onToggle: () => void;
}

/** Goods that fold: closed, they tell the range of their prices; open, the price of each sale unit. */
export const SectionItem = ({ goods, isOpen, onToggle, onAdjust }: SectionProps) => (
  <View style={styles.section}>
    <Head
      goods={goods}
      beside={isOpen && <Toggle text="收起" arrow="arrow_up_blue_large" onPress={onToggle} />}
    >
      {!isOpen && (
        <View style={styles.row}>
          <Text numberOfLines={2} style={[styles.unitPrice, styles.fill]}>
            {goods.price_range}
          </Text>
          <Toggle text="全部规格" arrow="arrow_down_blue_large" onPress={onToggle} />
        </View>
      )}
    </Head>
    {isOpen && (
      <View style={styles.indented}>
        <UnitRows goods={goods} onAdjust={onAdjust} />
      </View>
    )}
  </View>
);

/** Goods that were found, with the price of each sale unit beside their picture. */
export const SearchItem = ({ goods, onAdjust }: UnitsProps) => (
  <View style={styles.section}>
    <Head goods={goods}>
      <UnitRows goods={goods} onAdjust={onAdjust} />
    </Head>
  </View>
);

const Head = ({
  goods,
  beside,
  children,
}: {
  goods: MerchantGoods;
  beside?: ReactNode;
  children: ReactNode;
}) => (
  <GoodsLine image={goods.sku_img} size={PICTURE} name={goods.sku_name} beside={beside}>
    {!beside && <View style={styles.line} />}
    {children}
  </GoodsLine>
);

const Toggle = ({ text, arrow, onPress }: { text: string; arrow: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.toggle} onPress={onPress}>
    <Text style={styles.toggleText}>{text}</Text>
    <StaticIcon icon={`icon/iOS-arrow/${arrow}`} size={10} />
  </TouchableOpacity>
);

const UnitRows = ({ goods: { ssu_list = [] }, onAdjust }: UnitsProps) =>
  ssu_list.map(unit => (
    <View key={unit.ssu_id} style={styles.row}>
      <Text style={styles.packagePrice}>{unit.total_price_desc}</Text>
      <Text style={[styles.unitPrice, styles.fill]}>{unit.original_price_desc}</Text>
      <Button
        type="outlined"
        width={64}
        height={28}
        style={styles.adjust}
        textStyle={styles.adjustText}
        onPress={() => onAdjust(unit)}
      >
        去调价
      </Button>
    </View>
  ));

const PICTURE = 72;

const styles = StyleSheet.create({
  section: {
    gap: 8,
    padding: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
    backgroundColor: colors.white,
  },
  // Under the texts, not under the picture.
  indented: { marginLeft: PICTURE + 12, gap: 8 },
  line: { height: StyleSheet.hairlineWidth, marginVertical: 4, backgroundColor: colors.silver },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  packagePrice: { fontSize: 12, color: colors.grey },
  unitPrice: { fontSize: 14, color: colors.vermilion },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  toggleText: { fontSize: 12, color: colors.blue },
  adjust: { borderRadius: 14 },
  adjustText: { fontSize: 12 },
});
