/*
 * Shows the current scope of a keyword search and lets the user pick another from a popover. The
 * scope lives in the search object, and observer redraws the title when it changes.
 */
import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import type { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { colors } from '#/ui/common/theme/colors';
import { PopoverMenu, type PopoverOption } from '#/ui/sales/controls/PopoverMenu';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/**
 * Asks only for the three members it uses, so it doesn't depend on the kind of rows the search
 * finds.
 */
interface Props<Kind> {
  kinds: readonly Kind[];
  search: Pick<KeywordSearch<never, Kind>, 'keyword' | 'scope' | 'search'>;
}

/** What a keyword is looked for in. Another choice searches at once. */
export const SearchKind = observer(function SearchKind<Kind extends PopoverOption<string>>({
  kinds,
  search,
}: Props<Kind>) {
  // A value that no kind has falls back to the first one.
  const choose = (value: string) => {
    const kind = kinds.find(other => other.value === value) ?? kinds[0];
    // With a keyword such as "ab" the search runs at once in the new scope. Blanks alone only set
    // the scope, which avoids a search for nothing.
    if (search.keyword.trim()) search.search(kind);
    else search.scope = kind;
  };
  return (
    <PopoverMenu dataList={kinds} placement="bottom" onSelect={choose}>
      <View style={styles.kind}>
        <Text style={styles.name}>{search.scope.title}</Text>
        <StaticIcon icon="icon/iOS-arrow/arrow_right_black_small" size={16} />
      </View>
    </PopoverMenu>
  );
});

const styles = StyleSheet.create({
  kind: { height: 44, flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  name: { fontSize: 14, color: colors.ink },
});
