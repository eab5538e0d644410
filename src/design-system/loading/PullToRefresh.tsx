import { useEffect, useEffectEvent, useRef, useState, type ReactElement } from 'react';
import { StyleSheet, type RefreshControlProps, type View as NativeView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';

import { Icon } from '../kit/Icon';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';
import { LoaderScreen } from './LoaderScreen';

export interface PullToRefreshProps {
  isRefreshing: boolean;
  onRefresh: () => void;
  /** How far a floating header covers the list. */
  topOffset?: number;
  /** Draws the list with the system's refresh control, which only phones have. */
  children: (refreshControl: ReactElement<RefreshControlProps> | undefined) => ReactElement;
}

const farEnough = 70;
const farthest = 96;

function isAtTop(target: EventTarget | null, edge: HTMLElement): boolean {
  for (
    let element = target as HTMLElement | null;
    element && element !== edge;
    element = element.parentElement
  )
    if (element.scrollTop > 0) return false;
  return true;
}

/** Reloads a list that is pulled down at its top; keyboard users find a button there. */
export function PullToRefresh({ isRefreshing, onRefresh, topOffset = 0, children }: PullToRefreshProps) {
  const t = useTranslate();
  const area = useRef<NativeView>(null);
  const [pulled, setPulled] = useState(0);
  const [hasFocus, setFocus] = useState(false);
  const refresh = useEffectEvent(onRefresh);

  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    let start: number | undefined;
    let way = 0;
    const begin = (event: TouchEvent) => {
      start = isAtTop(event.target, element) ? event.changedTouches[0]?.pageY : undefined;
      way = 0;
    };
    const move = (event: TouchEvent) => {
      if (start === undefined) return;
      way = Math.min(farthest, ((event.changedTouches[0]?.pageY ?? start) - start) / 2);
      setPulled(Math.max(0, way));
    };
    const end = () => {
      if (start !== undefined && way >= farEnough) refresh();
      start = undefined;
      setPulled(0);
    };
    const options = { passive: true };
    element.addEventListener('touchstart', begin, options);
    element.addEventListener('touchmove', move, options);
    element.addEventListener('touchend', end);
    element.addEventListener('touchcancel', end);
    return () => {
      element.removeEventListener('touchstart', begin);
      element.removeEventListener('touchmove', move);
      element.removeEventListener('touchend', end);
      element.removeEventListener('touchcancel', end);
    };
  }, []);

  const room = isRefreshing ? 48 : pulled;
  return (
    <View flex ref={area} style={{ minHeight: 0 }}>
      <View style={{ height: room }} />
      {room > 0 && (
        <View
          hidden
          center
          style={[
            styles.loader,
            { top: topOffset, height: room, opacity: isRefreshing ? 1 : pulled / farEnough },
          ]}
        >
          <LoaderScreen size="small" overlay={false} />
        </View>
      )}
      <TouchableOpacity
        center
        rounded
        bg="$backgroundDefaultLight"
        shadow="sh10"
        aria-label={t('controls.refresh')}
        // Dialogs focus their first control, so the button only shows for `:focus-visible`, not after a touch.
        onFocus={({ target }) => setFocus((target as unknown as HTMLElement).matches(':focus-visible'))}
        onBlur={() => setFocus(false)}
        onPress={onRefresh}
        style={[styles.button, { top: topOffset + 4 }, !hasFocus && styles.waiting]}
      >
        <Icon name="refresh" />
      </TouchableOpacity>
      {children(undefined)}
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { position: 'absolute', left: 0, right: 0, zIndex: 1, pointerEvents: 'none' },
  button: { position: 'absolute', right: 12, width: 44, height: 44, zIndex: 1 },
  waiting: { opacity: 0, pointerEvents: 'none' },
});
