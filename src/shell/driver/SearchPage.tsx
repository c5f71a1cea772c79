import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { CStyleSheet } from '#/ui/common/primitives';
import { SearchBar } from '#/ui/common/rows/bars';
import { DriverPage } from './DriverPage';

interface Props {
  text: string;
  onChange: (text: string) => void;
  /** Gets the code without the blanks that keyboards add. */
  onSearch: (code: string) => void;
  safe?: boolean;
  children: ReactNode;
}

/** The frame of a page that finds something by its code: the title bar holds the field. */
export function SearchPage({ text, onChange, onSearch, ...page }: Props) {
  const search = () => {
    Keyboard.dismiss();
    onSearch(text.trim());
  };
  const field = (
    <SearchBar
      clearable
      placeholder="请输入编码查询"
      value={text}
      onChange={onChange}
      onSearch={search}
      style={styles.field}
    />
  );
  return <DriverPage title={field} right="搜索" onPressRight={search} {...page} />;
}

const styles = CStyleSheet.create({
  field: { width: '100%', paddingHorizontal: 0, backgroundColor: 'transparent' },
});
