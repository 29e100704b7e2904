/** Reads what the user pasted, a bare Base32 secret or an otpauth URI. What a URI names wins over the manual settings. */

import texts from '#texts/tools/2fa-authenticator';
import {errorCode} from '../../lib/error-code.ts';
import {decodeBase32Secret, normalizeBase32Secret} from './base32-secret.ts';
import {isOtpauthUri, splitOtpauthUri, splitTotpLabel} from './otpauth-uri.ts';
import {TOTP_HASHES, type TotpAlgorithm, type TotpConfig, type TotpSettings} from './totp.ts';

const DEFAULT_LABEL = '2FA';
const MIN_PERIOD = 15;
const MAX_PERIOD = 120;

const TOTP_ERROR_MESSAGES = new Map(Object.entries(texts.errors));

export const totpErrorMessage = (error: unknown) => TOTP_ERROR_MESSAGES.get(errorCode(error)) ?? texts.unreadable;

/** A blank input gives neither a configuration nor an error. */
export function parseTotpInput(input: string, manual: TotpSettings): {config?: TotpConfig; error: string} {
  if (!input.trim()) return {error: ''};
  try {
    return {config: parseTotpConfig(input, manual), error: ''};
  } catch (error) {
    return {error: totpErrorMessage(error)};
  }
}

/** Of several faults the first is told: type, secret, label, digits, period, algorithm. */
export function parseTotpConfig(input: string, manual: TotpSettings): TotpConfig {
  if (!input.trim()) throw new Error('SECRET_REQUIRED');
  if (!isOtpauthUri(input)) return {secret: readSecret(input), label: DEFAULT_LABEL, issuer: '', ...manual};
  const {host, path, parameters} = splitOtpauthUri(input);
  if (host !== 'totp') throw new Error('TOTP_ONLY');
  return {
    secret: readSecret(parameters.get('secret') ?? ''),
    ...readAccount(path, parameters.get('issuer')),
    digits: readDigits(Number(parameters.get('digits') ?? manual.digits)),
    period: readPeriod(Number(parameters.get('period') ?? manual.period)),
    algorithm: normalizeTotpAlgorithm(parameters.get('algorithm') ?? manual.algorithm),
  };
}

function readSecret(text: string) {
  decodeBase32Secret(text); // throws for what is no secret
  return normalizeBase32Secret(text);
}

function readAccount(path: string, namedIssuer: string | null) {
  const account = splitTotpLabel(decodePath(path) || DEFAULT_LABEL);
  const issuer = (namedIssuer ?? account.issuer).trim();
  return {label: account.label || issuer || DEFAULT_LABEL, issuer};
}

function decodePath(path: string) {
  try {
    return decodeURIComponent(path);
  } catch {
    throw new Error('INVALID_URI');
  }
}

function readDigits(digits: number) {
  if (digits !== 6 && digits !== 8) throw new Error('UNSUPPORTED_DIGITS');
  return digits;
}

function readPeriod(period: number) {
  if (!Number.isInteger(period) || period < MIN_PERIOD || period > MAX_PERIOD) throw new Error('INVALID_PERIOD');
  return period;
}

function normalizeTotpAlgorithm(name: string) {
  const algorithm = name.toUpperCase().replaceAll('-', '');
  if (!Object.hasOwn(TOTP_HASHES, algorithm)) throw new Error('UNSUPPORTED_ALGORITHM');
  return algorithm as TotpAlgorithm;
}
