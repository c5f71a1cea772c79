/*
 * Draws one entry of a menu bar and the panel of options that belongs to it. On mounting, the
 * entry adds itself to the list shared through DropMenuContext, by which an opening menu closes
 * its neighbours. A press measures the entry, places the panel at its lower edge and then opens
 * it. The panel goes through a portal, while the entry itself stays in the bar.
 */
import { type ReactNode, useContext, useEffect, useId, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { frameOf } from '#/platform/ui/frameOf';
import { TouchableOpacity } from '../core/touchables';
import { usePopupLayer } from '../core/usePopupLayer';
import type { ThemeNew } from '../theme';
import { usePortal, useStyleNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';
import { DropMenuContext } from './DropdownMenu';
import { DropdownMenuItem, menuEntry } from './DropdownMenuItem';

const createStyles = (theme: ThemeNew) =>
  ({
    mask: {
      position: 'absolute',
      left: 0,
      width: '100%',
      height: '100%',
      backgroundColor: theme.mask_color,
    },
    itemWrapper: { position: 'absolute', left: 0, width: '100%', overflow: 'hidden' },
    itemAnimatedStyle: { width: '100%', backgroundColor: theme.page_bg_color },
    itemStyle: {
      flexDirection: 'row',
      alignItems: 'center',
      height: theme.dropdown_item_height,
      paddingHorizontal: theme.dropdown_item_padding_h,
    },
    itemText: { flex: 1, fontSize: theme.font_size_sm, color: theme.text_color_secondary },
    itemTextActive: { color: theme.primary_color },
    actionsStyle: { flexDirection: 'row' },
  }) satisfies Record<string, ViewStyle | TextStyle>;

interface DropdownOption<Value> {
  label: string;
  value: Value;
}

interface DropdownItemProps<Value> {
  /** Stands in the bar while none of the options is chosen. */
  title?: string;
  /**
   * Labels serve as React keys in the panel, so they must differ within one menu. Values are
   * compared with ===, so an object value has to be the same reference as the one in the options.
   */
  options: readonly DropdownOption<Value>[];
  value?: Value;
  onChange?: (value: Value) => void;
  /** Buttons beside one another, under the options. */
  actions?: ReactNode;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** A menu of the bar: its options come down from the bar's lower edge. */
export function DropdownItem<Value>(props: DropdownItemProps<Value>) {
  const { title, options, value, onChange, actions } = props;
  const styles = useStyleNew(createStyles, props.styles);
  const { menus, onShow } = useContext(DropMenuContext);
  const key = useId();
  const entry = useRef<View>(null);
  const [open, setOpen] = useState(false);
  // Sum of the entry's y and height: a bar 44 high that begins at 100 gives 144.
  const [top, setTop] = useState(0);

  // Opening waits for the measurement, so the panel first appears at the right place. Closing has
  // nothing to wait for and takes effect in the same call.
  const toggle = async (show: boolean) => {
    if (show) {
      const { y, h } = await frameOf(entry.current);
      setTop(y + h);
      onShow(key);
    }
    setOpen(show);
  };
  // The registered menu calls through this ref, so it reaches the toggle of the latest render
  // without registering again.
  const latest = useRef(toggle);
  latest.current = toggle;
  // The shared array is changed in place because onShow loops over that same array. Without the
  // removal, a menu that has left the bar would still be told to close.
  useEffect(() => {
    const menu = { key, toggle: (show: boolean) => void latest.current(show) };
    menus.push(menu);
    return () => void menus.splice(menus.indexOf(menu), 1);
  }, [menus, key]);

  // Pressing the option that is already chosen also closes the panel and reports its value again.
  const choose = (option: DropdownOption<Value>) => {
    toggle(false);
    onChange?.(option.value);
  };
  // With no match the entry falls back to the title and is not marked as selected.
  const chosen = options.find(option => option.value === value);
  const panel = (
    <ScrollView style={own.options}>
      {options.map(option => (
        <TouchableOpacity key={option.label} style={styles.itemStyle} onPress={() => choose(option)}>
          <Text style={[styles.itemText, option === chosen && styles.itemTextActive]}>{option.label}</Text>
        </TouchableOpacity>
      ))}
      <View style={styles.actionsStyle}>{actions}</View>
    </ScrollView>
  );
  const layer = usePopupLayer({
    visible: open,
    position: 'top',
    duration: 250,
    style: [styles.itemWrapper, { top }],
    maskStyle: styles.mask,
    onClose: () => toggle(false),
    contentStyle: [styles.itemAnimatedStyle, own.panel],
    children: panel,
  });
  usePortal(layer);
  return (
    <TouchableOpacity ref={entry} activeOpacity={1} style={menuEntry} onPress={() => toggle(!open)}>
      <DropdownMenuItem text={chosen?.label ?? title} active={open} selected={Boolean(chosen)} />
    </TouchableOpacity>
  );
}

const own = StyleSheet.create({
  panel: { maxHeight: '80%' },
  options: { flexGrow: 0, flexShrink: 1 },
});
