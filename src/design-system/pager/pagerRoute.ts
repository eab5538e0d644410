/** One page. `title` is a text key; `dimension` a skin dimension. */
export interface PagerRoute {
  key: string;
  title?: string;
  emoji?: string;
  score?: number;
  dimension?: string;
}

/** What every bar of the pager is given. */
export interface PagerBarProps {
  routes: readonly PagerRoute[];
  index: number;
  jumpTo: (key: string) => void;
}

/** How far a pager has come, in whole per cent. */
export const percentReached = (index: number, pages: number) =>
  pages === 0 ? 0 : Math.round(((index + 1) * 100) / pages);
