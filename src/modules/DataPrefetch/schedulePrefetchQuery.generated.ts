/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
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

export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

export type RequestStatusTypeEnum =
  | 'ARCHIVED'
  | 'ASSESSMENT_COMPLETED'
  | 'COMPLETED'
  | 'CONVERTED'
  | 'NEW'
  | 'OVERDUE'
  | 'TODAY'
  | 'UNSCHEDULED'
  | 'UPCOMING';

export type SubmissionSourceType =
  | 'EXTERNAL_REQUEST'
  | 'INTERNAL';

export type VisitActionUponComplete =
  | 'CLOSE_JOB'
  | 'CLOSE_JOB_INVOICE_LATER'
  | 'CLOSE_JOB_INVOICE_NOW'
  | 'INVOICE_LATER'
  | 'INVOICE_NOW'
  | 'LEAVE_JOB_OPEN';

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

export type SchedulePrefetchQueryVariables = Exact<{
  assignedTo?: Array<string> | string | null | undefined;
  startAt: string;
  endAt: string;
  authenticatedUserId: string;
  isPrefetch?: boolean | null | undefined;
  canViewJobs: boolean;
  canViewClients: boolean;
  canViewInvoices: boolean;
  canViewJobNotes: boolean;
  canViewJobQuote: boolean;
  canViewJobForms: boolean;
  canViewPricing: boolean;
  canViewQuotes: boolean;
  canViewRequests: boolean;
  canViewRequestNotes: boolean;
  includeLatestTimeSheetEntry?: boolean | null | undefined;
  isJobFormPrefetchEnabled?: boolean | null | undefined;
  lineItemQuantityFilter?: VisitLineItemQuantityFilter | null | undefined;
}>;


