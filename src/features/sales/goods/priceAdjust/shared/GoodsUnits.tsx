import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Good } from '#/ui/common/cards/Good/Good';
import { colors } from '#/ui/common/theme/colors';
import type { PricedUnit } from './prices';

interface Props {
  units: readonly PricedUnit[];
  /** Smaller pictures, and tags before the price instead of below. */
  compact?: boolean;
  /** Shows a button for each unit. */
  onAdjust?: (unit: PricedUnit) => void;
  /** Stands before each unit. */
  before?: (unit: PricedUnit) => ReactNode;
}

const adjustButton = [{ label: '去调价' }];

/** A goods item with its sale units, of which only the first shows what it is. */
export const GoodsUnits = ({ units, compact = false, onAdjust, before }: Props) => (
  <View style={styles.goods}>
    {units.map((unit, place) => {
      const { desc, price, tags } = unit.card;
      return (
        <View key={unit.ssu_id} style={[styles.unit, place > 0 && styles.further]}>
          {before?.(unit)}
          <Good
            data={place === 0 ? unit.card : { desc, price, tags }}
            showType={{ hideTags: compact, hidePriceTag: !compact }}
            foldAble={false}
            alignLeftWithoutImg={place > 0}
            style={[styles.card, place > 0 && { marginLeft: compact ? 70 : 88 }]}
            styles={compact ? undefined : large}
            btnPositon="right"
            btns={onAdjust && adjustButton}
            onPressBtn={() => onAdjust?.(unit)}
          />
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  goods: { marginBottom: 12, backgroundColor: colors.white },
  unit: { flexDirection: 'row', alignItems: 'center' },
  further: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  card: { flex: 1 },
});

const large = {
  image: { width: 72, height: 72 },
  texts: { marginLeft: 16 },
  aside: { alignSelf: 'flex-end' },
  button: { width: 64, paddingHorizontal: 0 },
} as const;
