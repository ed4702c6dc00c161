/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type Note_ClientNote_Fragment = { id: string, createdAt: string, message: string, createdBy:
    | { name: string }
    | { fullName: string }
    | Record<PropertyKey, never>
   | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } };

export type Note_InvoiceNote_Fragment = { id: string, createdAt: string, message: string, createdBy:
    | { name: string }
    | { fullName: string }
    | Record<PropertyKey, never>
   | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } };

export type Note_JobNote_Fragment = { id: string, createdAt: string, message: string, createdBy:
    | { name: string }
    | { fullName: string }
    | Record<PropertyKey, never>
   | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } };

export type Note_QuoteNote_Fragment = { id: string, createdAt: string, message: string, createdBy:
    | { name: string }
    | { fullName: string }
    | Record<PropertyKey, never>
   | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } };

export type Note_RequestNote_Fragment = { id: string, createdAt: string, message: string, createdBy:
    | { name: string }
    | { fullName: string }
    | Record<PropertyKey, never>
   | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } };

export type NoteFragment =
  | Note_ClientNote_Fragment
  | Note_InvoiceNote_Fragment
  | Note_JobNote_Fragment
  | Note_QuoteNote_Fragment
  | Note_RequestNote_Fragment
;
