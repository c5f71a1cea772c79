import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { campaignPage, Slides } from '#/features/sales/blocks/Slides';
import { deviceWidth } from '#/ui/common/theme/palette';
import { useDetailPage } from '../detailPage';
import { useMerchant } from '../shared/merchants';

const width = deviceWidth - 32;

/** Pictures that lead to campaigns. */
export const Banners = observer(() => {
  const { config } = useMerchant();
  const { onPressActions } = useDetailPage();
  const banners = config.banner_list ?? [];
  if (banners.length === 0) return null;
  return (
    <View style={styles.banners}>
      <Slides
        slides={banners.map(({ imgUrl, title }) => ({ image: imgUrl, title }))}
        width={width}
        height={(75 * width) / 343}
        hasDotsInside
        onPress={index => {
          const page = campaignPage(banners[index]);
          if (page) onPressActions(page.routeName, page.params);
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  /** As wide as the window, which the pages of a carousel are. */
  banners: { marginHorizontal: -16, marginTop: 12, marginBottom: 4 },
});
