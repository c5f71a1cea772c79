import { imgUrl } from '#/platform/images';
import { Carousel } from '#/ui/common/carousel/Carousel';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { GridStoreQuotas } from '#/ui/common/quotas/StoreQuotas';
import type { Banner, IncomeFigure, WalletAnswer } from './records';

const BANNER_WIDTH = DEVICE_WIDTH - 24;
const BANNER_HEIGHT = (DEVICE_WIDTH * 80) / 375;

interface Props {
  myAsset: WalletAnswer['myAsset'];
  bannerList?: Banner[];
  onPress: (pressed: IncomeFigure | Banner) => void;
}

/** The driver's assets on a card, and what is new for him. */
export function WalletHeader({ myAsset, bannerList = [], onPress }: Props) {
  return (
    <>
      {myAsset?.data?.length ? (
        <View>
          <View style={styles.band} />
          <View style={styles.card}>
            <View style={styles.title}>
              <FastImage style={styles.icon} source={{ uri: imgUrl('income/income_money') }} />
              <Text style={styles.name}>{myAsset.title}</Text>
            </View>
            <GridStoreQuotas
              data={myAsset.data.map(figure => ({ figure, name: figure.name, value: figure.current }))}
              numberOfDescLines={2}
              horizontalSpace={12}
              style={{ paddingHorizontal: 0 }}
              styles={{ valueText: { fontSize: 20 } }}
              onPress={({ figure }) => {
                if (figure.action_type?.toLowerCase() === 'page') onPress(figure);
              }}
            />
          </View>
        </View>
      ) : null}
      {bannerList.length > 0 && (
        <View style={styles.banners}>
          <Carousel
            key={bannerList.length}
            loop
            width={BANNER_WIDTH}
            height={BANNER_HEIGHT}
            styles={{ indicatorWrapper: { bottom: 4 } }}
          >
            {bannerList.map((banner, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the banners of an answer never move
              <TouchableOpacity key={index} style={styles.banner} onPress={() => onPress(banner)}>
                <FastImage
                  style={styles.picture}
                  source={{ uri: imgUrl('income/income_banner') }}
                  resizeMode="stretch"
                />
                {Boolean(banner.imgUrl) && (
                  <FastImage style={styles.picture} source={{ uri: banner.imgUrl }} resizeMode="stretch" />
                )}
              </TouchableOpacity>
            ))}
          </Carousel>
        </View>
      )}
    </>
  );
}

const styles = CStyleSheet.create({
  // Ends behind the card, however low that is.
  band: {
    position: 'absolute',
    top: 0,
    bottom: 36,
    left: 0,
    right: 0,
    maxHeight: 180,
    backgroundColor: '$primary_color',
  },
  card: {
    margin: 12,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '$container_bg_color',
  },
  title: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderBottomWidth: 1,
    borderColor: '$border_color',
  },
  icon: { width: 20, height: 20 },
  name: { fontSize: 16, fontWeight: 'bold', color: '$text_color' },
  banners: {
    marginHorizontal: 12,
    marginBottom: 12,
    height: BANNER_HEIGHT,
    borderRadius: 8,
    overflow: 'hidden',
  },
  banner: { width: BANNER_WIDTH, height: BANNER_HEIGHT },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
