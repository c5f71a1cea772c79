import { NoticeBar as BaseNoticeBar, SearchBar as BaseSearchBar } from '#/ui/base';
import { withTokens } from '../theme';

export const NoticeBar = withTokens(BaseNoticeBar);

export const SearchBar = withTokens(BaseSearchBar);
