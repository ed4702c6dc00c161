/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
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

export type JobEditInput = {
  allowReviewRequest?: boolean | null | undefined;
  customFields?: Array<CustomFieldValueInput> | null | undefined;
  instructions?: string | null | undefined;
  jobNumber?: number | null | undefined;
  salespersonId?: string | null | undefined;
  title?: string | null | undefined;
};

export type JobStatusTypeEnum =
  | 'action_required'
  | 'active'
  | 'archived'
  | 'late'
  | 'requires_invoicing'
  | 'today'
  | 'unscheduled'
  | 'upcoming';

export type JobEditMutationVariables = Exact<{
  input: JobEditInput;
  jobId: string;
}>;


export type JobEditMutation = { data: { job: { id: string, title: string | null, jobNumber: number, jobStatus: JobStatusTypeEnum, instructions: string | null, allowReviewRequest: boolean, salesperson: { id: string, name: { full: string } } | null, customFields: Array<
        | { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, valueArea: { length: number | null, width: number | null } | null, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
           }
        | { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
           }
        | { __typename: 'CustomFieldLink', id: string, label: string, valueLink: { text: string | null, url: string | null } | null, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
           }
        | { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
           }
        | { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
           }
        | { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
           }
      > } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type JobEditDocument = TypedDocumentNode<JobEditMutation, JobEditMutationVariables>;