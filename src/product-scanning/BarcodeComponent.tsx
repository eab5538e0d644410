import { useCallback, useEffect, useState } from 'react';

import { View } from '@/design-system/kit/View';
import { statusOf } from '@/server-access/httpClient';
import { showActionError } from '@/server-access/toasts/toasts';
import { formatEAN } from '@/language/texts';
import { PermittedCamera } from '@/photos/PermittedCamera';

import { useHandleBarcode, type BarcodeMode, type BarcodeResult } from './barcodeQuery';

interface BarcodeComponentProps {
  /** Called with each barcode that comes into view and its result. A new function is called with the last one again. */
  getEAN: (ean: string, result: BarcodeResult) => void;
  mode: BarcodeMode;
}

/** A small camera that looks up every barcode. */
export function BarcodeComponent({ getEAN, mode }: BarcodeComponentProps) {
  const [ean, setEan] = useState<string>();
  const { data: result, failureReason } = useHandleBarcode(ean, mode);
  const read = useCallback((code: string) => setEan(formatEAN(code)), []);

  useEffect(() => {
    if (ean && result) getEAN(ean, result);
  }, [ean, result, getEAN]);

  const hasFailed = failureReason !== null;
  const status = statusOf(failureReason);
  useEffect(() => {
    if (hasFailed) showActionError(status);
  }, [hasFailed, status]);

  return (
    <PermittedCamera height={250} onBarcode={read}>
      <View fill center pointerEvents="none" aria-hidden>
        <View br="br40" style={frame} />
      </View>
    </PermittedCamera>
  );
}

/** The frame in which to hold the barcode. */
const frame = {
  width: 260,
  height: 130,
  borderWidth: 3,
  borderColor: 'white',
  boxShadow: '0 0 14px rgba(0, 0, 0, 0.45)',
};
