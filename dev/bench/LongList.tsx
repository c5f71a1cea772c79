/*
 * Draws a paged list whose rows are plain numbers made in memory, so no request adds to the time.
 * The first page is asked for on loading; after that, a script calls window.addPage for each
 * further one.
 */
import { PagedList } from '#/shell/common/PagedList';
import { PagedListView } from '#/shell/common/PagedListView';
import { View } from '#/ui/common/primitives';
import { Text } from '#/ui/common/primitives/Text';
import { Provider } from '#/ui/common/theme/Provider';
import { draw } from './draw';

const PAGE_SIZE = 20;

const list = new PagedList<number>({
  pageSize: PAGE_SIZE,
  // Rows count on from the offset: 20 gives 20 to 39. A page is always full, so the list never
  // runs short.
  load: async ({ offset }) => Array.from({ length: PAGE_SIZE }, (_, index) => offset + index),
});
list.refresh();

const frame = () => new Promise(resolve => requestAnimationFrame(resolve));
const drawnRows = () => [...document.querySelectorAll('[data-testid="row"]')];

declare global {
  interface Window {
    /** Adds a page and gives the milliseconds until its last row is drawn, and how many rows are mounted then. */
    addPage?: () => Promise<{ time: number; rows: number }>;
  }
}

window.addPage = async () => {
  const start = performance.now();
  await list.more();
  // With 40 rows, this waits for a last row that starts with 第39行; the row's second text follows
  // it, hence startsWith.
  while (
    !drawnRows()
      .at(-1)
      ?.textContent?.startsWith(`第${list.rows.length - 1}行`)
  ) {
    // Browsers cut this back to the greatest possible offset. It is repeated each frame, as the
    // height can grow while rows are drawn.
    (document.querySelector('[data-testid="list"]') as Element).scrollTop = 1e6;
    await frame();
  }
  return { time: performance.now() - start, rows: drawnRows().length };
};

// A list whose pages the script adds one by one.
draw(
  <Provider>
    <PagedListView
      list={list}
      testID="list"
      onEndReached={undefined}
      keyExtractor={(row: number) => String(row)}
      renderItem={({ item }) => (
        <View testID="row" style={{ padding: 16, backgroundColor: '$container_bg_color' }}>
          <Text>{`第${item}行`}</Text>
          <Text style={{ color: '$text_color_sub' }}>老张川菜馆 朝阳区望京西路</Text>
        </View>
      )}
    />
  </Provider>,
);
