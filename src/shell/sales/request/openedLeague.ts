let opened = '';

/** Called by whoever opens a league's pages, with the league's key. */
export function openLeague(event = '') {
  opened = event;
}

/** The services behind a league's pages want to know which one it is. */
export const leagueFields = (path: string) =>
  path.includes('pk/pkGames') ? { event_name_en: opened } : undefined;
