import { useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

export interface FittedTextProps extends TextProps {
  /** The smallest size, as a share of the text's own size. */
  smallest: number;
  ref?: Ref<Text>;
}

interface Fitting {
  element: HTMLElement;
  smallest: number;
  own: string;
  ownLine: string;
  isOneLine: boolean;
  /** Only a word that is wider than the line makes the text smaller. */
  isForWords: boolean;
}

/** Exact, unlike the rounded `scrollWidth`: a text that is too wide by a third of a point loses its last letters. */
function isCutByLess(element: HTMLElement) {
  const text = document.createRange();
  text.selectNodeContents(element);
  return text.getBoundingClientRect().width > element.getBoundingClientRect().width;
}

/** Only single lines are measured exactly: in others a blank at a line's end counts as width, yet nothing is cut. */
const isCut = ({ element, isOneLine, isForWords }: Fitting) =>
  element.scrollWidth > element.clientWidth ||
  (!isForWords && element.scrollHeight > element.clientHeight + 1) ||
  (isOneLine && isCutByLess(element));

let waiting: Fitting[] = [];

/** All texts are measured in one batch before the next paint: one by one, each would force a layout of the whole page. */
function fit(text: Fitting) {
  if (waiting.length === 0) queueMicrotask(fitAll);
  waiting.push(text);
}

function fitAll() {
  const texts = waiting;
  waiting = [];
  for (const { element, own, ownLine } of texts) {
    element.style.fontSize = own;
    element.style.lineHeight = ownLine;
    // A long word counts as too wide, in place of being broken.
    element.style.overflowWrap = 'normal';
  }
  const tooLong = texts.filter(isCut).map((text) => {
    const { fontSize, lineHeight } = getComputedStyle(text.element);
    return { ...text, share: 1, size: parseFloat(fontSize), line: parseFloat(lineHeight) };
  });
  let cut = tooLong;
  while (cut.length > 0) {
    for (const text of cut) {
      text.share = Math.max(text.smallest, text.share - 0.05);
      text.element.style.fontSize = `${text.size * text.share}px`;
      if (text.isForWords) text.element.style.lineHeight = `${text.line * text.share}px`;
    }
    cut = cut.filter((text) => text.share > text.smallest && isCut(text));
  }
  for (const text of tooLong.filter(isCut)) text.element.style.overflowWrap = '';
}

/** One paragraph that gets smaller instead of being cut. */
export const FittedText = (props: FittedTextProps) => <Fitted {...props} isForWords={false} />;

const cssSize = (size?: number | string) => (typeof size === 'number' ? `${size}px` : (size ?? ''));

const wholeLine = { maxWidth: '100%' } as const;

/** Text of any length that gets smaller instead of breaking a long word. */
export const WholeWords = (props: FittedTextProps) =>
  // Runs within a text, such as bold ones, have sizes of their own and wouldn't get smaller with it.
  [props.children].flat().some((part) => typeof part === 'object' && part) ? (
    <Text {...props} />
  ) : (
    <Fitted {...props} isForWords style={[wholeLine, props.style]} />
  );

function Fitted({ smallest, isForWords, ref, ...props }: FittedTextProps & Pick<Fitting, 'isForWords'>) {
  const { fontSize, lineHeight } = StyleSheet.flatten(props.style) ?? {};
  // The fitted size is written to the element's inline style, so it overwrites a size that the caller has set there.
  const own = cssSize(fontSize);
  const ownLine = cssSize(lineHeight);
  const isOneLine = props.numberOfLines === 1;
  const text = useRef<Text>(null);
  useImperativeHandle(ref, () => text.current!);

  const fitted = useRef<unknown[]>([]);
  useLayoutEffect(() => {
    // Measured again only when the text or its look has changed, because measuring forces a layout.
    const look = [smallest, own, ownLine, props.children, props.style];
    if (look.every((part, place) => part === fitted.current[place])) return;
    fitted.current = look;
    fit({ element: text.current as unknown as HTMLElement, smallest, own, ownLine, isOneLine, isForWords });
  });

  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    const fitAgain = () => fit({ element, smallest, own, ownLine, isOneLine, isForWords });
    let width: number | undefined;
    const observer = new ResizeObserver(([parent]) => {
      const before = width;
      width = parent?.contentRect.width;
      // Ignores the first call: a ResizeObserver also calls back once when it starts.
      if (before !== undefined && before !== width) fitAgain();
    });
    observer.observe(element.parentElement ?? element);
    // Fits the text again when a typeface has loaded, because its substitute had other widths.
    document.fonts?.addEventListener('loadingdone', fitAgain);
    return () => {
      observer.disconnect();
      document.fonts?.removeEventListener('loadingdone', fitAgain);
    };
  }, [smallest, own, ownLine, isOneLine, isForWords]);

  return <Text {...props} ref={text} />;
}
