import { useState } from 'react';
import { View } from 'react-native';
import { commonStyles } from '#/ui/sales/commonStyles';
import { SearchHeader, type SearchHeaderProps } from '#/ui/sales/searchBars/SearchHeader';

interface Props extends Pick<SearchHeaderProps, 'hintText' | 'autoFocus' | 'showRight'> {
  /** The text at first. */
  value?: string;
  onSubmit: (keyword: string) => void;
  onLeave: () => void;
}

/** A page to type a keyword on. */
export function KeywordInput({ value = '', onSubmit, onLeave, ...bar }: Props) {
  const [keyword, setKeyword] = useState(value);
  return (
    <View style={commonStyles.page}>
      <SearchHeader
        {...bar}
        isSquare
        showLeft
        textValue={keyword}
        maxWidth={Number.POSITIVE_INFINITY}
        onChangeText={setKeyword}
        onClickDelete={() => setKeyword('')}
        onSearch={() => onSubmit(keyword)}
        onClickCancel={onLeave}
      />
    </View>
  );
}
