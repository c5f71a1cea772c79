import { type ReactNode, useEffect, useState } from 'react';
import { getText, setText } from '#/platform/storage';
import { BottomMask } from '../popups/BottomMask';
import { CStyleSheet, ScrollView, Text, TouchableOpacity, View } from '../primitives';
import { colors } from '../theme/colors';

interface GuideMaskProps {
  /** Shown one after the other. */
  viewArr: readonly ReactNode[];
  /** Under this name the phone remembers that the user has seen them all. */
  maskKey: string;
}

/** Explains a page to those who see it for the first time. */
export function GuideMask({ viewArr, maskKey }: GuideMaskProps) {
  const [index, setIndex] = useState(0);
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    getText(maskKey).then(
      seen => setShown(seen !== 'true'),
      () => setShown(true),
    );
  }, [maskKey]);
  if (!isShown) return null;

  const next = () => {
    if (index < viewArr.length - 1) return setIndex(index + 1);
    setShown(false);
    setText(maskKey, 'true').then(
      () => console.log('存储成功'),
      () => console.log('存储失败'),
    );
  };
  return (
    // Only its button leads on: the back key neither counts as read nor leaves the page.
    <BottomMask style={styles.page} onClose={() => {}}>
      {/* On small phones it gives way to the button. */}
      <ScrollView key={index} bounces={false} style={styles.view}>
        {viewArr[index]}
      </ScrollView>
      <View style={styles.gap} />
      <TouchableOpacity accessibilityRole="button" activeOpacity={1} style={styles.button} onPress={next}>
        <Text style={styles.text}>知道了</Text>
      </TouchableOpacity>
    </BottomMask>
  );
}

const styles = CStyleSheet.create({
  page: { justifyContent: 'flex-start', backgroundColor: 'rgba(0,0,0,0.8)' },
  view: { flexGrow: 0, flexShrink: 1 },
  gap: { height: 50, minHeight: 12, flexShrink: 1000 },
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 100,
    height: 30,
    marginBottom: 12,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.white,
  },
  text: { fontSize: 14, color: colors.white },
});
