/** What the service's renderers publish about a picture. */
export interface RenderNews {
  taskId?: string | number;
  /** 1 progress, 2 result, 3 place in the queue, 4 any other end. */
  resourceType?: number;
  nodeMessage?: string;
  /** When the next news will come, in seconds, and how many percent it will add. */
  nextExpectTime?: number;
  nextExpectRatio?: number;
  expectRatio?: number;
  url?: string[];
  remainQueueCount?: number;
}

export interface RenderDetails extends Pick<RenderNews, 'nodeMessage' | 'expectRatio' | 'remainQueueCount'> {
  duration?: number;
  progress?: number;
  uri?: string;
  taskId?: RenderNews['taskId'];
  /** The news as they came. */
  uploadData: RenderNews;
}

/** The same as the bundles tell each other. */
export interface RenderStatus {
  code: 1 | 2 | 3 | 4;
  message: RenderDetails;
  taskId?: RenderNews['taskId'];
}
