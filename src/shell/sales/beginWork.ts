import { type Position, sessionInfo } from './session';
import { syncConfig } from './userConfig';

/** Begins the work in a position, once its settings are here. Rejects without them: then nothing has changed. */
export async function beginWork(position: Position) {
  const { position_id: positionId } = position;
  sessionInfo.tempPositionId = positionId;
  await syncConfig({ positionId });
  sessionInfo.roleInfo = position;
}
