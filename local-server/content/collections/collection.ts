/**
 * - `catalogue`: everyone reads the same records, only the server writes them.
 * - `own`: a record is seen and changed by its owner alone.
 * - `shared`: everyone reads, the owner changes.
 */
export type Access = 'catalogue' | 'own' | 'shared';

/** What a collection holds. Names of one kind stand in one text, separated by blanks. */
export interface Collection {
  access: Access;
  text?: string;
  number?: string;
  boolean?: string;
  json?: string;
  /** Lists and records kept inside the record; an answer holds them only when they are populated. */
  parts?: string;
  /** Relations whose ids the record keeps: to one record, and to an ordered list of records. */
  one?: Record<string, string>;
  many?: Record<string, string>;
  /** Relations that other records keep: the collection, and the name of its relation to this one. */
  back?: Record<string, BackRelation>;
  /** Texts that are searched and sorted without regard to capitals and accents. */
  searched?: string;
  /** Fields and relations that queries look records up by. */
  index?: string;
  /** Records come in English, with `translations` of some fields by language; everybody reads their own. */
  translated?: true;
  /** Records can be unpublished: then they have no `publishedAt` and `publicationState=live` leaves them out. */
  drafts?: true;
  /** Fields of a shared record that only its owner sees. */
  privateFields?: string;
  /**
   * Unique fields: a user has one record for each value of the first that is set (`owner`: one record at all). Creating
   * a second one changes the first: two windows, or an answer that got lost, make no doubles.
   */
  onePer?: string;
  /** Fields that only the server writes; in a user's body they are ignored. */
  serverFields?: string;
  /** Records without an address of their own: requests reach them through other collections only. */
  inner?: true;
}

export interface BackRelation {
  from: string;
  /** `owner` stands for the user the records belong to. */
  by: string;
  /** A relation to one record: answers hold that record or null in place of a list. */
  single?: true;
}

export const names = (text = '') => text.split(/\s+/).filter(Boolean);
