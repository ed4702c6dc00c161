/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type InvoiceStatusTypeEnum =
  | 'AWAITING_PAYMENT'
  | 'BAD_DEBT'
  | 'DRAFT'
  | 'PAID'
  | 'PAST_DUE'
  | 'SENT_NOT_DUE';

export type JobStatusTypeEnum =
  | 'action_required'
  | 'active'
  | 'archived'
  | 'late'
  | 'requires_invoicing'
  | 'today'
  | 'unscheduled'
  | 'upcoming';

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

export type WorkPropertyFragment = { id: string, address: { id: string, street: string | null } };

export type ClientRequestFragment = { id: string, updatedAt: string, requestStatus: RequestStatusTypeEnum, title: string | null, requestProperty: { id: string, address: { id: string, street: string | null } } | null };

export type ClientQuoteFragment = { id: string, updatedAt: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, quoteNumber: string, quoteAmounts?: { total: number }, quoteProperty: { id: string, address: { id: string, street: string | null } } | null };

export type ClientJobFragment = { id: string, updatedAt: string, jobStatus: JobStatusTypeEnum, title: string | null, jobNumber: number, total?: number | null, jobProperty: { id: string, address: { id: string, street: string | null } } | null };

export type ClientInvoiceFragment = { id: string, updatedAt: string, invoiceStatus: InvoiceStatusTypeEnum, subject: string | null, invoiceNumber: string, dueDate: string | null, invoiceAmounts?: { total: number, invoiceBalance: number }, properties: { totalCount: number, nodes: Array<{ id: string, address: { id: string, street: string | null } }> } };

export type ClientWorkFragment = { workObjects: { nodes: Array<
      | { __typename: 'Invoice', id: string, updatedAt: string, invoiceStatus: InvoiceStatusTypeEnum, subject: string | null, invoiceNumber: string, dueDate: string | null, invoiceAmounts?: { total: number, invoiceBalance: number }, properties: { totalCount: number, nodes: Array<{ id: string, address: { id: string, street: string | null } }> } }
      | { __typename: 'Job', id: string, updatedAt: string, jobStatus: JobStatusTypeEnum, title: string | null, jobNumber: number, total?: number | null, jobProperty: { id: string, address: { id: string, street: string | null } } | null }
      | { __typename: 'Quote', id: string, updatedAt: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, quoteNumber: string, quoteAmounts?: { total: number }, quoteProperty: { id: string, address: { id: string, street: string | null } } | null }
      | { __typename: 'Request', id: string, updatedAt: string, requestStatus: RequestStatusTypeEnum, title: string | null, requestProperty: { id: string, address: { id: string, street: string | null } } | null }
    > }, requests?: { nodes: Array<{ __typename: 'Request', id: string, updatedAt: string, requestStatus: RequestStatusTypeEnum, title: string | null, requestProperty: { id: string, address: { id: string, street: string | null } } | null }> }, quotes?: { nodes: Array<{ __typename: 'Quote', id: string, updatedAt: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, quoteNumber: string, quoteAmounts?: { total: number }, quoteProperty: { id: string, address: { id: string, street: string | null } } | null }> }, jobs?: { nodes: Array<{ __typename: 'Job', id: string, updatedAt: string, jobStatus: JobStatusTypeEnum, title: string | null, jobNumber: number, total?: number | null, jobProperty: { id: string, address: { id: string, street: string | null } } | null }> }, invoices?: { nodes: Array<{ __typename: 'Invoice', id: string, updatedAt: string, invoiceStatus: InvoiceStatusTypeEnum, subject: string | null, invoiceNumber: string, dueDate: string | null, invoiceAmounts?: { total: number, invoiceBalance: number }, properties: { totalCount: number, nodes: Array<{ id: string, address: { id: string, street: string | null } }> } }> } };

export type ClientQueryVariables = Exact<{
  clientId: string;
  queryWorkObjects: boolean;
  canViewClientNotes: boolean;
  canViewRequests: boolean;
  canViewQuotes: boolean;
  canViewJobs: boolean;
  canViewInvoices: boolean;
  canViewPricing: boolean;
  canViewSourceAttribution: boolean;
}>;


