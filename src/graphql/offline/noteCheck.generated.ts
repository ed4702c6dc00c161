/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * One note as the query returns it for a client. The shape of `createdBy` depends on the kind of
 * author: one with a `name`, a user with `fullName` and `authorId`, or an empty object for a kind
 * from which nothing is selected. It is null if there is no author. Only the user shape has
 * `authorId`, so `authorOf` in noteCheck.ts tests `"authorId" in createdBy` before it reads the
 * id. The test for null has to come first, since `in` throws on null.
 */
export type NewestNote_ClientNote_Fragment = { id: string, createdAt: string, message: string, createdBy:
    | { name: string }
    | { fullName: string, authorId: string }
    | Record<PropertyKey, never>
   | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } };

/**
 * `createdAt` arrives as a string, not a Date, so it has to go through `Date.parse` before it is
 * compared with the time of sending. `findArrivedNote` does this twice: for the lower limit, two
 * seconds before the sending, and for the upper limit, which applies only to a note whose text
 * differs from what was sent.
 */
export type NewestNote_InvoiceNote_Fragment = { id: string, createdAt: string, message: string, createdBy:
    | { name: string }
    | { fullName: string, authorId: string }
    | Record<PropertyKey, never>
   | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } };

/**
 * The list in `fileAttachments.nodes` can't be null: a note without files has an empty array, so
 * `fileNamesOf` can map it without a check. Of the attachment's members, the check for an arrived
 * note compares only `fileName`. It can't use `url`, since a file that still waits on the phone
 * has a local address there. `thumbnailUrl` is the only member of an attachment that may be null.
 */
export type NewestNote_JobNote_Fragment = { id: string, createdAt: string, message: string, createdBy:
    | { name: string }
    | { fullName: string, authorId: string }
    | Record<PropertyKey, never>
   | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } };

/**
 * `linkedTo` plays no part in recognising a note, but it belongs to the shape: once a note is
 * found, the whole object is passed on as the `note` of the mutation's result. A member that is
 * dropped from the selection would therefore be absent from that result too, even if noteCheck.ts
 * itself doesn't read it.
 */
export type NewestNote_QuoteNote_Fragment = { id: string, createdAt: string, message: string, createdBy:
    | { name: string }
    | { fullName: string, authorId: string }
    | Record<PropertyKey, never>
   | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } };

/**
 * `message` is a plain string, so a note that consists of photos only has an empty text rather
 * than null, and `trim()` can be called on it directly. The `id` is what tells new notes from old
 * ones: the check compares it with the ids that were listed before the note was sent.
 */
export type NewestNote_RequestNote_Fragment = { id: string, createdAt: string, message: string, createdBy:
    | { name: string }
    | { fullName: string, authorId: string }
    | Record<PropertyKey, never>
   | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } };

/**
 * A fragment on an interface gives one member for each type that implements it. The five members
 * have the same structure and no `__typename`, so code can read their fields without narrowing,
 * but can't tell from a note which type it has. If one member gained a field that the others lack,
 * that field could be read only after an `in` test, as with `authorId` inside `createdBy`.
 */
export type NewestNoteFragment =
  | NewestNote_ClientNote_Fragment
  | NewestNote_InvoiceNote_Fragment
  | NewestNote_JobNote_Fragment
  | NewestNote_QuoteNote_Fragment
  | NewestNote_RequestNote_Fragment
;

/**
 * One id goes with five flags that say which kind of record it belongs to. `noteCheck` derives
 * them from the mutation's variables: if only `quoteId` is set, `id` is that value, `isQuote` is
 * true and the other four are false. The flags are required, so the false ones have to be passed
 * as well. The type doesn't enforce that exactly one is true; that follows from the mutation
 * having one record id.
 */
export type NewestNotesQueryVariables = Exact<{
  /**
   * The id is shared by the five lookups in the query, so it means something only together with
   * the flag that is true. It is in the service's encoded form, `EncodedId` in the query, which is
   * a string here.
   */
  id: string;
  isClient: boolean;
  /**
   * Includes `request`, with up to ten of its notes, newest first.
   */
  isRequest: boolean;
  /**
   * Includes `quote`. Two flags set to true would look up the same id as two kinds of record.
   */
  isQuote: boolean;
  /**
   * Includes `job`. A new kind of record would need its own flag here, its own field in the query
   * and its own step in `interpret`.
   */
  isJob: boolean;
  /**
   * Includes `invoice`, the last kind that `interpret` falls back to when it looks for the record.
   */
  isInvoice: boolean;
}>;


/**
 * Each of the five records is both optional and nullable, and the two mean different things: it is
 * undefined if its flag left it out of the query, and null if it was asked for but the service
 * returned none. `interpret` treats both alike by chaining them with `??`, so it ends up with the
 * one record that was found, or with nothing. The notes in `nodes` come newest first and number
 * ten at most, which the type doesn't show but `findArrivedNote` relies on: it takes the last
 * match as the oldest.
 */
export type NewestNotesQuery = { client?: { id: string, notes: { nodes: Array<
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      > } } | null, request?: { id: string, notes: { nodes: Array<
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      > } } | null, quote?: { id: string, notes: { nodes: Array<
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      > } } | null, job?: { id: string, notes: { nodes: Array<
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      > } } | null, invoice?: { id: string, notes: { nodes: Array<
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string, authorId: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      > } } | null };

/**
 * Ties the query's result to its variables, so that code which is given the document gets both
 * types from it. This is a type only; the document itself is the `gql` constant in noteCheck.ts
 * that is annotated with it. The type checker doesn't compare the text of that query with these
 * types, so a change to its fields or variables has to be made in both places, or the types
 * describe data that doesn't arrive.
 */
export type NewestNotesDocument = TypedDocumentNode<NewestNotesQuery, NewestNotesQueryVariables>;
