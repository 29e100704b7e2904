/**
 * The program of the worker that searches. It is held as text, because fetching a file would use up the time that a
 * run is given.
 */

export type RegexWorkerRequest = {pattern: string; flags: string; text: string};
export type RegexWorkerReply = {matches: RegexMatch[]} | {error: string};

/** `index` counts UTF-16 code units. A group that took no part is empty; "…" marks where groups were cut. */
export type RegexMatch = {index: number; text: string; groups: string[]};

const MAX_MATCHES = 5000;
const MAX_GROUP_LENGTH = 1000;

/**
 * Matches can't overlap, but groups can: a lookahead captures the whole rest of the text at every match, and hundreds
 * of times over. So the matches share this many characters for their groups.
 */
const GROUP_BUDGET = 500_000;

/** What even an empty group takes when it is shown: two quotes, a comma and a blank. */
const GROUP_OVERHEAD = 4;

export const regexWorkerScript = `
function search({pattern, flags, text}) {
  const regex = new RegExp(pattern, flags);
  const found = [];
  for (let match; found.length < ${MAX_MATCHES} && (match = regex.exec(text)); ) {
    found.push(match);
    if (!regex.global) break;
    if (!match[0]) regex.lastIndex++;
  }
  const room = Math.floor(${GROUP_BUDGET} / found.length);
  return found.map((match) => ({index: match.index, text: match[0], groups: fitGroups(match.slice(1), room)}));
}

function fitGroups(groups, room) {
  const fitted = [];
  for (const group of groups) {
    if (room <= 0) return [...fitted, '…'];
    const shown = shorten(group ?? '', Math.min(room, ${MAX_GROUP_LENGTH}));
    fitted.push(shown);
    room -= shown.length + ${GROUP_OVERHEAD};
  }
  return fitted;
}

const shorten = (text, length) => (text.length > length ? text.slice(0, length) + '…' : text);

onmessage = ({data}) => {
  try {
    postMessage({matches: search(data)});
  } catch (failure) {
    postMessage({error: failure?.message || 'INVALID_REGEX'});
  }
};
`;
