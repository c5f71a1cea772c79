/*
 * Passes two bars of the base kit through `withTokens`, for styles with theme values.
 */
import { SearchBar as BaseSearchBar } from '#/ui/base/SearchBar';
import { NoticeBar as BaseNoticeBar } from '#/ui/common/noticeBar/NoticeBar';
import { withTokens } from '../theme/withTokens';

export const NoticeBar = withTokens(BaseNoticeBar);

export const SearchBar = withTokens(BaseSearchBar);
