import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { on } from '#/platform/events';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { TabIcon } from './tabSets';

const RedDotScreen = ['Message', 'ViewWorkbench', 'ViewDistrictMessage'];

interface Props {
  icon: TabIcon;
  focused: boolean;
  /** The tab's route name. */
  screen: string;
}

const address = (image: string) => (image.startsWith('http') ? image : `tabbar/${image}`);

/** The icon of a home tab, over some of them the number of unread messages. */
export function TabBarIcon({ icon, focused, screen }: Props) {
  const [count, setCount] = useState<number | string>(0);
  useEffect(() => {
    if (!RedDotScreen.includes(screen)) return undefined;
    return on('MessageUpdate', ({ msgCount, screen: changed }) => {
      if (changed === screen) setCount(msgCount || 0);
    });
  }, [screen]);
  return (
    <View>
      <StaticIcon icon={address(focused ? icon.selected : icon.unselected)} size={49} />
      {String(count) !== '0' && (
        <View style={styles.badge}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 2,
    right: 0,
    minWidth: 14,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 3,
    borderRadius: 7,
    backgroundColor: '#FF4E4E',
  },
  count: { fontSize: 10, lineHeight: 12, color: colors.white },
});
