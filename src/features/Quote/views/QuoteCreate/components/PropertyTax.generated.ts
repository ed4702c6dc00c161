/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type PropertyQueryVariables = Exact<{
  propertyId: string;
}>;


export type PropertyQuery = { property: { id: string, taxRate: { default: boolean, id: string, label: string, name: string, tax: number, components: Array<{ id: string, label: string, name: string, tax: number }> | null } | null } | null };

export type PropertyDocument = TypedDocumentNode<PropertyQuery, PropertyQueryVariables>;