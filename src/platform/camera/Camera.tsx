import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { onAppStateChange } from '../app-state/appState';
import { inBackground } from '../crash-reports/inBackground';
import type { Picture } from '../pictures/pictureSource';
import { prepareBarcodeReader } from './barcodeReader';
import { filmSize, prepareFilm, turnOn } from './prepareFilm';

export interface CameraHandle {
  /** Takes a still picture, without the shutter's sound. */
  takePicture(withBase64?: boolean): Promise<Picture>;
}

interface CameraProps {
  facing?: 'front' | 'back';
  zoom?: number;
  /** Called again and again with the digits of an EAN code while one is in view. */
  onBarcode?: (code: string) => void;
  onReady?: () => void;
  /** The camera can't be used: there is none, or another program has it. */
  onError?: (message: string) => void;
  ref?: Ref<CameraHandle>;
}

/** The camera's live picture. It fills its parent, which needs a size of its own. */
export function Camera({ facing = 'back', zoom = 0, onBarcode, onReady, onError, ref }: CameraProps) {
  const frame = useRef<View>(null);
  const view = useRef<CameraView>(null);
  const readsBarcodes = onBarcode !== undefined;
  useEffect(() => {
    if (readsBarcodes) prepareBarcodeReader();
  }, [readsBarcodes]);

  useEffect(() => prepareFilm(frame.current, facing), [facing]);
  useEffect(() => turnOn(), []);

  // A ref, because in the browser the camera keeps calling the first callback that it was given.
  const latest = useRef(onBarcode);
  useEffect(() => void (latest.current = onBarcode));
  const [report] = useState(
    () =>
      ({ data }: { data: string }) =>
        latest.current?.(data),
  );

  useImperativeHandle(ref, () => ({
    async takePicture(withBase64 = false) {
      const taken = await view.current?.takePictureAsync({
        quality: 1,
        base64: withBase64,
        shutterSound: false,
      });
      if (!taken) throw new Error('The camera is not ready');
      const { width, height } = filmSize(frame.current) ?? taken;
      return { path: taken.uri, width, height, base64: taken.base64 };
    },
  }));

  return (
    <View ref={frame} style={styles.frame}>
      <CameraView
        ref={view}
        facing={facing}
        zoom={zoom}
        style={StyleSheet.absoluteFill}
        barcodeScannerSettings={{ barcodeTypes: ['ean13', 'ean8'] }}
        onBarcodeScanned={readsBarcodes ? report : undefined}
        onCameraReady={onReady}
        onMountError={({ message }) => onError?.(message)}
      />
    </View>
  );
}

type CameraPermission = 'undetermined' | 'granted' | 'denied';

/** The camera permission, undefined until it is known, and the function that asks for it. */
export function useCameraPermission(): [CameraPermission | undefined, () => Promise<CameraPermission>] {
  const [permission, request, read] = useCameraPermissions();
  useEffect(() => {
    if (Platform.OS === 'web') return undefined;
    // Read again, because the user may have allowed the camera in the phone's settings.
    return onAppStateChange((state) => {
      if (state === 'active') inBackground(read(), 'Whether the camera is allowed stays unknown');
    });
  }, [read]);
  return [permission?.status, async () => (await request()).status];
}

const styles = StyleSheet.create({
  // Clips the browser's preview, which is larger than its parent.
  frame: { flex: 1, overflow: 'hidden' },
});
