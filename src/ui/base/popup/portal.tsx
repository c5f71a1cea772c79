import { portal } from '#/platform/ui/portal';

export { PortalHost } from '#/platform/ui/portal';

/** The way to the popups for code that has no place in the page; empty while no host is mounted. */
export const PortalRef = {
  get current() {
    return portal.hasHost() ? portal : null;
  },
};
