/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/** The answer to one question: the field that fits its type. */
export type FormAnswerInput = {
  attachmentsAnswer?: FormAttachmentsAnswerInput | null | undefined;
  autocompleteAnswer?: string | null | undefined;
  checkboxAnswer?: boolean | null | undefined;
  checkboxGroupAnswer?: Array<string> | null | undefined;
  dateAnswer?: string | null | undefined;
  dropdownAnswer?: string | null | undefined;
  multiselectAnswer?: Array<string> | null | undefined;
  numberAnswer?: number | null | undefined;
  radioAnswer?: string | null | undefined;
  signatureAnswer?: FormSignatureAnswerInput | null | undefined;
  textAnswer?: string | null | undefined;
  toggleAnswer?: boolean | null | undefined;
};

export type FormAttachmentsAnswerInput = {
  /** Direct uploads. */
  attachmentsToAdd: Array<string>;
  attachmentsToRemove: Array<string>;
  existingAttachmentIds?: Array<string> | null | undefined;
};

export type FormSignatureAnswerInput = {
  /** The stored one, which stays; without it `signatureData` is a new drawing. */
  attachmentId?: string | null | undefined;
  signatureData?: string | null | undefined;
};

export type FormSubmissionItemInput = {
  answer: FormAnswerInput;
  key: string;
};

/** Answers to the questions of one form. */
export type RequestSubmissionInput = {
  /** Empty where the account has no form for requests. */
  formId?: string | null | undefined;
  items: Array<FormSubmissionItemInput>;
};

export type SubmissionSourceType =
  | 'EXTERNAL_REQUEST'
  | 'INTERNAL';

export type RequestTitleEditMutationVariables = Exact<{
  id: string;
  title?: string | null | undefined;
}>;


export type RequestTitleEditMutation = { data: { request: { id: string, title: string | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type RequestEditSubmissionMutationVariables = Exact<{
  id: string;
  input: RequestSubmissionInput;
}>;


export type RequestEditSubmissionMutation = { data: { request: { id: string, requestDetails: { source: SubmissionSourceType | null, formId: string | null, id: string, form: { id: string, createdAt: string | null, updatedAt: string | null, name: string, requiredFieldsCount: number, sections: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<{ key: string, label: string | null, sortOrder: number, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
                  | { __typename: 'FormAttachmentsInput', key: string, attachmentLimit: number | null, label: string | null, sortOrder: number, type: string, isRequired: boolean, attachments: { totalCount: number, nodes: Array<{ id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                  | { __typename: 'FormAutocompleteInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, autocompleteAnswer: string | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                  | { __typename: 'FormDateInput', dateAnswer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                  | { __typename: 'FormMultipleChoice', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, options: { nodes: Array<{ label: string, value: string }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                  | { __typename: 'FormNumber', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, numberAnswer: number | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                  | { __typename: 'FormSignatureInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, signature: { id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } } | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                  | { __typename: 'FormTextInput', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                > }, itemGroups: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<{ key: string, label: string | null, sortOrder: number, style: { answerSeparators: Array<string> | null, hideLabelOnEdit: boolean | null } | null, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
                      | { __typename: 'FormAttachmentsInput', key: string, attachmentLimit: number | null, label: string | null, sortOrder: number, type: string, isRequired: boolean, attachments: { totalCount: number, nodes: Array<{ id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                      | { __typename: 'FormAutocompleteInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, autocompleteAnswer: string | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                      | { __typename: 'FormDateInput', dateAnswer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                      | { __typename: 'FormMultipleChoice', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, options: { nodes: Array<{ label: string, value: string }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                      | { __typename: 'FormNumber', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, numberAnswer: number | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                      | { __typename: 'FormSignatureInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, signature: { id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } } | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                      | { __typename: 'FormTextInput', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    > } }> } }> } } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type RequestDeleteMutationVariables = Exact<{
  requestId: string;
}>;


export type RequestDeleteMutation = { data: { deletedRequest: { __typename: 'Request', id: string, assessment: { __typename: 'Assessment', id: string } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type RequestTitleEditDocument = TypedDocumentNode<RequestTitleEditMutation, RequestTitleEditMutationVariables>;
export type RequestEditSubmissionDocument = TypedDocumentNode<RequestEditSubmissionMutation, RequestEditSubmissionMutationVariables>;
export type RequestDeleteDocument = TypedDocumentNode<RequestDeleteMutation, RequestDeleteMutationVariables>;