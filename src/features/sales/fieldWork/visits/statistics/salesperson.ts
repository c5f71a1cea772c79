import type { Id } from '#/platform/navigation';

/** Whose visits are asked for, as the operations know him. */
export const salespersonFields = (salesId?: Id, positionId?: Id) => ({
  mock_bd_id: salesId,
  bd_id: salesId,
  mock_position_id: positionId,
});
