/*
 * Tries the parts that other controls are built on: wheel columns over a date tree, a pager, and
 * the placing of a bubble beside an anchor. Wheels keeps one value per column and walks the tree
 * to find what each column offers. Pages follows the page that the pager reports and moves it
 * through a ref. Bubbles recomputes the bubble's position whenever another placement is pressed.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { walkCascade } from '#/platform/cascade';
import { Pager, type PagerHandle } from '#/platform/ui/Pager';
import { Arrow, type Placement, placeBeside } from '#/ui/base/core/anchored';
import { dateModes, dateOf, dateTree, dateValues } from '#/ui/base/core/dateTree';
import { WheelColumn } from '#/ui/base/core/WheelColumn';
import { Sample } from './Sample';

/**
 * The order of these fields is the order of the columns: values, levels and column keys are
 * matched to them by position.
 */
const fields = dateModes.date;
/**
 * Covers 9 May 2020 to 20 March 2030, since months count from zero. Built once when the module
 * loads, not on each render.
 */
const days = dateTree(fields, new Date(2020, 4, 9), new Date(2030, 2, 20));

function Wheels() {
  // The function form builds the start values on the first render only. From 31 January, a move to
  // February leaves the old day without a match.
  const [values, setValues] = useState(() => dateValues(fields, new Date(2024, 0, 31)));
  const levels = walkCascade(days, values);
  return (
    <>
      <Text>{dateOf(fields, values).toDateString()}</Text>
      <View style={{ flexDirection: 'row' }}>
        {levels.map(({ options, chosen }, column) => (
          <WheelColumn
            key={fields[column]}
            options={options}
            index={chosen ? options.indexOf(chosen) : -1}
            rowHeight={44}
            visibleRows={5}
            ground="#fff"
            renderRow={option => <Text style={{ fontSize: 16 }}>{option.label}</Text>}
            onSettle={row => {
              // Replaces the value of the settled column alone; the others keep theirs until the
              // tree is walked again.
              const picked = values.map((value, at) => (at === column ? options[row].value : value));
              // Walking again stores what the tree really chose per level, so later columns fit
              // the new earlier ones. A level without a choice becomes 0.
              setValues(walkCascade(days, picked).map(level => level.chosen?.value ?? 0));
            }}
          >
            <View style={styles.band} />
          </WheelColumn>
        ))}
      </View>
    </>
  );
}

/**
 * Page indexes run from 0 to 2 and the text adds 1. On the last page a press asks for index 3,
 * which is left to the infinite pager to resolve.
 */
function Pages({ vertical = false }) {
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);
  return (
    <>
      <Pager ref={pager} vertical={vertical} infinity width={351} height={80} onPageSelected={setPage}>
        {['#e6f7ff', '#f6ffed', '#fff1f0'].map((backgroundColor, index) => (
          <View key={backgroundColor} style={[styles.page, { backgroundColor }]}>
            <Text>{`第 ${index + 1} 页`}</Text>
          </View>
        ))}
      </Pager>
      <Text onPress={() => pager.current?.setPage(page + 1)}>{`${page + 1} / 3 ›`}</Text>
    </>
  );
}

/**
 * Each name yields itself and its mirror, 12 in all. The replacements are case-sensitive and so
 * touch just the leading side: 'topLeft' gives 'bottomLeft', 'leftTop' gives 'rightTop'.
 */
const placements: Placement[] = ['topLeft', 'top', 'topRight', 'leftTop', 'left', 'leftBottom'].flatMap(
  name => [name as Placement, name.replace('top', 'bottom').replace('left', 'right') as Placement],
);
/**
 * Leaves 130 free on the left and right of the 360 wide frame and 100 above and below, enough for
 * the 80 by 70 bubble with its gap of 8.
 */
const anchor = { x: 130, y: 100, w: 100, h: 60 };

/**
 * The size given to placeBeside must match styles.bubble, and windowWidth must match the frame,
 * since the bubble is positioned inside it.
 */
function Bubbles() {
  const [shown, setShown] = useState<Placement>('bottomRight');
  return (
    <>
      <View style={{ height: 260, width: 360 }}>
        <View style={[styles.anchor, { left: anchor.x, top: anchor.y, width: anchor.w, height: anchor.h }]} />
        <View
          style={[styles.bubble, placeBeside(shown, anchor, { w: 80, h: 70 }, { gap: 8, windowWidth: 360 })]}
        >
          <Arrow placement={shown} color="#333" />
          <Text style={{ color: '#fff' }}>{shown}</Text>
        </View>
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {placements.map(placement => (
          <TouchableOpacity key={placement} onPress={() => setShown(placement)}>
            <Text>{placement}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </>
  );
}

export default function SharedParts() {
  return (
    <>
      <Sample name="WheelColumn, dateTree">
        <Wheels />
      </Sample>
      <Sample name="Pager">
        <Pages />
        <Pages vertical />
      </Sample>
      <Sample name="placeBeside, Arrow">
        <Bubbles />
      </Sample>
    </>
  );
}

/**
 * The band marks the middle of five rows of 44: two rows lie above it, hence top 88. A change of
 * rowHeight or visibleRows in Wheels has to be followed here.
 */
const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 88,
    left: 0,
    right: 0,
    height: 45,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#E8EEF0',
  },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  anchor: { position: 'absolute', backgroundColor: '#91D5FF' },
  bubble: { width: 80, height: 70, backgroundColor: '#333', borderRadius: 2, padding: 8 },
});
