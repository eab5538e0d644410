/** A page of the onboarding, or of the questions that home asks later. */
export interface PagerRoute {
  key: string;
  /** The page that follows. */
  next?: string;
  /** Asked later: leaving closes the questions instead of going on without an answer. */
  from_home?: boolean;
  isLast?: boolean;
  skipFn?: () => void;
}

export interface PageProps {
  route: PagerRoute;
  jumpTo: (key: string) => void;
}
