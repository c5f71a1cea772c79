/*
 * Chains the tasks so that page views, clicks and requests pass from preparation through staging
 * to commit, while marks, parameters and device fields need a single task. The tracer's state
 * reaches the tasks as their second argument.
 */
import { commitEvents, stageEvents, takeStagedEvents } from './commit';
import { keepTrackData, prepareClickEvents, preparePageEvent, prepareRequestEvents } from './events';
import { Pipeline } from './Pipeline';
import { applyBootParams, setRiskFields, updateParams } from './parameters';
import type { TracerState } from './state';

/** One chain for each kind of work; `uploadPipeline` stands with its tasks. */
export const pagePipeline = new Pipeline([preparePageEvent, stageEvents, commitEvents]);
export const clickPipeline = new Pipeline([prepareClickEvents, stageEvents, commitEvents]);
export const requestPipeline = new Pipeline([prepareRequestEvents, stageEvents, commitEvents]);
export const markPipeline = new Pipeline(keepTrackData);
export const parameterPipeline = new Pipeline(updateParams);
export const riskPipeline = new Pipeline(setRiskFields);

function startAutoTracking(_: unknown, state: TracerState) {
  state.log('task: auto', state.dotTemplate.data);
  if (state.settings.autoPilot) {
    state.autoPilot?.init(
      page => void pagePipeline.swim({ ...page, isAuto: true }, state),
      () => {},
    );
  }
  return false;
}

/**
 * The order matters: the boot fields are in the template before staged events are completed, so
 * events recorded before the start carry them too.
 */
export const bootPipeline = new Pipeline([
  applyBootParams,
  takeStagedEvents,
  commitEvents,
  startAutoTracking,
]);
