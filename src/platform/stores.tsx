import { observer } from 'mobx-react';
import { type ComponentType, createContext, useContext } from 'react';

type Named = Record<string, unknown>;

const Stores = createContext<Named>({});

/** Hands every named value given to it to the pages below, merged over those from above. */
export function Provider({ children, ...named }: Named & { children?: React.ReactNode }) {
  return <Stores.Provider value={{ ...useContext(Stores), ...named }}>{children}</Stores.Provider>;
}

/**
 * Gives a component the named stores and actions as properties; the caller's own properties win. The component is drawn
 * anew when a store's field that it read while drawing changes.
 */
export function inject<Injected extends object>(...names: (keyof Injected & string)[]) {
  return <Props extends object>(Component: ComponentType<Props>) => {
    const Observer = observer(Component);
    type Outer = Omit<Props, keyof Injected> & Partial<Injected>;
    function WithStores(props: Outer) {
      const stores = useContext(Stores);
      const injected = Object.fromEntries(names.map(name => [name, stores[name]]));
      return <Observer {...(injected as Injected)} {...(props as unknown as Props)} />;
    }
    WithStores.displayName = `inject(${Component.displayName ?? Component.name})`;
    return WithStores;
  };
}
