/** A page of the onboarding, or of the questions that home asks later. */
export interface PagerRoute {
  key: string;
  /** The key of the page that follows. */
  next?: string;
  /** Whether the home screen asks the question later. "Skip" closes all questions then, instead of showing the next. */
  from_home?: boolean;
  isLast?: boolean;
  skipFn?: () => void;
}

export interface PageProps {
  route: PagerRoute;
  jumpTo: (key: string) => void;
}
