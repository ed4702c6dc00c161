/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CtaComponentDataFragment = { id: string, timesShown: number, shouldShow: boolean };

export type CtaLookupQueryVariables = Exact<{
  id: string;
}>;


export type CtaLookupQuery = { callToAction: { id: string, timesShown: number, shouldShow: boolean } | null };

export type CtaShownMutationVariables = Exact<{
  id: string;
}>;


export type CtaShownMutation = { ctaShown: { callToAction: { id: string } | null } | null };

export type CtaDismissMutationVariables = Exact<{
  id: string;
}>;


export type CtaDismissMutation = { ctaDismiss: { callToAction: { id: string } | null } | null };

export type CtaConvertMutationVariables = Exact<{
  id: string;
}>;


export type CtaConvertMutation = { ctaConvert: { callToAction: { id: string } | null } | null };

export type CtaLookupDocument = TypedDocumentNode<CtaLookupQuery, CtaLookupQueryVariables>;
export type CtaShownDocument = TypedDocumentNode<CtaShownMutation, CtaShownMutationVariables>;
export type CtaDismissDocument = TypedDocumentNode<CtaDismissMutation, CtaDismissMutationVariables>;
export type CtaConvertDocument = TypedDocumentNode<CtaConvertMutation, CtaConvertMutationVariables>;