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

export type VisitActionUponComplete =
  | 'CLOSE_JOB'
  | 'CLOSE_JOB_INVOICE_LATER'
  | 'CLOSE_JOB_INVOICE_NOW'
  | 'INVOICE_LATER'
  | 'INVOICE_NOW'
  | 'LEAVE_JOB_OPEN';

export type VisitStatusTypeEnum =
  | 'ACTIVE'
  | 'COMPLETED'
  | 'LATE'
  | 'TODAY'
  | 'UNSCHEDULED'
  | 'UPCOMING';

export type VisitDetailsFragment = { id: string, title: string | null, instructions: string | null, isComplete: boolean, completedAt: string | null, visitStatus: VisitStatusTypeEnum, startAt: string | null, endAt: string | null, allDay: boolean, actionsUponComplete: Array<VisitActionUponComplete>, incompleteJobFormsCount?: number, createdBy?: { id: string, name: { full: string } } | null, arrivalWindow: { id: string, startAt: string | null, duration: number, centeredOnStartTime: boolean } | null, visitClient: { id: string, name: string, secondaryName: string | null, isCompany: boolean, phones?: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, visitProperty: { name: string | null, id: string, isBillingAddress: boolean, routingOrder: number | null, address: { id: string, city: string | null, country: string | null, postalCode: string | null, province: string | null, street: string | null, street1: string | null, street2: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null, assignedUsers: { nodes: Array<{ id: string, name: { full: string } }> }, job?: { id: string, title: string | null, jobNumber: number, jobStatus: JobStatusTypeEnum, quote?: { id: string } | null }, invoice?: { id: string } | null, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean }> }, timeSheetEntries: { nodes: Array<{ id: string, note: string | null, startAt: string, ticking: boolean, visitDurationTotal: number, finalDuration: number, approved: boolean, user: { id: string }, visit: { id: string } | null }> }, notes?: { totalCount: number, nodes: Array<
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