export type SchedulePrefetchQuery = { timeSheetEntries?: { nodes: Array<{ id: string, ticking: boolean, finalDuration: number, visitDurationTotal: number, startAt: string, user: { id: string }, visit: { id: string } | null }> }, scheduledItems: { totalCount: number, nodes: Array<
      | { __typename: 'Assessment', id: string, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, assessmentProperty: { id: string, routingOrder: number | null, address: { id: string, street: string | null } } | null, assessmentClient: { id: string, name: string } | null, request?: { id: string, createdAt: string, requestStatus: RequestStatusTypeEnum, title: string | null, assessment: { id: string, startAt: string | null, endAt: string | null, allDay: boolean, title: string | null, instructions: string | null, isComplete: boolean, overrideOrder: number | null, isDefaultTitle: boolean, assignedUsers: { nodes: Array<{ id: string, fullName: string }> }, bookingConfirmation: { id: string, createdAt: string } | null, createdBy: { id: string } | null, jobForms: { nodes: Array<{ id: string, name: string }> } } | null, client: { id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, secondaryName: string | null, isCompany: boolean, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, contacts: { nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> } }, notes?: { totalCount: number, nodes: Array<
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
            > }, property: { id: string, name: string | null, contacts: { nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> }, address: { id: string, street: string | null, street1: string | null, street2: string | null, postalCode: string | null, province: string | null, city: string | null, country: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null, app: { id: string, name: string, logoUrl: string | null } | null, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { url: string | null, fileSize: number | null, fileName: string | null, contentType: string | null, thumbnailUrl: string | null, key: string | null } | null }> }, requestDetails: { source: SubmissionSourceType | null, formId: string | null, id: string, form: { id: string, createdAt: string | null, updatedAt: string | null, name: string, requiredFieldsCount: number, sections: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<{ key: string, label: string | null, sortOrder: number, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
                      | { __typename: 'FormAttachmentsInput', key: string, attachmentLimit: number | null, label: string | null, sortOrder: number, type: string, isRequired: boolean, attachments: { totalCount: number, nodes: Array<{ id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                      | { __typename: 'FormAutocompleteInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, autocompleteAnswer: string | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                      | { __typename: 'FormDateInput', dateAnswer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                      | { __typename: 'FormMultipleChoice', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, options: { nodes: Array<{ label: string, value: string }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                      | { __typename: 'FormNumber', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, numberAnswer: number | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                      | { __typename: 'FormSignatureInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, signature: { id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } } | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                      | { __typename: 'FormTextInput', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    > }, itemGroups: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<{ key: string, label: string | null, sortOrder: number, style: { answerSeparators: string | null, hideLabelOnEdit: boolean | null } | null, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
                          | { __typename: 'FormAttachmentsInput', key: string, attachmentLimit: number | null, label: string | null, sortOrder: number, type: string, isRequired: boolean, attachments: { totalCount: number, nodes: Array<{ id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                          | { __typename: 'FormAutocompleteInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, autocompleteAnswer: string | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                          | { __typename: 'FormDateInput', dateAnswer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                          | { __typename: 'FormMultipleChoice', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, options: { nodes: Array<{ label: string, value: string }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                          | { __typename: 'FormNumber', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, numberAnswer: number | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                          | { __typename: 'FormSignatureInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, signature: { id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } } | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                          | { __typename: 'FormTextInput', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                        > } }> } }> } } | null } | null, quotes?: { nodes: Array<{ id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, amounts?: { total: number } }> }, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> } } }
      | { __typename: 'Event', id: string, title: string | null, description: string | null, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, recurringSummary: string | null, isComplete: boolean, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> } }
      | { __typename: 'Task', id: string, overrideOrder: number | null, isDefaultTitle: boolean, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, isRecurring: boolean, allDay: boolean, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, recurrenceSchedule: { friendly: string, calendarRule: string | null } | null, taskClient: { id: string, name: string, secondaryName: string | null, isCompany: boolean, phones?: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> } | null, taskProperty: { name: string | null, id: string, isBillingAddress: boolean, routingOrder: number | null, address: { id: string, street: string | null, street1: string | null, street2: string | null, postalCode: string | null, province: string | null, city: string | null, country: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null }
      | { __typename: 'Visit', id: string, overrideOrder: number | null, isDefaultTitle: boolean, title: string | null, instructions: string | null, isComplete: boolean, completedAt: string | null, visitStatus: VisitStatusTypeEnum, startAt: string | null, endAt: string | null, allDay: boolean, actionsUponComplete: Array<VisitActionUponComplete>, incompleteJobFormsCount?: number, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, createdBy?: { id: string, name: { full: string } } | null, arrivalWindow: { id: string, startAt: string | null, duration: number, centeredOnStartTime: boolean } | null, visitClient: { id: string, name: string, secondaryName: string | null, isCompany: boolean, phones?: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, visitProperty: { name: string | null, id: string, isBillingAddress: boolean, routingOrder: number | null, address: { id: string, street: string | null, street1: string | null, street2: string | null, postalCode: string | null, province: string | null, city: string | null, country: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null, job?: { id: string, title: string | null, jobNumber: number, jobStatus: JobStatusTypeEnum, quote?: { id: string } | null }, invoice?: { id: string } | null, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean }> }, timeSheetEntries: { nodes: Array<{ id: string, note: string | null, startAt: string, ticking: boolean, visitDurationTotal: number, finalDuration: number, approved: boolean, user: { id: string }, visit: { id: string } | null }> }, notes?: { totalCount: number, nodes: Array<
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
          > }, jobForms?: { nodes: Array<{ id: string, name: string }> }, jobFormSubmissions?: { nodes: Array<{ id: string, formId: string, lastUpdatedBy: { id: string } | null, form: { id: string, name: string } }> } }
    >, pageInfo: { endCursor: string | null, startCursor: string | null, hasNextPage: boolean } } };

export type VisitPrefetchFragment = { overrideOrder: number | null, isDefaultTitle: boolean, id: string, title: string | null, instructions: string | null, isComplete: boolean, completedAt: string | null, visitStatus: VisitStatusTypeEnum, startAt: string | null, endAt: string | null, allDay: boolean, actionsUponComplete: Array<VisitActionUponComplete>, incompleteJobFormsCount?: number, createdBy?: { id: string, name: { full: string } } | null, arrivalWindow: { id: string, startAt: string | null, duration: number, centeredOnStartTime: boolean } | null, visitClient: { id: string, name: string, secondaryName: string | null, isCompany: boolean, phones?: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, visitProperty: { name: string | null, id: string, isBillingAddress: boolean, routingOrder: number | null, address: { id: string, street: string | null, street1: string | null, street2: string | null, postalCode: string | null, province: string | null, city: string | null, country: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, job?: { id: string, title: string | null, jobNumber: number, jobStatus: JobStatusTypeEnum, quote?: { id: string } | null }, invoice?: { id: string } | null, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean }> }, timeSheetEntries: { nodes: Array<{ id: string, note: string | null, startAt: string, ticking: boolean, visitDurationTotal: number, finalDuration: number, approved: boolean, user: { id: string }, visit: { id: string } | null }> }, notes?: { totalCount: number, nodes: Array<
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
    > }, jobForms?: { nodes: Array<{ id: string, name: string }> }, jobFormSubmissions?: { nodes: Array<{ id: string, formId: string, lastUpdatedBy: { id: string } | null, form: { id: string, name: string } }> } };

export type TaskPrefetchFragment = { overrideOrder: number | null, isDefaultTitle: boolean, id: string, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, isRecurring: boolean, allDay: boolean, recurrenceSchedule: { friendly: string, calendarRule: string | null } | null, taskClient: { id: string, name: string, secondaryName: string | null, isCompany: boolean, phones?: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> } | null, taskProperty: { name: string | null, id: string, isBillingAddress: boolean, routingOrder: number | null, address: { id: string, street: string | null, street1: string | null, street2: string | null, postalCode: string | null, province: string | null, city: string | null, country: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> } };

export type AssessmentPrefetchFragment = { id: string, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, assessmentProperty: { id: string, routingOrder: number | null, address: { id: string, street: string | null } } | null, assessmentClient: { id: string, name: string } | null, request?: { id: string, createdAt: string, requestStatus: RequestStatusTypeEnum, title: string | null, assessment: { id: string, startAt: string | null, endAt: string | null, allDay: boolean, title: string | null, instructions: string | null, isComplete: boolean, overrideOrder: number | null, isDefaultTitle: boolean, assignedUsers: { nodes: Array<{ id: string, fullName: string }> }, bookingConfirmation: { id: string, createdAt: string } | null, createdBy: { id: string } | null, jobForms: { nodes: Array<{ id: string, name: string }> } } | null, client: { id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, secondaryName: string | null, isCompany: boolean, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, contacts: { nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> } }, notes?: { totalCount: number, nodes: Array<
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
      > }, property: { id: string, name: string | null, contacts: { nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> }, address: { id: string, street: string | null, street1: string | null, street2: string | null, postalCode: string | null, province: string | null, city: string | null, country: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null, app: { id: string, name: string, logoUrl: string | null } | null, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { url: string | null, fileSize: number | null, fileName: string | null, contentType: string | null, thumbnailUrl: string | null, key: string | null } | null }> }, requestDetails: { source: SubmissionSourceType | null, formId: string | null, id: string, form: { id: string, createdAt: string | null, updatedAt: string | null, name: string, requiredFieldsCount: number, sections: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<{ key: string, label: string | null, sortOrder: number, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
                | { __typename: 'FormAttachmentsInput', key: string, attachmentLimit: number | null, label: string | null, sortOrder: number, type: string, isRequired: boolean, attachments: { totalCount: number, nodes: Array<{ id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                | { __typename: 'FormAutocompleteInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, autocompleteAnswer: string | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                | { __typename: 'FormDateInput', dateAnswer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                | { __typename: 'FormMultipleChoice', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, options: { nodes: Array<{ label: string, value: string }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                | { __typename: 'FormNumber', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, numberAnswer: number | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                | { __typename: 'FormSignatureInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, signature: { id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } } | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                | { __typename: 'FormTextInput', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
              > }, itemGroups: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<{ key: string, label: string | null, sortOrder: number, style: { answerSeparators: string | null, hideLabelOnEdit: boolean | null } | null, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
                    | { __typename: 'FormAttachmentsInput', key: string, attachmentLimit: number | null, label: string | null, sortOrder: number, type: string, isRequired: boolean, attachments: { totalCount: number, nodes: Array<{ id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    | { __typename: 'FormAutocompleteInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, autocompleteAnswer: string | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    | { __typename: 'FormDateInput', dateAnswer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    | { __typename: 'FormMultipleChoice', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, options: { nodes: Array<{ label: string, value: string }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    | { __typename: 'FormNumber', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, numberAnswer: number | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    | { __typename: 'FormSignatureInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, signature: { id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } } | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    | { __typename: 'FormTextInput', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                  > } }> } }> } } | null } | null, quotes?: { nodes: Array<{ id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, amounts?: { total: number } }> }, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> } } };

export type EventPrefetchFragment = { id: string, title: string | null, description: string | null, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, recurringSummary: string | null, isComplete: boolean };
