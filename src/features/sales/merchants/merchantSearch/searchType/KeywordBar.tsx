import type { AnyPage } from '#/shell/sales/PageBase';
import { SearchHeader, type SearchHeaderProps } from '#/ui/sales/searchBars/SearchHeader';

interface Props extends Pick<SearchHeaderProps, 'hintText'> {
  page: Pick<AnyPage, 'askPage' | 'goBack'>;
  keyword: string;
  onChange: (keyword: string) => void;
}

/** The keyword of what was found; a press leads to the page that changes it. */
export const KeywordBar = ({ page, keyword, hintText, onChange }: Props) => (
  <SearchHeader
    isSquare
    showLeft
    showRight={false}
    textValue={keyword}
    hintText={hintText}
    onPressField={async () => {
      const typed = await page.askPage('ViewInputJust', { value: keyword });
      if (typed) onChange(typed);
    }}
    onClickCancel={() => page.goBack()}
  />
);
