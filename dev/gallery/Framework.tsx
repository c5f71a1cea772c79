/*
 * Exercises React Native's own building blocks directly: lists, snapping and paged scrolling,
 * dragging, keyboard events, touch areas and links. Framework lays out the samples, and each
 * interactive one is a small component with its own state, so using one does not re-render the
 * others. They share just the colours, the rows helper and the style sheet at the bottom. That
 * sheet is a const declared after the components, which works because they read it while
 * rendering, once the module has finished loading.
 */
import { useEffect, useRef, useState } from 'react';
import {
  FlatList,
  Keyboard,
  Linking,
  PanResponder,
  Platform,
  Pressable,
  RefreshControl,
  ScrollView,
  StatusBar,
  StyleSheet,
  Text,
  TextInput,
  TouchableOpacity,
  View,
} from 'react-native';
import { Sample } from '#dev/gallery/Sample';

/**
 * The first colour tints the refresh spinner and the link, the second the ball. All four become
 * pages, with the colour as React key, so they must be distinct.
 */
const colors = ['#4a90d9', '#e2734c', '#5ba35b', '#8d6bb8'];
/**
 * Counts from 1, not 0: rows(3) is [1, 2, 3] and rows(0) is empty.
 */
const rows = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

export default function Framework() {
  // openURL returns a promise that rejects when the link cannot be opened; the catch logs that
  // instead of leaving an unhandled rejection.
  return (
    <>
      <Sample name="phone">
        <Text>{`${Platform.OS} ${Platform.Version}, status bar ${StatusBar.currentHeight}`}</Text>
      </Sample>
      <Sample name="FlatList: pull to refresh, next page at the end">
        <RefreshedList />
      </Sample>
      <Sample name="ScrollView: wheel picker that snaps to its rows">
        <Picker />
      </Sample>
      <Sample name="ScrollView: pages">
        <Pages />
      </Sample>
      <Sample name="ScrollView: strip for finger, mouse and wheel">
        <ScrollView horizontal contentContainerStyle={{ gap: 8 }}>
          {rows(20).map(row => (
            <TouchableOpacity key={row} style={styles.tab}>
              <Text>{`tab ${row}`}</Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
      </Sample>
      <Sample name="PanResponder: nothing scrolls while the ball is dragged">
        <Ball />
      </Sample>
      <Sample name="suggestions under a text field">
        <Suggestions />
      </Sample>
      <Sample name="hitSlop 20">
        <SmallTarget />
      </Sample>
      <Sample name="Linking">
        <TouchableOpacity onPress={() => Linking.openURL('tel:10086').catch(console.log)}>
          <Text style={{ color: colors[0] }}>tel:10086</Text>
        </TouchableOpacity>
      </Sample>
    </>
  );
}

function RefreshedList() {
  // The list holds no items of its own: its data is derived from this number on each render, so
  // adding a page means adding 12 to it.
  const [count, setCount] = useState(12);
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    // RefreshControl is controlled, so this must be set as soon as onRefresh fires, or the spinner
    // would snap back while the refresh is still pending.
    setRefreshing(true);
    // After 1.5 seconds the list returns to its first page and the spinner is released. Pages
    // added meanwhile are dropped, because the count is set to 12 rather than adjusted.
    setTimeout(() => {
      setCount(12);
      setRefreshing(false);
    }, 1500);
  };
  // onEndReached adds to the count captured by the current render, so if it fires twice before a
  // re-render, both calls set the same value, 24 after 12, and one page is added rather than two.
  return (
    <FlatList
      style={{ height: 220, backgroundColor: '#f5f5f5' }}
      data={rows(count)}
      keyExtractor={String}
      onEndReached={() => setCount(count + 12)}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} colors={[colors[0]]} />}
      renderItem={({ item }) => (
        <TouchableOpacity style={styles.row} onPress={() => console.log('row', item)}>
          <Text>{`row ${item} of ${count}`}</Text>
        </TouchableOpacity>
      )}
    />
  );
}

