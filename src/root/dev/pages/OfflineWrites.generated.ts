/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * What the OpenVisits query needs to run. Exact maps over the same keys, so both fields stay
 * required.
 */
export type OpenVisitsQueryVariables = Exact<{
  /**
   * Start of the window as an ISO 8601 string. The type accepts any string, so the caller has to
   * format it; OfflineWrites passes tomorrow's local midnight through toISOString.
   */
  startAt: string;
  /**
   * End of the window in the same format. OfflineWrites passes the local midnight eight days after
   * today, so on 1 June the window runs from 2 June to 9 June, seven days.
   */
  endAt: string;
}>;


/**
 * The items are a union: only the last member has the fields of a visit, and the others carry just
 * an id. There is no __typename among the fields, so code tells them apart by a key such as job.
 * The createdBy of a note can be null, have a name, have a fullName or have neither, so it needs a
 * check before reading.
 */
export type OpenVisitsQuery = { scheduledItems: { nodes: Array<
      | { id: string }
      | { id: string }
      | { id: string }
      | { title: string | null, isComplete: boolean, id: string, timeSheetEntries: { nodes: Array<{ id: string, ticking: boolean }> }, job: { id: string, notes: { totalCount: number, nodes: Array<
              | { id: string, createdAt: string, message: string, createdBy:
                  | { name: string }
                  | { fullName: string }
                  | Record<PropertyKey, never>
                 | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
              | { id: string, createdAt: string, message: string, createdBy:
                  | { name: string }
                  | { fullName: string }
                  | Record<PropertyKey, never>
                 | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
              | { id: string, createdAt: string, message: string, createdBy:
                  | { name: string }
                  | { fullName: string }
                  | Record<PropertyKey, never>
                 | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
              | { id: string, createdAt: string, message: string, createdBy:
                  | { name: string }
                  | { fullName: string }
                  | Record<PropertyKey, never>
                 | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
              | { id: string, createdAt: string, message: string, createdBy:
                  | { name: string }
                  | { fullName: string }
                  | Record<PropertyKey, never>
                 | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
            > } } }
    > } };
