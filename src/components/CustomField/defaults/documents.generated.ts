/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type InvoiceDefaultCustomFieldsQueryVariables = Exact<{
  clientId?: string | null | undefined;
  jobId?: string | null | undefined;
}>;


export type InvoiceDefaultCustomFieldsQuery = { defaults: { nodes: Array<
      | { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
        , valueArea: { length: number | null, width: number | null } | null }
      | { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldLink', id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
        , valueLink: { text: string | null, url: string | null } | null }
      | { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
    > } };

export type JobDefaultCustomFieldsQueryVariables = Exact<{
  clientId?: string | null | undefined;
  propertyId?: string | null | undefined;
  quoteId?: string | null | undefined;
}>;


export type JobDefaultCustomFieldsQuery = { defaults: { nodes: Array<
      | { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
        , valueArea: { length: number | null, width: number | null } | null }
      | { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldLink', id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
        , valueLink: { text: string | null, url: string | null } | null }
      | { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
    > } };

export type QuoteDefaultCustomFieldsQueryVariables = Exact<{
  clientId?: string | null | undefined;
  propertyId?: string | null | undefined;
}>;


export type QuoteDefaultCustomFieldsQuery = { defaults: { nodes: Array<
      | { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
        , valueArea: { length: number | null, width: number | null } | null }
      | { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldLink', id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
        , valueLink: { text: string | null, url: string | null } | null }
      | { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
    > } };

export type InvoiceDefaultCustomFieldsDocument = TypedDocumentNode<InvoiceDefaultCustomFieldsQuery, InvoiceDefaultCustomFieldsQueryVariables>;
export type JobDefaultCustomFieldsDocument = TypedDocumentNode<JobDefaultCustomFieldsQuery, JobDefaultCustomFieldsQueryVariables>;
export type QuoteDefaultCustomFieldsDocument = TypedDocumentNode<QuoteDefaultCustomFieldsQuery, QuoteDefaultCustomFieldsQueryVariables>;