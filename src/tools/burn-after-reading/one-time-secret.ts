/** Leaves a sealed note with the maker's web service, and gives the link that opens it once. Nothing is kept or retried. */
import {canReachWebService, postJson} from '../../files/native/http.ts';
import {encodeUtf8} from '../../lib/utf8.ts';
import {edition} from './edition.ts';
import {sealNote} from './seal-note.ts';

export const ONE_TIME_SECRET_MAX_BYTES = 1000;

/** The texts promise five minutes, so a service that keeps notes for any other time is refused. */
const LIFETIME_SECONDS = 300;

/** The code travels in the address's fragment, which a browser sends to no server. */
export type OneTimeSecretLink = {url: string; code: string; expiresAt: number};

type OneTimeNoteResponse = {ok?: unknown; expiresIn?: unknown} | null | undefined;

export const isOneTimeSecretAvailable = canReachWebService;

export const encodeNote = (text: string) => encodeUtf8(text, {unpairedSurrogate: 'replace'});

export const isValidNote = (text: string) => text.trim() !== '' && encodeNote(text).length <= ONE_TIME_SECRET_MAX_BYTES;

/** Rejects with INVALID_NOTE_LENGTH, SERVICE_UNAVAILABLE, NETWORK_ERROR, RATE_LIMITED or a failure of the cryptography. */
export async function createNativeOneTimeSecret(text: string): Promise<OneTimeSecretLink> {
  if (!isValidNote(text)) throw new Error('INVALID_NOTE_LENGTH');
  if (!isOneTimeSecretAvailable()) throw new Error('SERVICE_UNAVAILABLE');
  const {code, request} = await sealNote(encodeNote(text));
  // Counted from before the request, so that the link is never shown for longer than the service keeps the note.
  const expiresAt = Date.now() + LIFETIME_SECONDS * 1000;
  const {status, data} = await postJson(`${edition.service}/api/burn-note/native`, request).catch(() => {
    throw new Error('NETWORK_ERROR');
  });
  if (status === 429) throw new Error('RATE_LIMITED');
  const answer = data as OneTimeNoteResponse;
  const isAccepted = status === 201 && answer?.ok === true && answer.expiresIn === LIFETIME_SECONDS;
  if (!isAccepted) throw new Error('SERVICE_UNAVAILABLE');
  return {url: `${edition.service}/tools/burn-after-reading#${code}`, code, expiresAt};
}

export const hasExpired = ({expiresAt}: OneTimeSecretLink) => Date.now() >= expiresAt;

/** The page on which a pickup code is typed in, from a link or from the address of the tool's web version. */
export const pickupAddress = (address: string) => new URL('?mode=read', address);
