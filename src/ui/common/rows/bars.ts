import { NoticeBar as BaseNoticeBar } from '#/ui/base/NoticeBar/NoticeBar';
import { SearchBar as BaseSearchBar } from '#/ui/base/SearchBar';
import { withTokens } from '../theme';

export const NoticeBar = withTokens(BaseNoticeBar);

export const SearchBar = withTokens(BaseSearchBar);
