/** Never called: it leads the bundler to all that the apps use, of which the base bundle keeps what they share. */
export const apps = () => [import('./driver'), import('./sales')];
