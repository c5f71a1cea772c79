/*
 * Lays out the poster that is captured as a picture: the award above, an invitation with the code
 * for the report's `shareUrl` below. It is mounted with the report's pages, so it is already laid
 * out when the driver asks to share. The parent holds the ref that the capture goes through.
 */
import type { Animated } from 'react-native';
import { QRCode } from '#/platform/ui/QRCode';
import { Poster } from '#/shell/common/share/Poster';
import type { ViewRef } from '#/shell/common/share/shareImg';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Award } from './Award';
import { picture } from './PicturePage';
import type { AnnualReport } from './records';

interface Props {
  ref: ViewRef;
  report: AnnualReport;
  /**
   * The same value that turns the rays on the title page.
   */
  light: Animated.Value;
}

/** What drivers share of their report. It stands out of sight, where it can still be captured. */
export function SharePoster({ ref, report, light }: Props) {
  return (
    <Poster ref={ref} aria-hidden style={styles.poster}>
      <FastImage source={picture('share_bg')} style={styles.background} />
      <Award report={report} thanks="师傅，今年辛苦拉~" ribbon={picture('ribbon_png')} light={light} />
      <View style={styles.invitation}>
        <View style={styles.code}>
          <QRCode value={report.shareUrl} size={74} />
        </View>
        <View style={styles.words}>
          <FastImage source={picture('share_logo')} style={styles.logo} />
          <Text style={[styles.hint, styles.question]}>想GET同款勋章么？</Text>
          <Text style={styles.hint}>扫描二维码加入Fenmarl大家庭</Text>
        </View>
      </View>
    </Poster>
  );
}

/**
 * All sizes are fixed, whatever the phone, so each driver's poster has the same layout; that is
 * why the award keeps its default scale of 1. At -3000 with a height of 668, the lower edge lies
 * 2332 above the top of the parent. The code takes 74 + 2 * 4 = 82 of the invitation's 290, which
 * leaves 192 for the words after their margin of 16.
 */
const styles = CStyleSheet.create({
  poster: {
    position: 'absolute',
    top: -3000,
    width: 375,
    height: 668,
    paddingTop: 128,
    alignItems: 'center',
  },
  background: { position: 'absolute', top: 0, width: 375, height: 668 },
  invitation: { width: 290, marginTop: 15, flexDirection: 'row', alignItems: 'center' },
  // Scanners need some white around the code.
  code: { padding: 4, backgroundColor: colors.white },
  words: { flex: 1, marginLeft: 16 },
  logo: { width: 55, height: 21 },
  question: { marginTop: 12, marginBottom: 6 },
  hint: { fontSize: '$font_size_hint', color: '$text_color' },
});
