/*
 * Maps a stored visit to the plain props of `VisitRow`, choosing the note by the reader's role and
 * the kind of visit.
 */
import { sessionInfo } from '#/shell/sales/session';
import { isUnrecorded } from '../accompanied';
import type { PhoneVisitRecord, VisitRecord } from '../records';
import { VisitRow } from './VisitRow';

interface Props {
  info: VisitRecord & PhoneVisitRecord;
  onPress?: () => void;
  showPic?: boolean;
  isTelVisit?: boolean;
  /** Managers see which merchant was visited in place of what was written. */
  showVisitContent?: boolean;
}

/** A stored visit in a list. */
export function VisitRecordItem({ info, onPress, showPic, isTelVisit, showVisitContent }: Props) {
  // The empty defaults keep the word "undefined" out of the merchant note built below.
  const { comp_name = '', comp_id = '', visit_content, comment } = info;
  const { isManager } = sessionInfo.app;
  // Only a salesperson reading a phone visit gets `comment`; a manager gets `visit_content` for
  // both kinds.
  const written = isTelVisit && !isManager ? comment : visit_content;
  // `VisitRow` leaves the picture out when `images` is undefined, so a visit without photos passes
  // an empty list to get the drawing.
  return (
    <VisitRow
      images={showPic ? (info.comp_images ?? []) : undefined}
      title={info.visit_reason}
      seller={info.bd_name}
      companion={info.accomp_name}
      time={info.date_key}
      note={isManager && showVisitContent ? `${comp_name} ${comp_id}` : written}
      distance={info.distance}
      isUnfinished={isUnrecorded(info)}
      onPress={onPress}
    />
  );
}
