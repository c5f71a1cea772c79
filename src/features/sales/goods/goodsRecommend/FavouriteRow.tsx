/*
 * Draws one favourite in one of two forms, chosen by what the shared box holds. While it holds a
 * map of picked goods, the row shows a checkbox beside the product and can't be swiped. While it
 * holds nothing, a press opens the product and a swipe may uncover the removal button. The row
 * stores no picks itself: it reads the box and hands every tap, swipe and removal to its parent.
 */
import type { IObservableValue } from 'mobx';
import { observer } from 'mobx-react';
import { useRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ProductItem } from '#/features/sales/blocks/goods/ProductItem';
import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import { readApart } from '#/shell/common/readApart';
import { sessionInfo } from '#/shell/sales/session';
import { SwipeAction, type SwipeActionHandle } from '#/ui/common/swipeAction/SwipeAction';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** By their ids. */
export type TickedGoods = ReadonlyMap<GoodsSku['sku_id'], GoodsSku>;

interface Props {
  goods: GoodsSku;
  /** There while some are picked to be taken out. */
  ticked: IObservableValue<TickedGoods | undefined>;
  /**
   * Passed whole, so that `isPrivate` is read inside this observer and not in the list that draws
   * the row.
   */
  merchant: { isPrivate: boolean };
  onPress: () => void;
  onTick: () => void;
  onSwipe: () => void;
  onRemove: () => void;
}

/** A favourite of a merchant. A swipe to the left uncovers the button that takes it out. */
export const FavouriteRow = observer(({ goods, ticked: box, merchant, ...props }: Props) => {
  // Hooks have to run in the same order on each render, so this stands before the early return for
  // picking.
  const swipe = useRef<SwipeActionHandle>(null);
  // Has three answers: undefined while nobody is picking, false for goods not picked, true for
  // picked ones. The test below therefore compares with undefined, since a plain truth test would
  // give an unticked row its swipe form.
  const isTicked = readApart(() => box.get()?.has(goods.sku_id));
  if (isTicked !== undefined)
    return (
      <View style={styles.row}>
        <ProductItem
          type="collect"
          data={goods}
          before={
            <TouchableOpacity
              accessibilityRole="checkbox"
              accessibilityLabel={goods.sku_name}
              aria-checked={isTicked}
              hitSlop={16}
              style={styles.mark}
              onPress={props.onTick}
            >
              <StaticIcon
                icon={isTicked ? 'icon/new/icon_checked_circle' : 'icon/unselect_company'}
                size={18}
              />
            </TouchableOpacity>
          }
        />
      </View>
    );
  const remove = (
    <TouchableOpacity
      accessibilityRole="button"
      style={styles.remove}
      onPress={() => {
        // Reset before the removal, which waits for the server: the row stays on screen until
        // then, and for good if the call fails.
        swipe.current?.reset();
        props.onRemove();
      }}
    >
      <Text style={styles.removeText}>{'取消\n收藏'}</Text>
    </TouchableOpacity>
  );
  // The same condition decides in `FavouritesPage` whether editing is offered, so change both
  // together. Without it no button is passed to the swipe.
  const maySwipe = merchant.isPrivate && !sessionInfo.app.isManager;
  return (
    <SwipeAction
      ref={swipe}
      actionWidth={72}
      damping={1}
      right={maySwipe ? remove : undefined}
      style={styles.row}
      onOpen={props.onSwipe}
    >
      <ProductItem type="collect" data={goods} onPress={props.onPress} />
    </SwipeAction>
  );
});

const styles = StyleSheet.create({
  row: { marginTop: 8 },
  mark: { justifyContent: 'center', paddingRight: 4 },
  remove: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.red },
  removeText: { fontSize: 12, lineHeight: 18, color: colors.white },
});
