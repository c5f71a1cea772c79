import { StyleSheet } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { PagedListView, type PagedListViewProps } from '#/shell/common/PagedListView';

/** A `PagedList` as salespeople see it. Its rows run to the edge of the phone, the last one stays clear of it. */
export const SalesList = <Row, Choice, Rest>({
  contentContainerStyle,
  ...props
}: PagedListViewProps<Row, Choice, Rest>) => (
  <PagedListView
    emptyText="没有更多数据啦~"
    loadAllText="已全部加载完毕"
    {...props}
    contentContainerStyle={[bottomHeight > 0 && styles.content, contentContainerStyle]}
  />
);

const styles = StyleSheet.create({ content: { paddingBottom: bottomHeight } });
