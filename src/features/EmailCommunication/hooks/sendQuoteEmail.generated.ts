/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

/**
 * Covers just the status, which `readQuoteStatus` reads from the cache to tell whether the quote
 * was a draft.
 */
export type SentQuoteStatusFragment = { quoteStatus: QuoteStatusTypeEnum };
