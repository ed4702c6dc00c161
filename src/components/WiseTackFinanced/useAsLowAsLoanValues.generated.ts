/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type WisetackCalculationsQueryVariables = Exact<{ [key: string]: never; }>;


export type WisetackCalculationsQuery = { wisetackCalculationData: { high: { asLowAsFormula: number, asLowAsMonths: number, maximumAmountCents: number, minimumAmountCents: number }, medium: { asLowAsFormula: number, asLowAsMonths: number, maximumAmountCents: number, minimumAmountCents: number }, low: { asLowAsFormula: number, asLowAsMonths: number, maximumAmountCents: number, minimumAmountCents: number } } | null };

export type WisetackCalculationsDocument = TypedDocumentNode<WisetackCalculationsQuery, WisetackCalculationsQueryVariables>;