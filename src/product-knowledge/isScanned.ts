/** Scans are numbered apart from the products of the catalogue; lists and links mark them in two ways. */
export const isScanned = ({
  is_scan,
  isScan,
}: {
  is_scan?: boolean | null;
  isScan?: boolean | null;
}): boolean => Boolean(is_scan || isScan);
