/*
 * Draws a one-line filter whose panel drops down to choose levels of punishment. The confirmed
 * codes belong to the owner and come in as `chosen`. Only the open state and, inside the panel, a
 * draft of places in `levels` are kept here. Confirming turns the places back into codes and hands
 * them to `onConfirm`, while closing in another way drops the draft.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { ConfirmBtns } from '#/ui/common/ConfirmBtns';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { Filter } from '#/ui/sales/filterPanel/Filter';
import { DropPanel } from '../../blocks/DropPanel';
import type { PunishLevel } from './records';

/**
 * `Filter` takes and returns choices by key. There is one group, so the same key serves for both
 * directions.
 */
const KEY = 'level';

interface Props {
  levels: readonly PunishLevel[];
  chosen: readonly Id[];
  /** What a choice is reported as. */
  click: number;
  onConfirm: (chosen: Id[]) => void;
}

/**
 * Joins the names in the order of choice, such as "A/B" for two codes. Without a choice the result
 * is empty, and the row shows its general label instead.
 */
const namesOf = (levels: readonly PunishLevel[], chosen: readonly Id[]) =>
  chosen
    .map(code => levels.find(({ punish_level }) => punish_level === code)?.punish_level_name ?? '')
    .join('/');

/** The row above violations that narrows them down to some levels of punishment. */
export function LevelFilter({ levels, chosen, click, onConfirm }: Props) {
  const { clickTrace } = usePageMoves();
  const [isOpen, setOpen] = useState(false);
  // Blue while the panel is open too, even if nothing is chosen yet.
  const isBlue = isOpen || chosen.length > 0;
  return (
    <View style={styles.above}>
      <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={() => setOpen(!isOpen)}>
        <Text numberOfLines={1} style={[styles.text, isBlue && styles.blue]}>
          {namesOf(levels, chosen) || '等级'}
        </Text>
        <CommonIcon
          name={isOpen ? 'ic_fold' : 'ic_spread'}
          size={8}
          color={isBlue ? colors.blue : colors.ink}
        />
      </TouchableOpacity>
      {isOpen && (
        <Panel
          levels={levels}
          chosen={chosen}
          onClose={() => setOpen(false)}
          onConfirm={next => {
            setOpen(false);
            // An emptied filter is passed on but not reported as a choice.
            if (next.length > 0) clickTrace(click, { breakrule_filter: namesOf(levels, next) });
            onConfirm(next);
          }}
        />
      )}
    </View>
  );
}

interface PanelProps {
  levels: readonly PunishLevel[];
  chosen: readonly Id[];
  onClose: () => void;
  onConfirm: (chosen: Id[]) => void;
}

/**
 * Mounted anew at each opening, so the draft starts from the confirmed choice. A reset only
 * empties the draft: the owner hears of it when the user confirms.
 */
function Panel({ levels, chosen, onClose, onConfirm }: PanelProps) {
  // `Filter` works with places, not codes. With levels 10, 20 and 30, a choice of [30, 10] becomes
  // [2, 0], and confirming turns it back into [30, 10].
  const [places, choose] = useState(() =>
    chosen.map(code => levels.findIndex(({ punish_level }) => punish_level === code)),
  );
  return (
    <View style={styles.layer}>
      <DropPanel onClose={onClose}>
        <Filter
          flat
          selectList={[
            {
              key: KEY,
              filter_name: '违规等级',
              menu: levels.map(({ punish_level_name = '' }) => ({ filter_name: punish_level_name })),
            },
          ]}
          activeSelect={{ [KEY]: places }}
          onValueChanged={next => choose(next[KEY])}
        />
        <ConfirmBtns
          leftLabel="重置筛选"
          rightLabel="确认筛选"
          onItemPress={kind =>
            kind === 'reset' ? choose([]) : onConfirm(places.map(place => levels[place].punish_level))
          }
        />
      </DropPanel>
    </View>
  );
}

/**
 * `layer` starts at 44 because `row` is that high. Change both together.
 */
const styles = StyleSheet.create({
  // The panel opens over what follows.
  above: { zIndex: 1 },
  row: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 16,
    backgroundColor: colors.ground,
  },
  text: { flexShrink: 1, fontSize: 14, color: colors.ink },
  blue: { color: colors.blue },
  layer: { position: 'absolute', top: 44, left: 0, right: 0, height: 1000 },
});
