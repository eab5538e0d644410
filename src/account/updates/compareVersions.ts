type Version = string | number;

const partsOf = (version: Version) =>
  String(version)
    .split('.')
    .map((part) => Number(part) || 0);

/** Negative when the first version is older, positive when it is newer, 0 when both are the same. */
export function compareVersions(one: Version, other: Version): number {
  const [parts, otherParts] = [partsOf(one), partsOf(other)];
  for (let place = 0; place < Math.max(parts.length, otherParts.length); place++) {
    const difference = (parts[place] ?? 0) - (otherParts[place] ?? 0);
    if (difference !== 0) return difference;
  }
  return 0;
}
