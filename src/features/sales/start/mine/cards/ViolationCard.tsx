import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { mineOperations } from '../operations';
import { FigureCard } from './FigureCard';

const { getPersonCenterData } = callsOf(mineOperations);

interface Props {
  title?: string;
}

/** What the user has been punished for. */
export function ViolationCard({ title }: Props) {
  const { goPage } = usePageMoves();
  const { quota_list, desc } = useAnswer(() => getPersonCenterData()).value ?? {};
  return (
    <FigureCard
      icon="icon/yellow_notice"
      title={title}
      more="查看详情"
      onPress={() => goPage('ViewViolationRecord')}
      figures={quota_list}
      titleKey="name"
      valueKey="value"
      colums={4}
      valueStyle={({ color }) => (color ? { color } : undefined)}
      note={desc}
    />
  );
}
