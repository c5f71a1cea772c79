/*
 * Draws the icon sets as captioned grids, followed by a row of sizes. The names come from the keys
 * of the icon maps themselves, so an icon added to a map appears here without an edit. Grid
 * handles layout and captions, while the caller's draw function decides which component renders a
 * name.
 */
import { Text, View } from 'react-native';
import { type Drawing, drawings } from '#/platform/ui/drawings';
import { DrawnFigure } from '#/platform/ui/Svg';
import { Icon } from '#/ui/base/icons/Icon';
import { InterfaceIcon } from '#/ui/base/icons/InterfaceIcon';
import { type IconName, iconSvgMap } from '#/ui/base/icons/iconSvgMap';
import { type InterfaceIconName, interfaceIcons } from '#/ui/base/icons/interfaceIcons';
import { Sample } from './Sample';

/**
 * The type parameter ties names and draw together, so a name from one icon set cannot be passed to
 * a draw function written for another.
 */
function Grid<Name extends string>({
  names,
  draw,
}: {
  names: Name[];
  draw: (name: Name) => React.ReactNode;
}) {
  // Six cells of 16.6% take 99.6% of the width, so six fit in a row. The caption drops the first
  // 'icon_' and turns underscores into spaces: 'icon_like_filled' reads 'like filled'.
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {names.map(name => (
        <View key={name} style={{ width: '16.6%', height: 58, alignItems: 'center', gap: 2 }}>
          {draw(name)}
          <Text style={{ fontSize: 8, color: '#888', textAlign: 'center' }}>
            {name.replace('icon_', '').replaceAll('_', ' ')}
          </Text>
        </View>
      ))}
    </View>
  );
}

export default function Icons() {
  // Object.keys is typed as string[], hence the casts to the name unions. String(size) gives the
  // undefined size a usable key, and the cast on 'icon_missing' lets that name through without a
  // check against IconName.
  return (
    <>
      <Sample name="Icon">
        <Grid names={Object.keys(iconSvgMap) as IconName[]} draw={icon => <Icon icon={icon} size={28} />} />
      </Sample>
      <Sample name="InterfaceIcon">
        <Grid
          names={Object.keys(interfaceIcons) as InterfaceIconName[]}
          draw={icon => <InterfaceIcon icon={icon} size={28} />}
        />
      </Sample>
      <Sample name="All drawings">
        <Grid
          names={Object.keys(drawings) as Drawing[]}
          draw={name => <DrawnFigure drawing={name} width={28} height={28} fill="#15BB5C" />}
        />
      </Sample>
      <Sample name="Sizes and colours">
        <View style={{ flexDirection: 'row', gap: 12, alignItems: 'center' }}>
          {[undefined, 'sm', 'md', 'lg', 40].map(size => (
            <Icon key={String(size)} icon="icon_like_filled" size={size} color="#F45E33" />
          ))}
          <Icon icon={'icon_missing' as IconName} size={24} />
        </View>
      </Sample>
    </>
  );
}
