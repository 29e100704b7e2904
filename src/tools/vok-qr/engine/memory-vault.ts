/** For tests: a key vault without a database. */
import type {VokVaultRecord} from './key-vault.ts';

export function memoryVault() {
  const records = new Map<string, VokVaultRecord>();
  return {
    records,
    get: async (id: string) => records.get(id),
    put: async (id: string, key: CryptoKey) => void records.set(id, {key, token: 'token'}),
    // Gives true only if the id was still there, as `Map.delete` does, so a second `consume` of
    // one key gives false.
    consume: async (id: string) => records.delete(id),
    delete: async (id: string) => void records.delete(id),
  };
}
