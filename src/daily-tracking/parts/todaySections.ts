/** The sections of the day, in their order; each is the key of its chip's text. */
export const todaySections = [
  'routines.todaySections.schedule',
  'routines.todaySections.skinRating',
  'routines.todaySections.photos',
  'routines.todaySections.mood',
  'routines.todaySections.notes',
] as const;

export type TodaySection = (typeof todaySections)[number];

/** Whose history a section leads to. */
export type HistoryMode = 'skinRating' | 'photos' | 'mood' | 'notes';

export interface TodaySectionProps {
  /** "YYYY-MM-DD" */
  today: string;
  goToSinglePage: (mode: HistoryMode) => void;
}
