const loading = new Set<Promise<void>>();

/** Notes that a page is on its way, until the returned function is called. */
export function pageLoads() {
  let end = () => {};
  const drawn = new Promise<void>(resolve => {
    end = resolve;
  });
  loading.add(drawn);
  return () => {
    loading.delete(drawn);
    end();
  };
}

/** Settles when every open page is drawn, and has said what its views are reported with. */
export const pagesDrawn = () => Promise.all(loading);
