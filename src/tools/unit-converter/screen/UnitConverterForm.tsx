import {useLayoutEffect, useState} from 'react';
import {parseConverterHash} from './hash-state.ts';
import {subscribeToLocationHash} from './location-hash.ts';
import {UnitConverterWorkspace} from './UnitConverterWorkspace.tsx';

/**
 * Starts the workspace afresh from each fragment that comes from outside: a link, an edited address, Back or Forward.
 * The workspace's own writes are not among them, or it would be replaced under the user's fingers.
 */
export function UnitConverterForm() {
  const [{query, turn}, setOpened] = useState({query: parseConverterHash(''), turn: 0});
  useLayoutEffect(
    () => subscribeToLocationHash((hash) => setOpened(({turn}) => ({query: parseConverterHash(hash), turn: turn + 1}))),
    [],
  );
  return <UnitConverterWorkspace key={turn} initialQuery={query} />;
}
