import { useInfiniteQuery } from '@tanstack/react-query';
import dayjs from 'dayjs';

import { IconCard } from '@/design-system/cards/IconCard';
import { newestFinishedScan } from '@/face-scanner/scanQueries';
import { faceScansQuery } from '@/server-access/referenceQueries';

/** After a month without a face scan, asks for a new one. */
export function LastFaceScanBox({ goToFaceScanner }: { goToFaceScanner: () => void }) {
  const { data: scannedAt } = useInfiniteQuery({
    ...faceScansQuery(),
    select: (pages) => newestFinishedScan(pages)?.createdAt,
  });
  if (!scannedAt || !dayjs(scannedAt).isBefore(dayjs().subtract(1, 'month'))) return null;
  return (
    <IconCard
      addRow
      scheme="light"
      variant="general"
      emoji="🤳"
      title="faceScanner.lastScanBox"
      subtitle="faceScanner.lastScanMoreThanMonthAgo"
      onPress={goToFaceScanner}
      extraStyle={{ marginHorizontal: 12 }}
    />
  );
}
