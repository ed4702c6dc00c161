/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type ComparedLine_InvoiceLineItem_Fragment = { id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null };

export type ComparedLine_JobLineItem_Fragment = { id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null };

export type ComparedLine_QuoteLineItem_Fragment = { id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null };

export type ComparedLine_RequestLineItem_Fragment = { id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null };

export type ComparedLineFragment =
  | ComparedLine_InvoiceLineItem_Fragment
  | ComparedLine_JobLineItem_Fragment
  | ComparedLine_QuoteLineItem_Fragment
  | ComparedLine_RequestLineItem_Fragment
;
