/** One page. `title` is a text key; `dimension` a skin dimension. */
export interface PagerRoute {
  key: string;
  title?: string;
  emoji?: string;
  score?: number | string;
  dimension?: string;
  /** Whether the page counts as finished; by default all pages before the current one do. */
  isFinished?: boolean;
}

export interface PagerBarProps {
  routes: readonly PagerRoute[];
  index: number;
  jumpTo: (key: string) => void;
}
