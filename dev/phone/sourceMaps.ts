import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { relative } from 'node:path';

const maps = new Map<string, SourceMap>();

function mapOf(bundle: string) {
  const map = maps.get(bundle) ?? new SourceMap(JSON.parse(readFileSync(`${bundle}.map`, 'utf8')));
  maps.set(bundle, map);
  return map;
}

/** Names the lines of our sources in place of the bundles' lines. */
export const toSources = (stack: string) =>
  stack.replace(/(dist\/\w+\/\w+\/\w+\.js):(\d+):(\d+)/g, (place, bundle, line, column) => {
    const origin = mapOf(bundle).findEntry(Number(line) - 1, Number(column) - 1);
    if (!('originalSource' in origin)) return place;
    return `${relative('', origin.originalSource)}:${origin.originalLine + 1}`;
  });
