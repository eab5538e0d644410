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
  /** The parsed JSON of a POST or PUT. */
  body: Given;
  photoAt: PhotoReader;
  /** The part of the path behind the action's name. */
  argument: string;
}

/** Answers a request that isn't about plain records. Returns the body: a string is sent as text, all else as JSON. */
export type Action = (call: Call) => unknown;

/** Actions by method and path behind "/api/", such as "GET app-version". */
export type Actions = Readonly<Record<string, Action>>;
