/*
 * Exercises the list component with simulated paging, with a very long list and with fixed load
 * states. In the paged sample a ListAdapter in state holds rows and load status together; each
 * request first sets a loading status, then a timer puts in the adapter with the outcome. The
 * other samples get ready-made adapters and never load anything.
 */
import { useRef, useState } from 'react';
import { ListAdapter, type LoadStatus } from '#/ui/common/list/ListAdapter';
import { StateFlatList } from '#/ui/common/list/StateFlatList';
import { Text, View } from '#/ui/common/primitives';
import { Sample } from './Sample';

/**
 * Yields from + 1 to from + count: page(10, 10) is 11 to 20, so passing the current length
 * continues without gap or repeat. A count of 0 gives an empty list.
 */
const page = (from: number, count: number) => Array.from({ length: count }, (_, index) => from + index + 1);

function Row({ item }: { item: number }) {
  return (
    <View
      style={{
        padding: 12,
        gap: 4,
        borderRadius: '$borderRadius_xl',
        backgroundColor: '$container_bg_color',
      }}
    >
      <Text style={{ fontSize: '$font_size_md', color: '$text_color' }}>{`订单 ${item}`}</Text>
      <Text style={{ fontSize: '$font_size_hint', color: '$text_color_sub' }}>南京市玄武区中山路 18 号</Text>
    </View>
  );
}

/**
 * The fixed height gives a list its own area to scroll in; otherwise 5000 rows could stretch the
 * page.
 */
const frame = { height: 320, backgroundColor: '$page_bg_color' } as const;
const inset = { padding: 12 };

/** Its third page fails once. */
function Paged() {
  // The initialiser is a function, so the first adapter is built once and not on each render.
  const [adapter, setAdapter] = useState(() => new ListAdapter<number>().appendList(page(0, 10)));
  // A ref, because the mark must outlive renders without causing one. Reloading does not reset it,
  // so the failure comes once per mount.
  const failed = useRef(false);
  // Takes a function so that the new adapter is worked out when the 1200 ms are over, not when the
  // request starts.
  const later = (change: () => ListAdapter<number>) => setTimeout(() => setAdapter(change()), 1200);
  const reload = () => {
    setAdapter(adapter.setLoading('reloading'));
    // Replaces the rows with the first ten and clears the load-all mark, so that paging can begin
    // again.
    later(() => adapter.updateList(page(0, 10)).setLoadAll(false));
  };
  const more = () => {
    const { list } = adapter;
    setAdapter(adapter.setLoading());
    later(() => {
      // Twenty rows mean the third page is due. The first try fails and keeps the rows; the next
      // one finds the mark set and appends 21 to 30.
      if (list.length === 20 && !failed.current) {
        failed.current = true;
        return adapter.setLoadFail();
      }
      // Ten rows at a time up to 30, then a short page of 4, which brings the list to 34.
      return adapter.appendList(page(list.length, list.length < 30 ? 10 : 4));
    });
  };
  return (
    <StateFlatList
      adapter={adapter}
      style={frame}
      contentContainerStyle={inset}
      renderItem={({ item }) => <Row item={item} />}
      onRefresh={reload}
      onEndReached={more}
    />
  );
}

/**
 * Built once at module level, so renders do not create the 5000 numbers again.
 */
const long = new ListAdapter<number>().appendList(page(0, 5000));
/**
 * 'normal' occurs with 0 and with 1 row, which is why the React key joins status and count.
 */
const states: [LoadStatus, number][] = [
  ['emptyLoading', 0],
  ['normal', 0],
  ['emptyLoadFail', 0],
  ['normal', 1],
  ['addLoading', 1],
  ['addLoadFail', 1],
  ['loadAll', 1],
];

export default function KitList() {
  return (
    <>
      <Sample name="pages, one of which fails at first; pull to refresh">
        <Paged />
      </Sample>
      <Sample name="5000 rows">
        <StateFlatList
          adapter={long}
          style={frame}
          contentContainerStyle={inset}
          renderItem={({ item }) => <Row item={item} />}
        />
      </Sample>
      {states.map(([loadStatus, count]) => (
        <Sample key={loadStatus + count} name={`${loadStatus}, ${count} rows`}>
          <StateFlatList
            adapter={new ListAdapter({ list: page(0, count), loadStatus })}
            style={[frame, { height: 200 }]}
            contentContainerStyle={inset}
            renderItem={({ item }) => <Row item={item} />}
            onEndReached={() => {}}
          />
        </Sample>
      ))}
    </>
  );
}
