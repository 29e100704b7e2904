/** Follows a chain of relations from the user to a relative, and names that relative. */
import type {RelationKey} from './kinship-relations.ts';
import {kinshipTerms} from './kinship-terms.ts';
import {kinshipTransitions} from './kinship-transitions.ts';

const SELF = '';

/** Undefined where the chain can't go on this way. The user's own state is empty, and a proper answer. */
export const nextKinshipState = (state: string, key: RelationKey) => kinshipTransitions[state]?.[key];

/** Stops at the first step that leads nowhere. */
export function kinshipStateOf(chain: readonly RelationKey[]) {
  let state = SELF;
  for (const key of chain) {
    const next = nextKinshipState(state, key);
    if (next === undefined) break;
    state = next;
  }
  return state;
}

/** A relative of open age gets both terms, even where they are the same. There is no term for oneself. */
export const kinshipTermOf = (state: string) =>
  state
    .split('|')
    .map((plainState) => kinshipTerms[plainState] ?? '未知关系')
    .join(' 或 ');
