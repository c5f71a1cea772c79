import { PagedList } from '#/app/shell/PagedList';
import { PagedListView } from '#/app/shell/PagedListView';
import { Provider, Text, View } from '#/common-components';

const PAGE_SIZE = 20;

const list = new PagedList<number>({
  pageSize: PAGE_SIZE,
  load: async ({ offset }) => Array.from({ length: PAGE_SIZE }, (_, index) => offset + index),
});
list.refresh();

const painted = () => new Promise<void>(resolve => requestAnimationFrame(() => setTimeout(resolve)));

declare global {
  interface Window {
    /** Adds a page and gives the milliseconds until it was drawn, and how many rows the page then holds. */
    addPage?: () => Promise<{ time: number; rows: number }>;
  }
}

window.addPage = async () => {
  const start = performance.now();
  await list.more();
  await painted();
  const time = performance.now() - start;
  const scroller = [...document.querySelectorAll('*')].find(
    element => element.scrollHeight > element.clientHeight + 200,
  );
  scroller?.scrollTo(0, scroller.scrollHeight);
  await new Promise(resolve => setTimeout(resolve, 150));
  return { time, rows: document.querySelectorAll('[data-testid="row"]').length };
};

/** A list whose pages the script adds one by one. */
export default () => (
  <Provider>
    <PagedListView
      list={list}
      onEndReached={undefined}
      keyExtractor={(row: number) => String(row)}
      renderItem={({ item }) => (
        <View testID="row" style={{ padding: 16, backgroundColor: '$container_bg_color' }}>
          <Text>{`第${item}行`}</Text>
          <Text style={{ color: '$text_color_sub' }}>老张川菜馆 朝阳区望京西路</Text>
        </View>
      )}
    />
  </Provider>
);
