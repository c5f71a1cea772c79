import { type ComponentType, createContext, useContext } from 'react';

/** Lets whatever a component holds read its properties: `hoc` is that component, `useProps` gives those of the nearest one. */
export function WithProvideProps<Props extends object>(Drawing: ComponentType<Props>) {
  const Provided = createContext<Partial<Props>>({});
  const hoc = (props: Props) => (
    <Provided value={props}>
      <Drawing {...props} />
    </Provided>
  );
  const useProps = () => useContext(Provided);
  return { hoc, useProps };
}
