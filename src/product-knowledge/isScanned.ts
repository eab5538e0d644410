/** Whether a product is a scan, which lists and links mark in two ways. A scan and a product may have the same id. */
export const isScanned = ({
  is_scan,
  isScan,
}: {
  is_scan?: boolean | null;
  isScan?: boolean | null;
}): boolean => Boolean(is_scan || isScan);
