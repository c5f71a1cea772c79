/*
 * Covers the page with a notice that the level went up or down. The type picks the pictures, the
 * spoken label and whether the sun turns behind the badge; a rise into another grade also starts a
 * rain of ribbons with its own title. The parent learns through onShow that the notice has
 * appeared and through onClose that it should go, as the component does not hide itself.
 */
import { useEffect, useRef, useState } from 'react';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import type { UserLevel } from '#/features/sales/blocks/userLevel';
import { imgUrl } from '#/platform/images';
import { BottomMask } from '#/ui/common/popups/BottomMask';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { LogoSequence } from '#/ui/sales/levels/badges';
import { Rain } from '#/ui/sales/levels/Rain';
import { Rotate } from '#/ui/sales/levels/Rotate';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/**
 * Twenty pictures, numbered from 02 to 21: index 0 gives '02', index 8 gives '10' and index 19
 * gives '21'.
 */
const ribbons = Array.from({ length: 20 }, (_, index) => ({
  uri: imgUrl(`ribbon/coloured_ribbon${String(index + 2).padStart(2, '0')}`),
}));

const DOWNGRADE = 0;
/** Into another grade: ribbons rain down. */
const CROSS_UPGRADE = 2;

interface Props {
  /** As it is now. */
  level: UserLevel;
  /**
   * Compared with the two constants above; another number, even NaN, is shown as a plain rise.
   */
  type: number;
  onShow: () => void;
  onClose: () => void;
}

/** Tells over the whole page that the user's level has changed. */
export function LevelNotice({ level, type, onShow, onClose }: Props) {
  // The type is read for the first render only. When the ribbons have fallen this turns false,
  // which removes the rain and also changes the title from cross_upgrade_title to upgrade_title.
  const [rains, setRains] = useState(type === CROSS_UPGRADE);
  // GrowthPage renders again as a result of onShow. The ref and the empty dependency list keep the
  // effect to the mount, so the notice is not reported anew with each render.
  const shown = useRef(onShow);
  useEffect(() => shown.current(), []);

  const isDowngrade = type === DOWNGRADE;
  const title = rains ? 'cross_upgrade_title' : 'upgrade_title';
  return (
    <BottomMask style={styles.mask} onClose={onClose}>
      <View accessibilityViewIsModal style={styles.content}>
        {!isDowngrade && (
          <View style={styles.sun}>
            <Rotate durationPerCircle={5000}>
              <StaticIcon icon="icon/upgrade_bg_sun" size={320} />
            </Rotate>
          </View>
        )}
        <LogoSequence level={level.level_name} type="congratulate" resizeMode="contain" style={styles.logo} />
        <ImageBackground
          source={{ uri: imgUrl(`icon/${isDowngrade ? 'downgrade_gray' : 'upgrade_colors'}`) }}
          resizeMode="stretch"
          style={styles.band}
        >
          <Text numberOfLines={1} style={styles.level}>
            {`${level.level_name ?? ''} ${level.level_title ?? ''}`}
          </Text>
        </ImageBackground>
        <StaticIcon
          icon={`icon/${isDowngrade ? 'downgrade_title' : title}`}
          accessibilityLabel={isDowngrade ? '薪级下降' : '恭喜晋级'}
          style={styles.title}
        />
        <IconButton label="关闭" icon="icon/new/pop_close" size={28} style={styles.close} onPress={onClose} />
      </View>
      {rains && (
        <Rain
          imgs={ribbons}
          count={35}
          duration={8000}
          style={StyleSheet.absoluteFill}
          onAnimationEnd={() => setRains(false)}
        />
      )}
    </BottomMask>
  );
}

/**
 * sun fills the content without taking up room in the column, and it is rendered first, so the
 * badge and the band lie over it.
 */
const styles = StyleSheet.create({
  mask: { justifyContent: 'center', backgroundColor: '#000000CC' },
  content: { alignItems: 'center', gap: 16 },
  sun: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 160, height: 160 },
  band: { width: 260, height: 56, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  level: { fontSize: 18, fontWeight: 'bold', color: colors.white },
  title: { width: 220, height: 48 },
  close: { position: 'absolute', top: 10, right: 24 },
});
