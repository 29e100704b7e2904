/**
 * Where a browser keeps the private keys of its inboxes: as key objects in IndexedDB, never as bytes. Each operation
 * is one transaction, and those run one after another even across tabs. Nothing is cached, and nothing is swept.
 */
import {randomVokId} from './codes.ts';

/** Only who shows the token can burn the key, so a record that was replaced meanwhile is safe from a late opening. */
export type VokVaultRecord = {key: CryptoKey; token: string};

export class VokKeyVault {
  readonly databaseName = 'vok-qr-vault';
  readonly storeName = 'keys';

  /** A key that was stored on its own becomes a record. */
  get(id: string) {
    return this.transact(id, (stored, store) => {
      if (stored === undefined || isRecord(stored)) return stored;
      const record: VokVaultRecord = {key: stored as CryptoKey, token: randomVokId()};
      store.put(record, id);
      return record;
    });
  }

  put(id: string, key: CryptoKey) {
    return this.write(id, {key, token: randomVokId()});
  }

  /** Burns the key. Of all who ask at once only one is told true, and only when the deletion is on the disk. */
  consume(id: string, token: string) {
    return this.transact(id, (stored, store) => {
      if (!isRecord(stored) || stored.token !== token) return false;
      store.delete(id);
      return true;
    });
  }

  delete(id: string) {
    return this.write(id);
  }

  private async write(id: string, record?: VokVaultRecord) {
    await this.transact(id, (_, store) => (record ? store.put(record, id) : store.delete(id)));
  }

  /** Shows `decide` what is stored under the id, and gives its answer once its changes are committed. */
  private async transact<Answer>(id: string, decide: (stored: unknown, store: IDBObjectStore) => Answer) {
    const database = await this.openDatabase();
    return new Promise<Answer>((resolve, reject) => {
      // Strict, or a power cut could bring a burned key back.
      const transaction = database.transaction(this.storeName, 'readwrite', {durability: 'strict'});
      transaction.onabort = () => reject(transaction.error);
      const store = transaction.objectStore(this.storeName);
      const reading = store.get(id);
      reading.onsuccess = () => {
        try {
          const answer = decide(reading.result, store);
          transaction.oncomplete = () => resolve(answer);
        } catch (error) {
          reject(error);
          transaction.abort();
        }
      };
    }).finally(() => database.close());
  }

  private openDatabase() {
    return new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open(this.databaseName, 1);
      request.onupgradeneeded = () => request.result.createObjectStore(this.storeName);
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
  }
}

const isRecord = (value: unknown): value is VokVaultRecord =>
  typeof value === 'object' && value !== null && 'key' in value && 'token' in value && typeof value.token === 'string';
