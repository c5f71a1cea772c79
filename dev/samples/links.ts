import config from '#config';

export const pageUrl = (route: string) => `kzapp://driver/${route}`;

/** What a press that leads to a page of the driver app looks like in an answer. */
export const linkTo = (route: string) => ({ actionType: 'page', actionContent: pageUrl(route) });

/** A tile of the drivers' home tabs, which opens a page of the app or any other address. */
export const tile = (moduleCode: string, moduleName: string, target: string, icon: string) => ({
  moduleCode,
  moduleName,
  moduleUrl: /^\w+(\?|$)/.test(target) ? pageUrl(target) : target,
  iconUrl: `${config.IMG_PREFIX}/home/${icon}.png`,
});
