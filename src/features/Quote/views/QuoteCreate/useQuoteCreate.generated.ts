/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CostModifierInput = {
  rate: number;
  type: CostModifierTypeEnum;
};

export type CostModifierTypeEnum =
  | 'Percent'
  | 'Unit';

export type CustomFieldAreaInput = {
  length?: number | null | undefined;
  width?: number | null | undefined;
};

export type CustomFieldLinkInput = {
  text?: string | null | undefined;
  url?: string | null | undefined;
};

/** What a form sends of one field: the value of its kind. */
export type CustomFieldValueInput = {
  customFieldConfigurationId: string;
  valueArea?: CustomFieldAreaInput | null | undefined;
  valueDropdown?: string | null | undefined;
  valueLink?: CustomFieldLinkInput | null | undefined;
  valueNumeric?: number | null | undefined;
  valueText?: string | null | undefined;
  valueTrueFalse?: boolean | null | undefined;
};

export type LineItemImageAttributes = {
  contentType: string;
  fileName: string;
  fileSize: number;
  fileableId?: string | null | undefined;
  fileableType?: string | null | undefined;
  id?: string | null | undefined;
  s3Key: string;
};

export type ProductsAndServicesCategory =
  | 'PRODUCT'
  | 'SERVICE';

export type QuoteCreateAttributes = {
  allowPortelloAchPayments?: boolean | null | undefined;
  allowPortelloCreditCardPayments?: boolean | null | undefined;
  choiceSets?: Array<QuoteCreateChoiceSetAttributes> | null | undefined;
  clientId: string;
  contractDisclaimer?: string | null | undefined;
  customFields?: Array<CustomFieldValueInput> | null | undefined;
  deposit?: CostModifierInput | null | undefined;
  discount?: CostModifierInput | null | undefined;
  layoutSections?: QuoteCreateLayoutSections | null | undefined;
  lineItems: Array<QuoteCreateLineItemAttributes>;
  mandatoryPaymentMethodOnFile?: boolean | null | undefined;
  message?: string | null | undefined;
  notes?: Array<QuoteCreateNoteAttributes> | null | undefined;
  propertyId: string;
  /** Without one the next number. */
  quoteNumber?: number | null | undefined;
  quoteTemplateId?: string | null | undefined;
  requestId?: string | null | undefined;
  salespersonId?: string | null | undefined;
  taxRateId?: string | null | undefined;
  title?: string | null | undefined;
};

export type QuoteCreateChoiceSetAttributes = {
  id: string;
  name: string;
};

export type QuoteCreateLayoutSections = {
  attachmentsSection?: QuoteLayoutAttachmentsSectionAttributes | null | undefined;
  imagesSection?: QuoteLayoutImagesSectionAttributes | null | undefined;
  introductionSection?: QuoteLayoutIntroductionSectionAttributes | null | undefined;
  reviewsSection?: QuoteLayoutReviewsSectionAttributes | null | undefined;
};

export type QuoteCreateLineItemAttributes = {
  category?: ProductsAndServicesCategory | null | undefined;
  /** The option set that it belongs to. */
  choiceSetId?: string | null | undefined;
  date?: string | null | undefined;
  description?: string | null | undefined;
  image?: LineItemImageAttributes | null | undefined;
  name: string;
  optional?: boolean | null | undefined;
  quantity?: number | null | undefined;
  quoteLineItemId?: string | null | undefined;
  recommended?: boolean | null | undefined;
  saveToProductsAndServices?: boolean | null | undefined;
  taxable?: boolean | null | undefined;
  textOnly?: boolean | null | undefined;
  unitCost?: number | null | undefined;
  unitPrice?: number | null | undefined;
};

export type QuoteCreateNoteAttributes = {
  message: string;
};

export type QuoteLayoutAttachmentsSectionAttributes = {
  attachmentIds: Array<string>;
};

export type QuoteLayoutImagesSectionAttributes = {
  imageIds: Array<string>;
};

export type QuoteLayoutIntroductionSectionAttributes = {
  body?: string | null | undefined;
  /** Left out, the section has no picture any more. */
  imageSignedId?: string | null | undefined;
  title?: string | null | undefined;
};

export type QuoteLayoutReviewsSectionAttributes = {
  reviewIds: Array<string>;
};

export type CreatedQuoteFragment = { id: string, previewUrl: string | null, client: { id: string, name: string }, property: { id: string } | null };

export type QuoteCreateMutationVariables = Exact<{
  attributes: QuoteCreateAttributes;
}>;


export type QuoteCreateMutation = { data: { quote: { id: string, previewUrl: string | null, client: { id: string, name: string }, property: { id: string } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type SavedQuotesQueryVariables = Exact<{
  cursor?: string | null | undefined;
}>;


export type SavedQuotesQuery = { records: { nodes: Array<{ title: string | null, createdAt: string, updatedAt: string, id: string, previewUrl: string | null, lineItems: { nodes: Array<{ id: string, name: string, quantity: number, unitPrice: number | null }> }, client: { id: string, name: string }, property: { id: string } | null }>, pageInfo: { hasNextPage: boolean, endCursor: string | null } } };

export type QuoteCreateDocument = TypedDocumentNode<QuoteCreateMutation, QuoteCreateMutationVariables>;
export type SavedQuotesDocument = TypedDocumentNode<SavedQuotesQuery, SavedQuotesQueryVariables>;