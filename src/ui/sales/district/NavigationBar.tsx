/*
 * Puts a light status bar and a dark page header together, with a back arrow at the left and an
 * optional element at the right. What the arrow does comes from the navigation context, so a page
 * passes no handler for it.
 */
import { type ReactElement, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { WayBack } from '#/platform/navigation';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { TouchableWithoutFeedback } from '#/ui/base/core/touchables';
import { colors } from '../../common/theme/colors';
import { StaticIcon } from '../StaticIcon';
import { PageHeader } from '../titleBars/PageHeader';

interface NavigationBarProps {
  title?: string;
  right?: ReactElement;
}

/**
 * Widens the touch area of the back arrow beyond its own 70 by 44 box.
 */
const around = { top: 30, bottom: 30, left: 50, right: 50 };

/** The dark title bar of the district manager's pages. */
export const NavigationBar = ({ title, right }: NavigationBarProps) => (
  <>
    <LightStatusBar />
    <PageHeader
      title={title}
      right={right}
      left={
        <TouchableWithoutFeedback
          accessibilityRole="button"
          accessibilityLabel="返回"
          hitSlop={around}
          onPress={useContext(WayBack)}
        >
          <View style={styles.back}>
            <StaticIcon icon="icon/back_white" style={styles.arrow} />
          </View>
        </TouchableWithoutFeedback>
      }
      style={styles.bar}
      styles={{ headerContent: styles.title }}
    />
  </>
);

/**
 * The negative margin and the equal padding cancel out for the arrow: it stays in place while the
 * box that takes touches reaches 20 further left.
 */
const styles = StyleSheet.create({
  bar: { borderBottomWidth: 0, backgroundColor: colors.night },
  title: { textAlign: 'center', fontSize: 18, fontWeight: 'bold', color: colors.white },
  back: { width: 70, height: 44, marginLeft: -20, paddingLeft: 20, justifyContent: 'center' },
  arrow: { width: 12, height: 20 },
});
