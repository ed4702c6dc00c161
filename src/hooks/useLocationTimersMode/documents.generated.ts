/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type LocationTimersMode =
  | 'AUTOMATED'
  | 'REMINDER';

export type LocationTimersSettingsQueryVariables = Exact<{ [key: string]: never; }>;


export type LocationTimersSettingsQuery = { account: { locationTimersSettings: { id: string, enabled: boolean, mode: LocationTimersMode } | null } };

export type LocationTimersSettingsDocument = TypedDocumentNode<LocationTimersSettingsQuery, LocationTimersSettingsQueryVariables>;