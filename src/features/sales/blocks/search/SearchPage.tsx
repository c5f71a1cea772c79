import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useLeaveInput } from '#/shell/common/leaveInput';
import type { PagedListViewProps } from '#/shell/common/PagedListView';
import { SalesList } from '#/shell/sales/SalesList';
import { commonStyles } from '#/ui/sales/commonStyles';
import { SearchHeader, type SearchHeaderProps } from '#/ui/sales/searchBars/SearchHeader';
import type { Asked, KeywordSearch } from './KeywordSearch';

type Bar = Pick<
  SearchHeaderProps,
  | 'hintText'
  | 'showLeft'
  | 'showRight'
  | 'isSquare'
  | 'hasMagnifier'
  | 'before'
  | 'maxWidth'
  | 'autoFocus'
  | 'onFocus'
>;

interface Props<Row, Scope> extends Bar, Omit<PagedListViewProps<Row, Asked<Scope>>, 'list' | keyof Bar> {
  search: KeywordSearch<Row, Scope>;
  /** Whether something would be lost with the page: then it asks before it is left. */
  hasInput?: boolean;
  /** "取消" and the back arrow. */
  onLeave: () => void;
  /** The keyboard's search key, before the search begins. */
  onSubmit?: (keyword: string) => void;
  /** Stands between the search bar and what was found. */
  children?: ReactNode;
}

/** A page to search on: a bar for the keyword, and what was found. */
export const SearchPage = observer(function SearchPage<Row, Scope>(props: Props<Row, Scope>) {
  const { search, hasInput = false, onLeave, onSubmit, children } = props;
  const { hintText, showLeft, showRight, isSquare, hasMagnifier, ...more } = props;
  const { before, maxWidth, autoFocus, onFocus, ...list } = more;
  const leave = useLeaveInput(hasInput, onLeave);
  return (
    <View style={commonStyles.page}>
      <SearchHeader
        {...{ hintText, showLeft, showRight, isSquare, hasMagnifier, before, maxWidth, autoFocus, onFocus }}
        textValue={search.keyword}
        onChangeText={search.type}
        onSearch={() => {
          onSubmit?.(search.keyword);
          search.search();
        }}
        onClickDelete={() => search.type('')}
        onClickCancel={leave}
      />
      {children}
      {!search.isBlank && <SalesList emptyText="暂无搜索结果" {...list} list={search.list} />}
    </View>
  );
});
