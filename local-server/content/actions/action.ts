import type { ServerContext } from '../../frame/service';
import type { PhotoReader } from '../../photos/photoReader';
import type { ContentStore } from '../contentStore';
import type { Given } from '../query/given';
import type { Viewer } from '../query/filterSql';
import type { RecordQuery } from '../query/recordQuery';

export interface Call {
  store: ContentStore;
  context: ServerContext;
  viewer: Viewer;
  query: RecordQuery;
  /** The JSON of a POST or PUT. */
  body: Given;
  photoAt: PhotoReader;
  /** What stands in the path behind the action's name. */
  argument: string;
}

/** A request with an answer of its own; gives the answer's body. A text goes out as a text. */
export type Action = (call: Call) => unknown;

/** By method and path behind "/api/". */
export type Actions = Readonly<Record<string, Action>>;
