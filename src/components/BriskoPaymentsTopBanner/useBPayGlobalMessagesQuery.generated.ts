/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * `TYPES_BY_URGENCY` ranks these same three values by hand.
 */
export type GlobalMessageTypeEnum =
  | 'ERROR'
  | 'NOTICE'
  | 'WARNING';

/**
 * The query takes no variables, so any key is rejected.
 */
export type BPayGlobalMessagesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both the whole list and a message's action can be null, and so can each field inside an action.
 */
export type BPayGlobalMessagesQuery = { globalMessages: { nodes: Array<{ id: string, message: string, type: GlobalMessageTypeEnum, dismissable: boolean, action: { label: string | null, url: string | null, external: boolean | null } | null }> } | null };

/**
 * Ties result and variables together, so `useQuery` infers both.
 */
export type BPayGlobalMessagesDocument = TypedDocumentNode<BPayGlobalMessagesQuery, BPayGlobalMessagesQueryVariables>;
