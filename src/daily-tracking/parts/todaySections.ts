/** The sections of the day's screen in their order, as the text keys of their chips. */
export const todaySections = [
  'routines.todaySections.schedule',
  'routines.todaySections.skinRating',
  'routines.todaySections.photos',
  'routines.todaySections.mood',
  'routines.todaySections.notes',
] as const;

export type TodaySection = (typeof todaySections)[number];

/** The kinds of logs that have a history. */
export type HistoryMode = 'skinRating' | 'photos' | 'mood' | 'notes';

export interface TodaySectionProps {
  /** "YYYY-MM-DD" */
  today: string;
  goToSinglePage: (mode: HistoryMode) => void;
}
