/*
 * Pins a round button to the lower left of the page, with a badge that counts the merchant's
 * favourites. The count is the total of the shared list, so it stays unset by this component and
 * follows whatever page loads that list. The wrapper lets touches beside the button through to the
 * page.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { CountBadge } from '#/ui/common/display/CountBadge';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import type { Favourites } from './Favourites';

/** Floats over a page and leads to the merchant's favourites. */
export const FavouritesButton = observer(
  ({ favourites, onPress }: { favourites: Favourites; onPress: () => void }) => (
    <View style={styles.place} pointerEvents="box-none">
      <IconButton
        label="收藏清单"
        icon="icon/shadow_list"
        size={SIZE}
        style={styles.button}
        onPress={onPress}
      />
      <CountBadge value={favourites.list.total} style={styles.badge} dotWrap={styles.pill} />
    </View>
  ),
);

/**
 * Has to stay above the styles, which read it as the module loads. The badge begins at 48 - 14 =
 * 34, over the button's right edge.
 */
const SIZE = 48;

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, bottom: bottomHeight + 24 },
  button: { borderRadius: SIZE / 2, backgroundColor: colors.blue },
  pill: { backgroundColor: '#FA7070' },
  badge: { position: 'absolute', left: SIZE - 14, top: 0 },
});
