/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CustomFieldAppliesTo =
  | 'ALL_CLIENTS'
  | 'ALL_INVOICES'
  | 'ALL_JOBS'
  | 'ALL_PROPERTIES'
  | 'ALL_QUOTES';

export type CustomFieldConfigurationsQueryVariables = Exact<{
  model: CustomFieldAppliesTo;
}>;


export type CustomFieldConfigurationsQuery = { customFieldConfigurations: { nodes: Array<
      | { __typename: 'CustomFieldConfigurationArea', unit: string | null, id: string, name: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
         | null, app: { id: string, name: string, logoUrl: string | null } | null }
      | { __typename: 'CustomFieldConfigurationDropdown', dropdownOptions: Array<string>, id: string, name: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
         | null, app: { id: string, name: string, logoUrl: string | null } | null }
      | { __typename: 'CustomFieldConfigurationLink', id: string, name: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
         | null, app: { id: string, name: string, logoUrl: string | null } | null }
      | { __typename: 'CustomFieldConfigurationNumeric', unit: string | null, id: string, name: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
         | null, app: { id: string, name: string, logoUrl: string | null } | null }
      | { __typename: 'CustomFieldConfigurationText', id: string, name: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
         | null, app: { id: string, name: string, logoUrl: string | null } | null }
      | { __typename: 'CustomFieldConfigurationTrueFalse', id: string, name: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
         | null, app: { id: string, name: string, logoUrl: string | null } | null }
    > } };

export type CustomFieldConfigurationsDocument = TypedDocumentNode<CustomFieldConfigurationsQuery, CustomFieldConfigurationsQueryVariables>;