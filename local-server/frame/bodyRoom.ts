/** How many bytes the bodies of one sender can take: ten of the largest. A phone sends one photo at a time. */
const mostAtOnce = 150 * 1024 * 1024;

/** How many bytes the bodies of all senders can take, on a machine with 2 GB. Beyond it, small records still pass. */
const mostOfAll = 4 * mostAtOnce;
const longestRecord = 1024 * 1024;

export interface BodyRoom {
  /** False when there is no room left for so many bytes. */
  take(bytes: number): boolean;
  free(): void;
}

/**
 * Counts what the bodies of each sender take in memory until they are answered: thousands that are sent slowly, and
 * never to the end, would fill it.
 */
export function openBodyRooms() {
  const taken = new Map<string, number>();
  let takenByAll = 0;
  return (sender: string): BodyRoom => {
    let own = 0;
    const change = (bytes: number) => {
      own += bytes;
      takenByAll += bytes;
      const all = (taken.get(sender) ?? 0) + bytes;
      if (all > 0) taken.set(sender, all);
      else taken.delete(sender);
    };
    return {
      take(bytes) {
        const all = (taken.get(sender) ?? 0) + bytes;
        const isFull = all > longestRecord && takenByAll + bytes > mostOfAll;
        if (isFull || all > mostAtOnce) return false;
        change(bytes);
        return true;
      },
      free: () => change(-own),
    };
  };
}
