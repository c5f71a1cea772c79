/*
 * Draws one group of commission figures as a card: an optional title row that opens the group's
 * link, and below it a grid with two tiles in a row. The link is handed to the caller's open, so
 * the view itself knows nothing of navigation.
 */
import { StyleSheet, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { isEmpty } from '#/platform/functions';
import { CellRow } from '#/ui/common/display/CellRow';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';
import type { FigureGroup } from './figureGroups';

/**
 * The link may be missing; open is called with undefined then, and the caller has to cope with
 * that.
 */
interface Props {
  group: FigureGroup;
  /** Opens a link of the server's. */
  open: (link?: string) => void;
}

/** Some figures of the commission in two columns, under their title. */
export const FigureGroupView = ({ group: { header, figures }, open }: Props) => (
  <View style={styles.card}>
    {header && (
      <CellRow
        title={header.header_name}
        arrowText={header.header_desc}
        arrow
        onPress={() => open(header.jump_content)}
      />
    )}
    <View style={styles.grid}>
      {figures.map(({ quota_value, quota_desc, new_desc, quota_message }, index) => (
        <FigureTile
          // biome-ignore lint/suspicious/noArrayIndexKey: two figures may have the same name
          key={index}
          value={quota_value}
          name={quota_desc}
          beside={!isEmpty(new_desc) && <Tag text={new_desc} style={styles.tag} />}
          tip={quota_message}
          style={[styles.tile, index % 2 === 0 && styles.left]}
          valueStyle={styles.value}
        />
      ))}
    </View>
  </View>
);

/**
 * Spread into both tile and left, so that the top and the right border have the same colour.
 */
const line = { borderColor: colors.line };

/**
 * Tiles of half the width wrap after every second one. Those at even places get the right border
 * that parts the columns: of three figures, the first and the third have it. The top borders part
 * the rows, and the first row from the title.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 12, borderRadius: 4, overflow: 'hidden' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: colors.white },
  tile: {
    ...line,
    width: '50%',
    minHeight: 70,
    alignItems: 'flex-start',
    padding: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  left: { ...line, borderRightWidth: StyleSheet.hairlineWidth },
  value: { fontSize: 18 },
  tag: { backgroundColor: colors.green },
});
