import { useContext, useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CurrentPage } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { windowHeight, windowWidth } from '#/platform/screen';
import { reportFault } from '#/shell/common/reportFault';
import { FastImage } from '#/ui/common/primitives';
import { FadingScreen } from '#/ui/sales/FadingScreen';
import { IconButton } from '#/ui/sales/IconButton';
import { type Advertisement, followAdvertisement, shownPeriod } from '../../blocks/advertisement';

const period = shownPeriod('DIALOG_SHOW_PERIOD');
const MOST_HEIGHT = windowHeight - 200;

/** As large as it is, or as the window lets it be with the close button above it. */
function fitted({ width, height }: { width: number; height: number }) {
  const scale = Math.min(1, windowWidth / width, MOST_HEIGHT / height);
  return { width: width * scale, height: height * scale };
}

interface PictureProps {
  ad: Advertisement | undefined;
  onPress: () => void;
  onError: () => void;
}

/** It comes unasked: a press so soon was meant for the page below. */
const SEEN_MS = 500;

/** It leads on once it has been seen. */
function AdPicture({ ad, onPress, onError }: PictureProps) {
  const [size, setSize] = useState<ReturnType<typeof fitted>>();
  const [isSeen, setSeen] = useState(false);
  useEffect(() => {
    const timer = size && setTimeout(() => setSeen(true), SEEN_MS);
    return () => clearTimeout(timer);
  }, [size]);
  return (
    <View>
      <FastImage
        source={{ uri: ad?.ad_img }}
        resizeMode="contain"
        style={size ?? styles.waiting}
        onLoad={({ nativeEvent }) => setSize(fitted(nativeEvent.source))}
        onError={onError}
      />
      {isSeen && (
        <TouchableOpacity
          accessibilityRole="link"
          accessibilityLabel="广告"
          style={StyleSheet.absoluteFill}
          onPress={onPress}
        />
      )}
    </View>
  );
}

/** Shows an advertisement over the page, once in its period. */
export function HomeAdPopup({ ad }: { ad: Advertisement | undefined }) {
  const navigation = useContext(CurrentPage);
  const [shown, show] = useState<Advertisement>();
  /** Who has just left the page sees it when he comes back. */
  const [isAway, setAway] = useState(false);
  useEffect(() => {
    const stops = [
      navigation?.addListener('blur', () => setAway(true)),
      navigation?.addListener('focus', () => setAway(false)),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [navigation]);

  useEffect(() => {
    if (!ad || !isYes(ad.is_on)) return undefined;
    let isLatest = true;
    const showOnce = async () => {
      if ((await period.isShown(ad)) || !isLatest || !navigation?.isFocused()) return;
      show(ad);
      await period.record(ad);
    };
    const stop = navigation?.addListener('focus', () => void showOnce().catch(reportFault));
    return () => {
      isLatest = false;
      stop?.();
    };
  }, [ad, navigation]);

  const close = () => show(undefined);
  return (
    <FadingScreen visible={shown !== undefined && !isAway} onClose={close}>
      <View style={styles.veil}>
        <View>
          <IconButton label="关闭" icon="icon/new/pop_close" size={28} style={styles.close} onPress={close} />
          <AdPicture
            ad={shown}
            onPress={() => {
              if (shown && navigation) followAdvertisement(navigation, shown);
              close();
            }}
            onError={close}
          />
        </View>
      </View>
    </FadingScreen>
  );
}

const styles = StyleSheet.create({
  waiting: { width: 300, height: 300 },
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  close: { alignSelf: 'flex-end', marginRight: 12, marginBottom: 16 },
});
