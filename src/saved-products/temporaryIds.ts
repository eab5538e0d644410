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

  /** Says which answer will bring the row's real id. */
  waitFor(id: number, answer: Promise<Stored>): void {
    const stored = answer.then((record) => {
      this.temporary.set(record.id, id);
      return record.id;
    });
    stored.catch(() => undefined);
    this.underway.set(id, stored);
  }

  /** What the server calls the row; rejects when it refused to store it. */
  async stored(id: number): Promise<number> {
    if (id > 0) return id;
    const stored = this.underway.get(id);
    if (!stored) throw new Error(`Nothing is stored under the id ${id}`);
    // After a change of users what waits here would reach the account of the next.
    return forSameAccount(stored);
  }

  /** In its first moments a row has two ids, one after the other; both give the same here. */
  original(id: number): number {
    return this.temporary.get(id) ?? id;
  }

  areSame(id: number, other: number): boolean {
    return this.original(id) === this.original(other);
  }
}

export const listIds = new TemporaryIds();
export const productIds = new TemporaryIds();
