import type { AnyPage } from '#/shell/sales/PageBase';
import { SearchHeader, type SearchHeaderProps } from '#/ui/sales/searchBars/SearchHeader';

interface Props extends Pick<SearchHeaderProps, 'hintText'> {
  page: Pick<AnyPage, 'goPage' | 'goBack'>;
  keyword: string;
  onChange: (keyword: string) => void;
}

/** The keyword of what was found; a press leads to the page that changes it. */
export const KeywordBar = ({ page, keyword, hintText, onChange }: Props) => (
  <SearchHeader
    showLeft
    showRight={false}
    textValue={keyword}
    hintText={hintText}
    onPressField={() => page.goPage('ViewInputJust', { value: keyword, callBack: onChange })}
    onClickCancel={() => page.goBack()}
  />
);
