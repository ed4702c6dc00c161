/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * The index signature maps every string key to never, so no property with a real value type-checks
 * here and an empty object is the only useful value. The operation therefore takes no variables.
 * Exact copies the keys of its argument one by one and leaves their types unchanged, so it adds no
 * restriction of its own in this case.
 */
export type BlankClientQueryQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The outer data key is a field of the response itself, so a hook that exposes the result under
 * its own data property is read as data.data. Custom fields form a union told apart by __typename,
 * and each variant keeps its value under its own key: after checking for 'CustomFieldLink',
 * valueLink is reachable but may be null, and its text and url may each be null too. The repeated
 * customFieldConfiguration members are identical and carry no __typename, so they act as one shape
 * and can't be narrowed. The lists themselves aren't nullable, but properties may be empty.
 */
export type BlankClientQueryQuery = { data: { customFields: Array<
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
    >, properties: Array<{ customFields: Array<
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
      > }> } };

/**
 * This alias exists at compile time only and holds no query text. TypedDocumentNode ties the
 * result type to the variables type, so a document value annotated with it lets Apollo's hooks
 * infer both without explicit type arguments. The order of the arguments matters: result first,
 * variables second.
 */
export type BlankClientQueryDocument = TypedDocumentNode<BlankClientQueryQuery, BlankClientQueryQueryVariables>;
