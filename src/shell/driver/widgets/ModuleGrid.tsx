import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';

/** One tile of a home tab. */
export interface FunctionModule {
  moduleCode?: string;
  moduleName?: string;
  /** What the host opens. */
  moduleUrl?: string;
  iconUrl?: string;
  moduleCornerNum?: number | string;
}

export interface ModuleGroup {
  moduleName?: string;
  childModule?: FunctionModule[];
}

export interface CornerCount {
  moduleCode: string;
  moduleCornerNum?: number | string;
}

/** The groups with newer counts on their tiles. */
export const withCounts = (groups: ModuleGroup[], counts: CornerCount[]) =>
  groups.map(group => ({
    ...group,
    childModule: group.childModule?.map(tile => ({
      ...tile,
      ...counts.find(({ moduleCode }) => moduleCode === tile.moduleCode),
    })),
  }));

const defaults = CStyleSheet.create({
  panel: { paddingVertical: 16, backgroundColor: '$container_bg_color' },
  title: {
    marginBottom: 12,
    marginLeft: 16,
    fontSize: '$font_size_lg',
    fontWeight: 'bold',
    color: '$text_color',
  },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  tile: { width: '25%', minHeight: 72, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 2 },
  icon: { width: 28, height: 28 },
  name: { marginTop: 4, fontSize: '$font_size_sm', color: '$text_color', textAlign: 'center' },
  badge: {
    position: 'absolute',
    top: 3,
    left: '50%',
    marginLeft: 6,
    minWidth: 16,
    height: 16,
    borderRadius: 8,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$supplementary_colorOne',
  },
  count: { fontSize: '$font_size_tag', color: '$text_color_revert' },
});

interface ModuleGridProps {
  name?: string;
  data?: FunctionModule[];
  onPress: (module: FunctionModule) => void;
  styles?: StyleOverrides<typeof defaults>;
}

/** A group of tiles under its title, four in a row. */
export function ModuleGrid({ name, data = [], onPress, styles: overrides }: ModuleGridProps) {
  const styles = useStyles(defaults, overrides);
  return (
    <View style={styles.panel}>
      {!isEmpty(name) && <Text style={styles.title}>{name}</Text>}
      <View style={styles.tiles}>
        {data.map((tile, index) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: codes may be missing, and tiles never move
            key={index}
            accessibilityRole="button"
            style={styles.tile}
            onPress={() => onPress(tile)}
          >
            <FastImage
              style={styles.icon}
              source={{ uri: isEmpty(tile.iconUrl) ? imgUrl('common/icon_default_module') : tile.iconUrl }}
            />
            <Text style={styles.name}>{tile.moduleName}</Text>
            {tile.moduleCornerNum !== undefined && (
              <View style={styles.badge}>
                <Text style={styles.count}>{tile.moduleCornerNum}</Text>
              </View>
            )}
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}
