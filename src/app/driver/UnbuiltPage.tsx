/*
 * Draws a green title bar with a back arrow and the current route's name, and leaves the rest of
 * the page white. The name comes from the navigation state, so one component can serve several
 * routes. A press on the arrow hands the page's navigation to goBack.
 */
import { StatusBar, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { goBack } from '#/app/shell/pageNavigation';
import type { PageProps } from '#/platform/navigation';

/** Stands in for a page that is still to be built: a title bar with the name of the route. */
export function UnbuiltPage({ navigation }: PageProps) {
  return (
    <View style={styles.page}>
      <View style={styles.titleBar}>
        <TouchableOpacity style={styles.back} accessibilityLabel="返回" onPress={() => goBack(navigation)}>
          <View style={styles.arrow} />
        </TouchableOpacity>
        <Text style={styles.title} numberOfLines={1}>
          {navigation.state.routeName}
        </Text>
      </View>
    </View>
  );
}

/**
 * StatusBar.currentHeight exists on Android only, so iOS gets 44. The right padding of 44 equals
 * the width of the back button, which keeps the title centred. The arrow is an 11-point square
 * with only its left and bottom borders, turned 45 degrees so that their corner points left.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  titleBar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: StatusBar.currentHeight ?? 44,
    paddingRight: 44,
    backgroundColor: '#0DAF52',
  },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  arrow: {
    width: 11,
    height: 11,
    marginLeft: 4,
    borderColor: '#FFFFFF',
    borderLeftWidth: 2,
    borderBottomWidth: 2,
    transform: [{ rotate: '45deg' }],
  },
  title: { flex: 1, textAlign: 'center', fontSize: 18, color: '#FFFFFF' },
});
