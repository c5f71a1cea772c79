import { type ReactNode, useContext } from 'react';
import type { StyleProp } from 'react-native';
import { StyleSheet } from 'react-native';
import { WayBack } from '#/platform/navigation';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { useSideWidths } from '#/ui/base/core/useSideWidths';
import { TouchableWithoutFeedback, View } from '../../common/primitives';
import { topHeight } from '../../common/theme/palette';
import type { ViewStyle } from '../../common/theme/resolve';
import { commonStyles } from '../commonStyles';
import { StaticIcon } from '../StaticIcon';

export interface NavigationBarFrameProps {
  /** Leads out of the page, unless the page says otherwise; false leaves the arrow away. */
  onBack?: (() => void) | false;
  /** Draws what takes the place of the back arrow. */
  LeftComponent?: () => ReactNode;
  /** Draws the button at the right. */
  RightComponent?: () => ReactNode;
  rightAction?: () => void;
  style?: StyleProp<ViewStyle>;
  styleLeft?: StyleProp<ViewStyle>;
  styleRight?: StyleProp<ViewStyle>;
  styleContent?: StyleProp<ViewStyle>;
  /** Stands in the middle. */
  children: ReactNode;
}

/** A see-through title bar over a dark page or a picture. */
export function NavigationBarFrame({
  onBack: ownWay,
  LeftComponent,
  RightComponent,
  rightAction,
  style,
  styleLeft,
  styleRight,
  styleContent,
  children,
}: NavigationBarFrameProps) {
  const wayBack = useContext(WayBack);
  const onBack = ownWay ?? wayBack;
  const [widths, measure] = useSideWidths();
  const widest = Math.max(widths.left, RightComponent ? widths.right : 0);
  const paddingHorizontal = Math.max(50, widest + 10);
  return (
    <View style={[styles.bar, style]}>
      <LightStatusBar />
      {(onBack || LeftComponent) && (
        <TouchableWithoutFeedback
          accessibilityRole="button"
          accessibilityLabel={LeftComponent ? undefined : '返回'}
          onPress={onBack || undefined}
        >
          <View style={[styles.side, styles.left, styleLeft]}>
            <View onLayout={measure('left')}>
              {LeftComponent ? (
                LeftComponent()
              ) : (
                <StaticIcon icon="icon/iOS-arrow/arrow_light_white_large" size={24} />
              )}
            </View>
          </View>
        </TouchableWithoutFeedback>
      )}
      <View style={[styles.content, { paddingHorizontal }, styleContent]}>{children}</View>
      {RightComponent && (
        <TouchableWithoutFeedback accessibilityRole={rightAction && 'button'} onPress={rightAction}>
          <View style={[styles.side, styles.right, styleRight]}>
            <View onLayout={measure('right')}>{RightComponent()}</View>
          </View>
        </TouchableWithoutFeedback>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...commonStyles.commonTextSide,
    width: '100%',
    height: 44,
    marginTop: topHeight,
    paddingHorizontal: 6,
  },
  side: {
    position: 'absolute',
    top: 0,
    zIndex: 10,
    minWidth: 96,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
  },
  left: { left: 0 },
  right: { right: 0, justifyContent: 'flex-end' },
  content: { ...commonStyles.commonTextCenter, flex: 1 },
});
