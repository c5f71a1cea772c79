import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { PhotoGrid } from '#/features/sales/blocks/photos/PhotoGrid';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { usePageMoves } from '#/shell/sales/withGoPage';
import type { LoadedVisit } from '../shared/loadVisit';

interface Props extends LoadedVisit {
  visitId: Id;
  /** How much there is to do with the merchant today. */
  taskCount?: number;
}

/** A visit on site, line by line; what nobody knows has none. */
export function VisitInfoCard({ visitDetail: visit, accompDetail, visitId, taskCount }: Props) {
  const { goPage } = usePageMoves();
  const { visit_day, visit_period, visit_sec, accomp_name } = visit;
  const isDoubted = isYes(visit.is_unusual);
  const when = [visit_day, visit_period].filter(Boolean).join(' ');
  const showAccompanied = () => goPage('VisitDetail', { visitId, companyId: visit.comp_id });
  return (
    <DetailCard>
      {when !== '' && <LabelledRow label="拜访时间：" value={when} />}
      {(isDoubted || !isEmpty(visit_sec)) && (
        <LabelledRow
          label="拜访时长："
          isWrong={isDoubted}
          value={isDoubted ? `${visit_sec ?? ''} (疑似异常)` : visit_sec}
        />
      )}
      <LabelledRow
        label="今日任务："
        value={`${taskCount ?? '-'}项`}
        link={{
          text: '查看全部',
          onPress: () => goPage('ViewTaskToday', { companyId: visit.comp_id }),
        }}
      />
      {!isEmpty(visit.bd_name) && <LabelledRow label="销售姓名：" value={visit.bd_name} />}
      {!isEmpty(visit.visit_content) && <LabelledRow label="拜访内容：" value={visit.visit_content} />}
      {!isEmpty(accomp_name) && (
        <LabelledRow
          label="陪访人："
          value={accomp_name}
          link={
            isEmpty(accompDetail?.accomp_name)
              ? undefined
              : { text: '查看陪访详情', onPress: showAccompanied }
          }
        />
      )}
      <LabelledRow label="门脸照片：">
        <PhotoGrid images={visit.comp_images} />
      </LabelledRow>
    </DetailCard>
  );
}
