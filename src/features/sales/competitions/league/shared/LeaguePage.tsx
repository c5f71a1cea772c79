import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLeaveInput } from '#/shell/common/leaveInput';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { getImageUrl } from '#/ui/sales/StaticIcon';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';

interface Props {
  title?: string;
  /** Stands below the title. */
  subtitle?: string;
  /** A text to press at the right of the title. */
  right?: string;
  onPressRight?: () => void;
  /** A picture behind the title and what follows it. */
  background?: { icon?: string; height: number };
  /** Whether something would be lost with the page: then it asks before it is left. */
  hasInput?: boolean;
  children: ReactNode;
}

/** The dark frame of a league's pages. */
export function LeaguePage(props: Props) {
  const { title, subtitle, right, onPressRight, background, hasInput = false, children } = props;
  const leave = useLeaveInput(hasInput);
  return (
    <View style={styles.page}>
      {background?.icon ? (
        <FastImage
          source={{ uri: getImageUrl(background.icon) }}
          resizeMode="stretch"
          style={[styles.background, { height: background.height }]}
        />
      ) : null}
      <NavigationBar
        title={title}
        onBack={leave}
        styleContent={subtitle ? styles.lines : undefined}
        RightComponent={right ? () => <Text style={styles.right}>{right}</Text> : undefined}
        rightAction={onPressRight}
      >
        {Boolean(subtitle) && (
          <Text numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        )}
      </NavigationBar>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#080D33' },
  background: { position: 'absolute', top: 0, left: 0, right: 0 },
  lines: { flexDirection: 'column' },
  subtitle: { fontSize: 12, color: 'rgba(255, 255, 255, 0.7)' },
  right: { fontSize: 14, color: colors.white },
});
