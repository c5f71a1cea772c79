import { observer } from 'mobx-react';
import type { ComponentProps } from 'react';
import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import type { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { SearchPage } from '#/features/sales/blocks/search/SearchPage';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { useLeaveInput } from '#/shell/common/leaveInput';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { deviceWidth } from '#/ui/common/theme/palette';

const clicks = salesClickIds.ViewGoodRecommend;

interface Props
  extends Pick<ComponentProps<typeof SearchPage<GoodsSku, undefined>>, 'emptyText' | 'renderItem'> {
  companyId: Id;
  search: KeywordSearch<GoodsSku>;
  /** Whether something would be lost with the page: then it asks before it is left, and so does the back key. */
  hasInput?: boolean;
}

/** A search of goods for a merchant. Who leaves it leaves first what was found, then the page. */
export const GoodsSearchFrame = observer(({ companyId, search, hasInput = false, ...list }: Props) => {
  const { goBack, clickTrace } = usePageMoves();
  const close = useLeaveInput(hasInput, () => {
    clickTrace(clicks.searchBack, { comp_id: companyId });
    goBack();
  });
  const leave = () => (search.isBlank ? close?.() : search.type(''));
  return (
    <SearchPage
      {...list}
      search={search}
      autoFocus
      hintText="请输入想搜索的关键字"
      maxWidth={deviceWidth - 115}
      showLeft={!search.isBlank}
      ItemSeparatorComponent={null}
      onLeave={leave}
      onSubmit={key => !isEmpty(key) && clickTrace(clicks.searchConfirm, { comp_id: companyId, key })}
    />
  );
});
