/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BillingStrategy =
  | 'FIXED_PRICE'
  | 'VISIT_BASED';

export type JobStatusTypeEnum =
  | 'action_required'
  | 'active'
  | 'archived'
  | 'late'
  | 'requires_invoicing'
  | 'today'
  | 'unscheduled'
  | 'upcoming';

export type ProductsAndServicesCategory =
  | 'PRODUCT'
  | 'SERVICE';

export type VisitActionUponComplete =
  | 'CLOSE_JOB'
  | 'CLOSE_JOB_INVOICE_LATER'
  | 'CLOSE_JOB_INVOICE_NOW'
  | 'INVOICE_LATER'
  | 'INVOICE_NOW'
  | 'LEAVE_JOB_OPEN';

export type VisitCompleteInput = {
  completedAt?: string | null | undefined;
};

export type VisitEditAttributes = {
  instructions?: string | null | undefined;
  title?: string | null | undefined;
};

export type VisitLineItemQuantityFilter =
  | 'ALL'
  | 'ONLY_NON_ZERO';

export type VisitStatusTypeEnum =
  | 'ACTIVE'
  | 'COMPLETED'
  | 'LATE'
  | 'TODAY'
  | 'UNSCHEDULED'
  | 'UPCOMING';

export type VisitWaypointInput = {
  /** Metres. */
  accuracy?: number | null | undefined;
  fetchedAt?: string | null | undefined;
  lat: string;
  lng: string;
};

export type VisitQueryVariables = Exact<{
  visitId: string;
  canViewJobs: boolean;
  canViewClients: boolean;
  canViewInvoices: boolean;
  canViewJobNotes: boolean;
  canViewJobQuote: boolean;
  canViewJobForms: boolean;
  canViewPricing: boolean;
  isJobFormPrefetchEnabled: boolean;
  lineItemQuantityFilter: VisitLineItemQuantityFilter;
}>;


export type VisitQuery = { visit: { id: string, title: string | null, instructions: string | null, isComplete: boolean, completedAt: string | null, visitStatus: VisitStatusTypeEnum, startAt: string | null, endAt: string | null, allDay: boolean, actionsUponComplete: Array<VisitActionUponComplete>, incompleteJobFormsCount?: number, arrivalWindow: { id: string, startAt: string | null, duration: number, centeredOnStartTime: boolean } | null, visitClient: { role: string | null, isBillingContact: boolean, id: string, name: string, secondaryName: string | null, isCompany: boolean, phones?: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, contacts?: { nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> } }, visitProperty: { name: string | null, id: string, isBillingAddress: boolean, routingOrder: number | null, contacts?: { nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> }, address: { id: string, city: string | null, country: string | null, postalCode: string | null, province: string | null, street: string | null, street1: string | null, street2: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, job?: { id: string, title: string | null, jobNumber: number, jobStatus: JobStatusTypeEnum, completedAt: string | null, jobType: string | null, billingType: BillingStrategy, customFields: Array<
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
      >, quote?: { id: string, consumerFinancing: { offerValidUntil: string | null, isFinanced: boolean, approvedLoanAmount: number | null } | null } | null }, invoice?: { id: string } | null, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> }, timeSheetEntries: { nodes: Array<{ id: string, note: string | null, startAt: string, ticking: boolean, visitDurationTotal: number, finalDuration: number, approved: boolean, user: { id: string }, visit: { id: string } | null }> }, notes?: { totalCount: number, nodes: Array<
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      > }, jobForms?: { nodes: Array<{ requiredFieldsCount: number, id: string, name: string, sections?: { nodes: Array<{ key: string, label: string | null, sortOrder: number, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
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
                  > } }> } }> } }> }, jobFormSubmissions?: { nodes: Array<{ id: string, formId: string, formAttachmentId: string | null, createdAt: string | null, updatedAt: string, unansweredRequiredFieldsCount: number, sentOn: string | null, form: { id: string, name: string, createdAt: string | null, requiredFieldsCount: number, sections?: { nodes: Array<{ key: string, label: string | null, sortOrder: number, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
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
                    > } }> } }> } }, lastUpdatedBy: { id: string, name: { full: string } } | null, sentBy: { id: string, name: { full: string } } | null }> } } | null };

export type VisitCompleteMutationVariables = Exact<{
  visitId: string;
  canViewJobs: boolean;
  input: VisitCompleteInput;
}>;


export type VisitCompleteMutation = { data: { visit: { id: string, isComplete: boolean, visitStatus: VisitStatusTypeEnum, completedAt: string | null, job?: { id: string, jobStatus: JobStatusTypeEnum } } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type VisitUncompleteMutationVariables = Exact<{
  visitId: string;
  canViewJobs: boolean;
}>;


export type VisitUncompleteMutation = { data: { visit: { id: string, isComplete: boolean, visitStatus: VisitStatusTypeEnum, completedAt: string | null, job?: { id: string, jobStatus: JobStatusTypeEnum } } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type VisitCreateWaypointMutationVariables = Exact<{
  visitId: string;
  input: VisitWaypointInput;
}>;


export type VisitCreateWaypointMutation = { data: { userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type VisitEditMutationVariables = Exact<{
  visitId: string;
  attributes: VisitEditAttributes;
}>;


export type VisitEditMutation = { data: { visit: { id: string, title: string | null, isDefaultTitle: boolean, instructions: string | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type VisitDeleteMutationVariables = Exact<{
  visitIds: Array<string> | string;
}>;


export type VisitDeleteMutation = { data: { visits: Array<{ __typename: 'Visit', id: string }> | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type VisitDocument = TypedDocumentNode<VisitQuery, VisitQueryVariables>;
export type VisitCompleteDocument = TypedDocumentNode<VisitCompleteMutation, VisitCompleteMutationVariables>;
export type VisitUncompleteDocument = TypedDocumentNode<VisitUncompleteMutation, VisitUncompleteMutationVariables>;
export type VisitCreateWaypointDocument = TypedDocumentNode<VisitCreateWaypointMutation, VisitCreateWaypointMutationVariables>;
export type VisitEditDocument = TypedDocumentNode<VisitEditMutation, VisitEditMutationVariables>;
export type VisitDeleteDocument = TypedDocumentNode<VisitDeleteMutation, VisitDeleteMutationVariables>;