import { salesServices } from '../services';

/** A level that has nothing of its own gets what the first level of the signed-in role has. */
export const ofRole = <Value>(manager: Value, salesperson: Value) =>
  salesServices().isManager() ? manager : salesperson;