function Picker() {
  // A zero-based row index that must match the initial contentOffset of 5 * 44; index 5 is the row
  // labelled 6, hence the `+ 1` in the text below.
  const [chosen, setChosen] = useState(5);
  // The height of 132 shows three rows of 44, and the 44 of padding above and below lets the first
  // and last row reach the middle. The offset divided by 44 is therefore the index of the centred
  // row: 308 gives 7, shown as 8. Rounding absorbs fractional offsets, and a new row height has to
  // be applied to all of these numbers.
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 24 }}>
      <ScrollView
        style={{ height: 132, width: 120, flexGrow: 0, backgroundColor: '#f5f5f5' }}
        contentContainerStyle={{ paddingVertical: 44 }}
        contentOffset={{ x: 0, y: 5 * 44 }}
        snapToInterval={44}
        onMomentumScrollEnd={event => setChosen(Math.round(event.nativeEvent.contentOffset.y / 44))}
      >
        {rows(30).map((row, index) => (
          <View key={row} style={{ height: 44, alignItems: 'center', justifyContent: 'center' }}>
            <Text style={{ fontWeight: index === chosen ? '700' : '400' }}>{`${row} 日`}</Text>
          </View>
        ))}
      </ScrollView>
      <Text>{`chosen: ${chosen + 1} 日`}</Text>
    </View>
  );
}

function Pages() {
  const [page, setPage] = useState(0);
  // The viewport, the page width and the divisor must all be 300. An offset of 600 then gives
  // index 2, shown as page 3 of 4.
  return (
    <>
      <ScrollView
        horizontal
        pagingEnabled
        style={{ width: 300 }}
        onMomentumScrollEnd={event => setPage(Math.round(event.nativeEvent.contentOffset.x / 300))}
      >
        {colors.map(color => (
          <View key={color} style={{ width: 300, height: 80, backgroundColor: color }} />
        ))}
      </ScrollView>
      <Text>{`page ${page + 1} of ${colors.length}`}</Text>
    </>
  );
}

function Ball() {
  const [left, setLeft] = useState(0);
  // The responder below is created once, so its callbacks would see `left` from the first render
  // for good. The position therefore also lives in refs: `at` is where the ball is now, `start`
  // where it was when the current drag began.
  const start = useRef(0);
  const at = useRef(0);
  // The lazy initialiser keeps one responder for the component's lifetime, so the re-render caused
  // by each move does not replace it in the middle of a gesture.
  const [pan] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: () => true,
      // gesture.dx counts from the start of each drag, so the resting position has to be saved
      // first. After a drag of 60, a second one of 25 ends at 60 + 25 = 85; without this step the
      // ball would jump back to 25.
      onPanResponderGrant: () => {
        start.current = at.current;
      },
      onPanResponderMove: (_event, gesture) => {
        at.current = start.current + gesture.dx;
        setLeft(at.current);
      },
    }),
  );
  return <View {...pan.panHandlers} style={[styles.ball, { left }]} />;
}

function Suggestions() {
  const [text, setText] = useState('');
  const [open, setOpen] = useState(false);
  // Seeds the state from the real keyboard, since the listeners report only later changes and
  // would miss a keyboard that is already up at mount.
  const [keyboard, setKeyboard] = useState(Keyboard.isVisible());
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setKeyboard(true)),
      Keyboard.addListener('keyboardDidHide', () => setKeyboard(false)),
    ];
    // Removes both listeners on unmount, so they do not outlive the component and set its state.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  // With "handled", a tap on a suggestion reaches its row while the keyboard is up. Otherwise the
  // first tap would dismiss the keyboard, and the resulting blur would close the list before the
  // press counted. Choosing a name fills the field but leaves `open` alone, which follows focus.
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <TextInput
        style={styles.input}
        value={text}
        onChangeText={setText}
        onFocus={() => setOpen(true)}
        onBlur={() => setOpen(false)}
        placeholder="press here"
      />
      {open &&
        ['白菜', '土豆'].map(name => (
          <TouchableOpacity key={name} style={styles.row} onPress={() => setText(name)}>
            <Text>{name}</Text>
          </TouchableOpacity>
        ))}
      <Text>{keyboard ? 'keyboard shown' : 'no keyboard'}</Text>
    </ScrollView>
  );
}

function SmallTarget() {
  const [presses, setPresses] = useState(0);
  // hitSlop widens the 20 by 20 box by 20 on each side to a 60 by 60 touch area. The margin of 24
  // leaves room for it, because a touch area does not extend past the parent's bounds.
  return (
    <Pressable hitSlop={20} style={styles.small} onPress={() => setPresses(presses + 1)}>
      <Text style={{ fontSize: 10 }}>{presses}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { height: 44, justifyContent: 'center', paddingHorizontal: 12 },
  tab: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: '#eee', borderRadius: 16 },
  ball: { width: 44, height: 44, borderRadius: 22, backgroundColor: colors[1] },
  input: { height: 40, borderWidth: 1, borderColor: '#ddd', paddingHorizontal: 12 },
  small: { width: 20, height: 20, margin: 24, backgroundColor: '#ddd', alignItems: 'center' },
});
