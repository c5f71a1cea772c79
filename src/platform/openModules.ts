import { createContext, useContext } from 'react';
import type { PageParams } from './navigation';
import { screenChanged } from './presses';

export interface Entry {
  id: number;
  module: string;
  params?: PageParams;
}

/** One root view of the host, with the modules that were opened in it one over the other. */
export interface Container {
  /** The host's name for it. */
  rootTag?: number;
  entries: Entry[];
  redraw(): void;
  /** Since when it lies above the others. */
  shownAt?: number;
  /** The host has been asked to close it. */
  isClosing?: boolean;
  /** It goes though nobody has left it: Android closes pages below its camera, and the user comes back to them. */
  isTakenAway?: boolean;
}

/** The one that shows comes last. Hosts have tabs, too, whose containers lie side by side. */
export const containers: Container[] = [];

/** The entry whose module is on screen. */
export const visible = () => containers.at(-1)?.entries.at(-1);

/** Tells a component which entry draws it. */
export const EntryId = createContext(-1);

/** An opened module comes on screen again, or leaves it for another one above it. */
type ModuleChange = 'focus' | 'blur';

const listeners = new Map<number, Set<(change: ModuleChange) => void>>();

export function onModuleChange(id: number, listener: (change: ModuleChange) => void) {
  const ofModule = listeners.get(id) ?? new Set();
  listeners.set(id, ofModule.add(listener));
  return () => {
    ofModule.delete(listener);
    if (ofModule.size === 0) listeners.delete(id);
  };
}

/** Tells the module on top what happens to it. */
export function tellVisible(change: ModuleChange) {
  screenChanged();
  for (const listener of [...(listeners.get(visible()?.id ?? -1) ?? [])]) listener(change);
}

const containerOf = (id: number) => containers.find(({ entries }) => entries.some(entry => entry.id === id));

export const isTakenAway = (id: number) => containerOf(id)?.isTakenAway === true;

/** Sorts what belongs to modules by their ids: the one on top comes last, what no module draws first. */
export function fromBelow(a: { moduleId: number }, b: { moduleId: number }) {
  const ids = containers.flatMap(({ entries }) => entries.map(({ id }) => id));
  return ids.indexOf(a.moduleId) - ids.indexOf(b.moduleId);
}

/** Whether this entry's module is on top. What no module draws always is. */
export const isModuleOnTop = (id: number) => id === -1 || id === visible()?.id;

/** Whether this entry's module is open, on top or covered. What no module draws always is. */
export const isModuleOpen = (id: number) => id === -1 || containerOf(id) !== undefined;

/** Gives a function that tells whether the module that draws this component is on top. */
export function useIsOnTop() {
  const id = useContext(EntryId);
  return () => isModuleOnTop(id);
}
