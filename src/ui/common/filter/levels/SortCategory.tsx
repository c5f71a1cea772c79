/*
 * Draws a left menu of sub-categories and, beside it, the items of the open one. The parent owns
 * the choice: a press builds a new choice and hands it to onChange, while the open sub-category
 * and the loaded items are state here. Each render passes data and choice through SortBean, which
 * fills in missing keys and drops chosen items that the menus no longer hold. Items come from a
 * sub-category's own menu or from the page's getQueryItems, asked on mount for the open entry and
 * again on presses in the left menu.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { chosenAfterPress, withChoice } from '#/platform/choice';
import { logUtils } from '../../logUtils';
import { ActivityIndicator, CStyleSheet, ScrollView, View } from '../../primitives';
import { useStyles } from '../../theme/Provider';
import { useFilterContext } from '../filterContext';
import { SortBean } from '../model/categoryBeans';
import type { FilterMenuItem, SubCategoryChoice } from '../model/types';
import { ChoiceRow, LeftMenu } from '../panels/rows';
import type { CategoryProps } from './RangeCategories';

/**
 * Serves only to cap the height of the whole box: 4 sub-categories allow 208, while 10 would allow
 * 520 but stop at 400 in a window 800 high.
 */
const ROW_HEIGHT = 52;

/** Sub-categories, and the items of one of them, which the page may have to load. */
export function SortCategory({ data, activeSelect, onChange }: CategoryProps<SubCategoryChoice>) {
  const { config, renderEmpty } = useFilterContext();
  const styles = useStyles(defaultStyles, config?.sort?.styles);
  const { height } = useWindowDimensions();
  const { itemsOf, isLoading, load } = useSubCategoryItems();
  const bean = new SortBean({ data, active: activeSelect });
  const { menu } = bean.data;
  const { active } = bean.active;
  // Runs on the first render only, so a later choice elsewhere doesn't switch the open
  // sub-category. Without a choice the key is undefined and the first entry of the menu opens.
  const [openKey, open] = useState(() => Object.keys(active)[0]);
  // Compared as text, because Object.keys gives strings while a menu key may be a number. An open
  // key that has left the menu falls back to the first entry; an empty menu gives undefined.
  const current = menu.find(({ key }) => String(key) === openKey) ?? menu[0];
  // biome-ignore lint/correctness/useExhaustiveDependencies: the other sub-categories are loaded when they are opened
  useEffect(() => {
    if (current) load(current);
  }, []);
  // Has to stay below the hooks, since React needs the same hooks to run in every render.
  if (!current) return null;

  const choose = (item: FilterMenuItem) => {
    // Without multi a press replaces the whole choice, including what was chosen in other
    // sub-categories.
    if (!data.multi) return onChange({ active: { [current.key]: [item] } });
    const chosen = active[current.key] ?? [];
    // What was restored or loaded again is another record of the same item.
    const pressed = chosen.find(({ key }) => key === item.key) ?? item;
    // When chosenAfterPress gives nothing, the choice of this sub-category stays as it was.
    const next = chosenAfterPress(chosen, pressed, { isSingle: ({ unique }) => unique === true }) ?? chosen;
    // The sub-categories that can't stand beside this one. With a, b and a unique u, a press in a
    // gives [u], and a press in u gives [a, b, u].
    const excluded = menu.filter(({ unique }) => unique || current.unique).map(({ key }) => String(key));
    onChange({ active: withChoice(active, String(current.key), next, excluded) });
  };

  // While a sub-category is loading this is still its own menu, so those items show below the
  // indicator.
  const items = itemsOf(current);
  return (
    <View
      style={[
        styles.outBox,
        { maxHeight: Math.min(ROW_HEIGHT * menu.length, height / 2) },
        config?.sort?.style,
      ]}
    >
      <ScrollView nestedScrollEnabled style={styles.leftMenuBox}>
        {menu.map(subCategory => (
          <LeftMenu
            key={subCategory.key}
            label={subCategory.label}
            count={active[subCategory.key]?.length}
            isCur={subCategory === current}
            onPress={() => {
              // Stored as text to match the comparison that finds the current sub-category.
              open(String(subCategory.key));
              // Takes the pressed entry itself, as current still points to the previous one until
              // the next render.
              load(subCategory);
            }}
          />
        ))}
      </ScrollView>
      <ScrollView nestedScrollEnabled style={styles.rightMenuBox}>
        {isLoading(current) && (
          <View style={styles.indicatorBox}>
            <ActivityIndicator size="large" color="$text_color_hint" />
          </View>
        )}
        {!isLoading(current) && items.length === 0 && renderEmpty?.({ type: 'sort' })}
        {items.map(item => {
          const chosen = active[current.key]?.some(({ key }) => key === item.key) ?? false;
          return (
            <ChoiceRow
              key={item.key}
              label={item.label}
              chosen={chosen}
              showUnchosen
              style={styles.rightItemBox}
              textStyle={[styles.textItem, chosen ? styles.textActiveRight : styles.textUnActiveRight]}
              onPress={() => choose(item)}
            />
          );
        })}
      </ScrollView>
    </View>
  );
}

/** The items of sub-categories: their own, or what the page has loaded for them. */
function useSubCategoryItems() {
  const { getQueryItems } = useFilterContext();
  // By sub-category key: undefined when nothing is known, 'loading' while a request runs, a list
  // once items have come. An empty list is never stored.
  const [loaded, setLoaded] = useState<Record<string, FilterMenuItem[] | 'loading' | undefined>>({});
  const stateOf = ({ key }: FilterMenuItem) => loaded[key];

  /** What fails or comes back empty is asked for again when the sub-category is next opened. */
  const load = async (item: FilterMenuItem) => {
    // Any state stops a second request, whether it is still running or has already brought items.
    if (!item.needQuery || stateOf(item)) return;
    if (!getQueryItems) {
      logUtils.error('请实现异步获取筛选项方法 getQueryItems');
      return;
    }
    // Builds on the latest state, not on the one captured when load was called, so the answers of
    // two sub-categories may arrive in either order without wiping each other out.
    const keep = (items?: FilterMenuItem[] | 'loading') =>
      setLoaded(known => ({ ...known, [item.key]: items }));
    keep('loading');
    // A rejected request ends like an empty answer, so 'loading' is cleared in both cases.
    const items = await getQueryItems({ item, type: 'sort' }).catch(() => undefined);
    keep(items?.length ? items : undefined);
  };
  return {
    load,
    isLoading: (item: FilterMenuItem) => stateOf(item) === 'loading',
    itemsOf(item: FilterMenuItem) {
      const items = stateOf(item);
      // Also the fallback while loading and after a failed request.
      return Array.isArray(items) ? items : (item.menu ?? []);
    },
  };
}

const defaultStyles = CStyleSheet.create({
  outBox: {
    flexDirection: 'row',
    borderTopWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
  },
  leftMenuBox: { flexGrow: 0, flexShrink: 0, width: '35%', backgroundColor: '$page_bg_color' },
  rightMenuBox: { flex: 1, backgroundColor: '$container_bg_color' },
  indicatorBox: { paddingVertical: 16, alignItems: 'center' },
  rightItemBox: {},
  textItem: {},
  textActiveRight: { color: '$primary_color' },
  textUnActiveRight: { color: '$text_color_secondary' },
});
