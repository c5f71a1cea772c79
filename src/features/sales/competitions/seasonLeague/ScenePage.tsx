import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DropPanel } from '#/features/sales/blocks/DropPanel';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { colors } from '#/ui/common/theme/colors';
import { LeagueBar } from './LeagueBar';
import type { LeagueScene } from './records';

interface Props {
  scenes: readonly LeagueScene[];
  /** The one that the page tells of. */
  scene?: LeagueScene;
  onChoose: (scene: LeagueScene) => void;
  /** Stands above the scenes to choose from. */
  menuTitle?: string;
  /** A dark title bar with a way to the rules, in place of a coloured one. */
  hasRules?: boolean;
  children: ReactNode;
}

const nameOf = (scene?: LeagueScene) => scene?.scene_name ?? scene?.name;

/** The frame of a page about a scene, whose title opens a menu with the others. */
export function ScenePage({ scenes, scene, onChoose, menuTitle, hasRules, children }: Props) {
  const [isOpen, setOpen] = useState(false);
  function choose(chosen: LeagueScene) {
    if (chosen.scene_id === scene?.scene_id) return;
    setOpen(false);
    onChoose(chosen);
  }
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        {!hasRules && (
          <Image
            source={{ uri: imgUrl('loading/bg_linear_gradient_1', false, 'jpg') }}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
        )}
        <LeagueBar
          title={nameOf(scene)}
          isOpen={isOpen}
          hasRules={hasRules}
          onPress={scenes.length > 0 ? () => setOpen(!isOpen) : undefined}
        />
      </View>
      <View style={styles.rest}>
        {children}
        {isOpen && (
          <DropPanel onClose={() => setOpen(false)}>
            {!isEmpty(menuTitle) && <Text style={styles.menuTitle}>{menuTitle}</Text>}
            <View style={styles.scenes}>
              {scenes.map(other => {
                const isCurrent = other.scene_id === scene?.scene_id;
                return (
                  <TouchableOpacity
                    key={other.scene_id}
                    accessibilityRole="button"
                    aria-selected={isCurrent}
                    style={[styles.scene, isCurrent && styles.current]}
                    onPress={() => choose(other)}
                  >
                    <Text numberOfLines={1} style={[styles.name, isCurrent && styles.currentName]}>
                      {nameOf(other)}
                    </Text>
                  </TouchableOpacity>
                );
              })}
            </View>
          </DropPanel>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  bar: { backgroundColor: colors.night },
  rest: { flex: 1 },
  menuTitle: { paddingTop: 12, paddingHorizontal: 12, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  scenes: { flexDirection: 'row', flexWrap: 'wrap', padding: 8 },
  scene: {
    width: '31%',
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    margin: '1.1%',
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  current: { backgroundColor: colors.blue },
  name: { fontSize: 12, color: colors.ink },
  currentName: { color: colors.white },
});
