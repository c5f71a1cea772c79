/**
 * Places something that isn't in the flow so that it ends so far below its container's top. To reckon that with the
 * window's height fails on Android, which may leave out the bars that our pages lie under.
 */
export const endingAt = (y: number) => ({ bottom: '100%', marginBottom: -y }) as const;
