import { forSameAccount } from '@/server-access/accountScope';
import type { Stored } from '@/server-access/endpoints/answers';

/**
 * Optimistic rows have a negative id until the server has stored them. They can be used like others: writes that
 * refer to such an id wait for the real one.
 */
class TemporaryIds {
  private last = 0;
  private readonly underway = new Map<number, Promise<number>>();
  private readonly temporary = new Map<number, number>();

  next(): number {
    return (this.last -= 1);
  }

  /** Registers the request whose answer brings the row's real id. */
  waitFor(id: number, answer: Promise<Stored>): void {
    const stored = answer.then((record) => {
      this.temporary.set(record.id, id);
      return record.id;
    });
    stored.catch(() => undefined);
    this.underway.set(id, stored);
  }

  /** The row's real id; rejects when the server refused to store it. */
  async stored(id: number): Promise<number> {
    if (id > 0) return id;
    const stored = this.underway.get(id);
    if (!stored) throw new Error(`Nothing is stored under the id ${id}`);
    // Rejects after a change of accounts, or the waiting write would go to the next user's account.
    return forSameAccount(stored);
  }

  /** The temporary id of a row that was created in this run, whichever of its two ids is given: a stable key. */
  original(id: number): number {
    return this.temporary.get(id) ?? id;
  }

  areSame(id: number, other: number): boolean {
    return this.original(id) === this.original(other);
  }
}

export const listIds = new TemporaryIds();
export const productIds = new TemporaryIds();
