import { createContext, useContext, useSyncExternalStore } from 'react';

/** The simulator of the phone in the frame; a new one after each reload of the phone. */
export type Simulator = Window['hostSimulator'];
type State = ReturnType<Simulator['state']>;

export const SimulatorContext = createContext<Simulator | null>(null);

export function useSimulator() {
  const simulator = useContext(SimulatorContext);
  if (!simulator) throw new Error('The phone is not ready');
  return simulator;
}

/** Reads a part of the phone's state and draws anew when that part changes. */
export function usePhone<Part>(select: (state: State) => Part) {
  const simulator = useSimulator();
  return useSyncExternalStore(simulator.watch, () => select(simulator.state()));
}
