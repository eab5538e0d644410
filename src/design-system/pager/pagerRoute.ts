/** One page. `title` is a text key; `dimension` a skin dimension. */
export interface PagerRoute {
  key: string;
  title?: string;
  emoji?: string;
  score?: number | string;
  dimension?: string;
  /** Whether its step counts as finished; where nobody says, the steps before the current one do. */
  isFinished?: boolean;
}

/** What every bar of the pager is given. */
export interface PagerBarProps {
  routes: readonly PagerRoute[];
  index: number;
  jumpTo: (key: string) => void;
}
