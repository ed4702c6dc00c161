/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AppReviewCtaLookupQueryVariables = Exact<{ [key: string]: never; }>;


export type AppReviewCtaLookupQuery = { callToAction: { id: string, timesShown: number, shouldShow: boolean } | null };

export type AppReviewCtaShownMutationVariables = Exact<{ [key: string]: never; }>;


export type AppReviewCtaShownMutation = { ctaShown: { callToAction: { id: string } | null } | null };

export type AppReviewLovedItCtaShownMutationVariables = Exact<{ [key: string]: never; }>;


export type AppReviewLovedItCtaShownMutation = { ctaShown: { callToAction: { id: string } | null } | null };

export type AppReviewCtaLookupDocument = TypedDocumentNode<AppReviewCtaLookupQuery, AppReviewCtaLookupQueryVariables>;
export type AppReviewCtaShownDocument = TypedDocumentNode<AppReviewCtaShownMutation, AppReviewCtaShownMutationVariables>;
export type AppReviewLovedItCtaShownDocument = TypedDocumentNode<AppReviewLovedItCtaShownMutation, AppReviewLovedItCtaShownMutationVariables>;