/** Lead from a place in a built script back to the source. */
import { readFileSync, writeFileSync } from 'node:fs';
import { addSegment, GenMapping, toEncodedMap } from '@jridgewell/gen-mapping';
import { decodedMappings, TraceMap } from '@jridgewell/trace-mapping';

/** What a map tells of each line of its script: columns, and where each of them comes from. */
export function readMap(file) {
  const map = new TraceMap(readFileSync(file, 'utf8'));
  const { sources, names, sourcesContent } = map;
  return decodedMappings(map).map((places) =>
    places.map(([column, source, line, start, name]) =>
      source === undefined
        ? [column]
        : [column, sources[source], line, start, names[name], sourcesContent[source]],
    ),
  );
}

/** The map of a script that was put together from such lines. */
export function writeMap(file, lines) {
  const map = new GenMapping();
  lines.forEach((places, i) => places?.forEach((place) => addSegment(map, i, ...place)));
  writeFileSync(file, JSON.stringify(toEncodedMap(map)));
}
