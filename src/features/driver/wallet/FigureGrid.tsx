import { isEmpty } from '#/platform/functions';
import { CStyleSheet } from '#/ui/common/primitives';
import { GridStoreQuotas } from '#/ui/common/quotas/StoreQuotas';
import type { IncomeFigure } from './records';

const figureText = ({ current, total }: IncomeFigure) => {
  if (isEmpty(total)) return current;
  return isEmpty(current) ? total : `${current}/${total}`;
};

interface Props {
  figures?: IncomeFigure[];
  onPress: (figure: IncomeFigure) => void;
}

/** Up to three figures a line. */
export function FigureGrid({ figures = [], onPress }: Props) {
  if (figures.length === 0) return null;
  return (
    <GridStoreQuotas
      data={figures.map(figure => ({
        figure,
        name: figure.name,
        value: figureText(figure),
        jump_type: figure.action_type,
      }))}
      style={styles.grid}
      columns={Math.min(3, figures.length)}
      numberOfDescLines={2}
      onPress={({ figure }) => onPress(figure)}
    />
  );
}

const styles = CStyleSheet.create({
  grid: { paddingHorizontal: 12, borderTopWidth: 1, borderColor: '$border_color' },
});
