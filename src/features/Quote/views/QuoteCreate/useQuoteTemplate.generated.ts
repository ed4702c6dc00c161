/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CostModifierTypeEnum =
  | 'Percent'
  | 'Unit';

export type ProductsAndServicesCategory =
  | 'PRODUCT'
  | 'SERVICE';

export type QuoteTemplateQueryVariables = Exact<{
  templateId: string;
}>;


export type QuoteTemplateQuery = { quoteTemplate: { id: string, title: string | null, message: string | null, contractDisclaimer: string | null, discount: { rate: number | null, type: CostModifierTypeEnum | null } | null, deposit: { rate: number | null, type: CostModifierTypeEnum | null } | null, taxRate: { id: string, name: string, label: string, tax: number, default: boolean, components: Array<{ id: string, label: string, name: string, tax: number }> | null } | null, lineItems: Array<{ name: string, description: string | null, category: ProductsAndServicesCategory | null, quantity: number | null, unitPrice: number | null, unitCost: number | null, taxable: boolean | null, optional: boolean | null, recommended: boolean | null, textOnly: boolean | null, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } | null };

export type QuoteTemplateDocument = TypedDocumentNode<QuoteTemplateQuery, QuoteTemplateQueryVariables>;