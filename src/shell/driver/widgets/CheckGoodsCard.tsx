import { memo } from 'react';
import { CStyleSheet, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import { CheckGoodsView, type CheckGoodsViewProps } from './CheckGoodsView';

const defaults = CStyleSheet.create({
  card: { marginHorizontal: 12, padding: 12, borderRadius: 8, backgroundColor: '$container_bg_color' },
});

export interface CheckGoodsCardProps extends Omit<CheckGoodsViewProps, 'styles'> {
  styles?: StyleOverrides<typeof defaults>;
  /** Of the parts inside the card. */
  style?: CheckGoodsViewProps['styles'];
}

/** A goods row on a card of its own. Each press changes the sums above the list, but only one of its many cards. */
export const CheckGoodsCard = memo(({ styles: overrides, style, ...goods }: CheckGoodsCardProps) => {
  const styles = useStyles(defaults, overrides);
  return (
    <View style={styles.card}>
      <CheckGoodsView {...goods} styles={style} />
    </View>
  );
});
