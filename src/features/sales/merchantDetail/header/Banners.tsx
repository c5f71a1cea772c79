/*
 * Shows the configured pictures of a merchant as a carousel that moves on every five seconds, and
 * draws nothing when there are none. The list comes from the merchant store, and a press goes out
 * through the page's onPressActions, which adds the merchant's ids to the parameters.
 */
import { observer } from 'mobx-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FastImage } from '#/common-components/primitives';
import { deviceWidth } from '#/common-components/sales/palette';
import { Carousel } from '#/corvel/Carousel/Carousel';
import { isValidLink } from '#/shell/common/text';
import { parseServerLink } from '#/shell/sales/openPage';
import { routeNames } from '#/shell/sales/routeNames';
import { useDetailPage } from '../detailPage';
import { useMerchant } from '../shared/merchants';

const width = deviceWidth - 32;
/**
 * Keeps the proportion of 343 to 75: a window of 375 gives a picture of 343 by 75, one of 414
 * gives 382 by about 83.5.
 */
const height = (75 * width) / 343;

/** Pictures that lead to campaigns. */
export const Banners = observer(() => {
  const { config } = useMerchant();
  const { onPressActions } = useDetailPage();
  const banners = config.banner_list ?? [];
  if (banners.length === 0) return null;

  const open = ({ clickUrl = '', title }: (typeof banners)[number]) => {
    if (isValidLink(clickUrl)) {
      onPressActions('RNWebView', { title, webUrl: clickUrl, hideOffset: true });
      return;
    }
    // Anything but a web link is read as the name of a page with its parameters. A name that is
    // not among routeNames leaves the press without effect.
    const { routeName, params } = parseServerLink(clickUrl);
    if (routeNames.has(routeName)) onPressActions(routeName, params);
  };

  return (
    <View style={styles.banners}>
      <Carousel height={height} autoplayTimeout={5000} showIndicators={banners.length > 1}>
        {banners.map((banner, index) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: a banner is its place
            key={index}
            accessibilityRole="button"
            accessibilityLabel={banner.title}
            style={styles.page}
            onPress={() => open(banner)}
          >
            <FastImage source={{ uri: banner.imgUrl }} resizeMode="stretch" style={styles.banner} />
          </TouchableOpacity>
        ))}
      </Carousel>
    </View>
  );
});

const styles = StyleSheet.create({
  /** As wide as the window, which the pages of a carousel are. */
  banners: { marginHorizontal: -16, marginTop: 12, marginBottom: 4 },
  page: { alignItems: 'center' },
  banner: { width, height, borderRadius: 8 },
});
