/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ClientAddressInput = {
  city?: string | null | undefined;
  country?: string | null | undefined;
  latitude?: number | null | undefined;
  longitude?: number | null | undefined;
  name?: string | null | undefined;
  /** The provider's name for a picked place. */
  placeId?: string | null | undefined;
  postalCode?: string | null | undefined;
  province?: string | null | undefined;
  street1?: string | null | undefined;
  street2?: string | null | undefined;
};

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

export type PropertyCreateAttributes = {
  address: ClientAddressInput;
  customFields?: Array<CustomFieldValueInput> | null | undefined;
  name?: string | null | undefined;
  taxRateId?: string | null | undefined;
};

export type PropertyCreateInput = {
  properties: Array<PropertyCreateAttributes>;
};

export type PropertyCreateMutationVariables = Exact<{
  clientId: string;
  input: PropertyCreateInput;
}>;


export type PropertyCreateMutation = { data: { client: { id: string } | null, properties: Array<{ id: string }> | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type PropertyCreateDocument = TypedDocumentNode<PropertyCreateMutation, PropertyCreateMutationVariables>;