export type ClientQuery = { client: { id: string, secondaryName: string | null, isLead: boolean, balance?: number | null, name: string, firstName: string | null, lastName: string | null, companyName: string | null, isCompany: boolean, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, emails: Array<{ id: string, description: string | null, address: string, primary: boolean }>, properties: Array<{ id: string, isBillingAddress: boolean, name: string | null, routingOrder: number | null, taxRate: { id: string, name: string, label: string, tax: number } | null, customFields: Array<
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
      >, address: { id: string, city: string | null, country: string | null, postalCode: string | null, province: string | null, street: string | null, street1: string | null, street2: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null } }>, clientProperties: { nodes: Array<{ id: string, isBillingAddress: boolean, name: string | null, routingOrder: number | null, client: { id: string }, address: { id: string, city: string | null, country: string | null, postalCode: string | null, province: string | null, street: string | null, street1: string | null, street2: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null } }> }, contacts: { totalCount: number, nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> }, notes?: { totalCount: number, nodes: Array<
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
      > }, customFields: Array<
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
    >, sourceAttribution?: { attributionType: string | null, sourceText: string | null, metadata: unknown, source:
        | { __typename: 'Application', id: string }
        | { __typename: 'Client', id: string, name: string }
        | { __typename: 'CustomLeadSource', id: string, label: string }
       | null } | null, billingAddress: { id: string, name: string | null, street1: string | null, street2: string | null, city: string | null, province: string | null, postalCode: string | null, country: string | null, geoStatus: string | null, coordinates: { point: string } | null } | null } & { workObjects?: { nodes: Array<
        | { __typename: 'Invoice', id: string, updatedAt: string, invoiceStatus: InvoiceStatusTypeEnum, subject: string | null, invoiceNumber: string, dueDate: string | null, invoiceAmounts?: { total: number, invoiceBalance: number }, properties: { totalCount: number, nodes: Array<{ id: string, address: { id: string, street: string | null } }> } }
        | { __typename: 'Job', id: string, updatedAt: string, jobStatus: JobStatusTypeEnum, title: string | null, jobNumber: number, total?: number | null, jobProperty: { id: string, address: { id: string, street: string | null } } | null }
        | { __typename: 'Quote', id: string, updatedAt: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, quoteNumber: string, quoteAmounts?: { total: number }, quoteProperty: { id: string, address: { id: string, street: string | null } } | null }
        | { __typename: 'Request', id: string, updatedAt: string, requestStatus: RequestStatusTypeEnum, title: string | null, requestProperty: { id: string, address: { id: string, street: string | null } } | null }
      > }, requests?: { nodes: Array<{ __typename: 'Request', id: string, updatedAt: string, requestStatus: RequestStatusTypeEnum, title: string | null, requestProperty: { id: string, address: { id: string, street: string | null } } | null }> }, quotes?: { nodes: Array<{ __typename: 'Quote', id: string, updatedAt: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, quoteNumber: string, quoteAmounts?: { total: number }, quoteProperty: { id: string, address: { id: string, street: string | null } } | null }> }, jobs?: { nodes: Array<{ __typename: 'Job', id: string, updatedAt: string, jobStatus: JobStatusTypeEnum, title: string | null, jobNumber: number, total?: number | null, jobProperty: { id: string, address: { id: string, street: string | null } } | null }> }, invoices?: { nodes: Array<{ __typename: 'Invoice', id: string, updatedAt: string, invoiceStatus: InvoiceStatusTypeEnum, subject: string | null, invoiceNumber: string, dueDate: string | null, invoiceAmounts?: { total: number, invoiceBalance: number }, properties: { totalCount: number, nodes: Array<{ id: string, address: { id: string, street: string | null } }> } }> } } | null };

export type ClientWorkQueryVariables = Exact<{
  clientId: string;
  canViewRequests: boolean;
  canViewQuotes: boolean;
  canViewJobs: boolean;
  canViewInvoices: boolean;
  canViewPricing: boolean;
}>;


export type ClientWorkQuery = { client: { id: string, workObjects: { nodes: Array<
        | { __typename: 'Invoice', id: string, updatedAt: string, invoiceStatus: InvoiceStatusTypeEnum, subject: string | null, invoiceNumber: string, dueDate: string | null, invoiceAmounts?: { total: number, invoiceBalance: number }, properties: { totalCount: number, nodes: Array<{ id: string, address: { id: string, street: string | null } }> } }
        | { __typename: 'Job', id: string, updatedAt: string, jobStatus: JobStatusTypeEnum, title: string | null, jobNumber: number, total?: number | null, jobProperty: { id: string, address: { id: string, street: string | null } } | null }
        | { __typename: 'Quote', id: string, updatedAt: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, quoteNumber: string, quoteAmounts?: { total: number }, quoteProperty: { id: string, address: { id: string, street: string | null } } | null }
        | { __typename: 'Request', id: string, updatedAt: string, requestStatus: RequestStatusTypeEnum, title: string | null, requestProperty: { id: string, address: { id: string, street: string | null } } | null }
      > }, requests?: { nodes: Array<{ __typename: 'Request', id: string, updatedAt: string, requestStatus: RequestStatusTypeEnum, title: string | null, requestProperty: { id: string, address: { id: string, street: string | null } } | null }> }, quotes?: { nodes: Array<{ __typename: 'Quote', id: string, updatedAt: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, quoteNumber: string, quoteAmounts?: { total: number }, quoteProperty: { id: string, address: { id: string, street: string | null } } | null }> }, jobs?: { nodes: Array<{ __typename: 'Job', id: string, updatedAt: string, jobStatus: JobStatusTypeEnum, title: string | null, jobNumber: number, total?: number | null, jobProperty: { id: string, address: { id: string, street: string | null } } | null }> }, invoices?: { nodes: Array<{ __typename: 'Invoice', id: string, updatedAt: string, invoiceStatus: InvoiceStatusTypeEnum, subject: string | null, invoiceNumber: string, dueDate: string | null, invoiceAmounts?: { total: number, invoiceBalance: number }, properties: { totalCount: number, nodes: Array<{ id: string, address: { id: string, street: string | null } }> } }> } } | null };

export type ClientDocument = TypedDocumentNode<ClientQuery, ClientQueryVariables>;
export type ClientWorkDocument = TypedDocumentNode<ClientWorkQuery, ClientWorkQueryVariables>;