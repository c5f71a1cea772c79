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
  entries: Entry[];
  redraw(): void;
}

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

/** Whether this entry's module is on top. What no module draws always is. */
export const isModuleOnTop = (id: number) => id === -1 || id === visible()?.id;

/** Whether this entry's module is open, on top or covered. What no module draws always is. */
export const isModuleOpen = (id: number) =>
  id === -1 || containers.some(({ entries }) => entries.some(entry => entry.id === id));

/** Gives a function that tells whether the module that draws this component is on top. */
export function useIsOnTop() {
  const id = useContext(EntryId);
  return () => isModuleOnTop(id);
}
