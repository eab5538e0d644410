import { useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

export interface FittedTextProps extends TextProps {
  /** Least share of the text's own size. */
  smallest: number;
  ref?: Ref<Text>;
}

function fit(element: HTMLElement, smallest: number, own: string) {
  element.style.fontSize = own;
  const size = parseFloat(getComputedStyle(element).fontSize);
  const isCut = () =>
    element.scrollWidth > element.clientWidth || element.scrollHeight > element.clientHeight + 1;
  for (let share = 1; share > smallest && isCut();) {
    share = Math.max(smallest, share - 0.05);
    element.style.fontSize = `${size * share}px`;
  }
}

/** One paragraph that gets smaller instead of being cut. */
export function FittedText({ smallest, ref, ...props }: FittedTextProps) {
  const { fontSize } = StyleSheet.flatten(props.style) ?? {};
  // A size of the caller's stands on the element itself, where the fitted one is written.
  const own = typeof fontSize === 'number' ? `${fontSize}px` : String(fontSize ?? '');
  const text = useRef<Text>(null);
  useImperativeHandle(ref, () => text.current!);

  const fitted = useRef<unknown[]>([]);
  useLayoutEffect(() => {
    // Measuring makes the browser lay out the page: too slow for every press that draws the text as it was.
    const look = [smallest, own, props.children, props.style];
    if (look.every((part, place) => part === fitted.current[place])) return;
    fitted.current = look;
    fit(text.current as unknown as HTMLElement, smallest, own);
  });

  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    // The observer also calls at its start, when the text has just been fitted.
    let width = element.parentElement?.clientWidth;
    const observer = new ResizeObserver(() => {
      if (element.parentElement?.clientWidth === width) return;
      width = element.parentElement?.clientWidth;
      fit(element, smallest, own);
    });
    observer.observe(element.parentElement ?? element);
    return () => observer.disconnect();
  }, [smallest, own]);

  return <Text {...props} ref={text} />;
}
