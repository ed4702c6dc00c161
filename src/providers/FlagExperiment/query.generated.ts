/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type FlagPartsFragment = { name: string, status: string };

export type ExperimentPartsFragment = { name: string, variation: string };

export type FlagsAndExperimentsQueryVariables = Exact<{
  flagNames: Array<string> | string;
  experimentNames: Array<string> | string;
}>;


export type FlagsAndExperimentsQuery = { flags: { nodes: Array<{ name: string, status: string }> }, experiments: { nodes: Array<{ name: string, variation: string }> } };

export type FlagsAndExperimentsDocument = TypedDocumentNode<FlagsAndExperimentsQuery, FlagsAndExperimentsQueryVariables>;