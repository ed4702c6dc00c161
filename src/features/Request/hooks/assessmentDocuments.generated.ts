/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * Both keys may be left out, so an empty object already satisfies this type. The request the
 * assessment belongs to is not part of it: the create mutation takes an id next to this input, not
 * inside it.
 */
export type AssessmentCreateInput = {
  /**
   * Accepts null as well as undefined, and the two travel differently: JSON serialisation drops an
   * undefined key but sends null, so the server can tell a field that was not mentioned from one
   * set to null.
   */
  instructions?: string | null | undefined;
  /**
   * Groups the times, the assignees and the notify flag one level down. The edit mutation has no
   * such group and takes its times and users as top-level variables, so an object built for one
   * call does not fit the other.
   */
  schedule?: AssessmentScheduleAttributes | null | undefined;
};

/**
 * Each key is optional on its own, so the compiler accepts an end without a start, or a start
 * later than the end. Code that fills this object has to keep the pair consistent itself.
 */
export type AssessmentScheduleAttributes = {
  /**
   * Takes a DateTimeAttributes object, whereas the assessment in the mutation result carries endAt
   * as a string or null. A value read back from a result must be split into its parts before it
   * can be sent again.
   */
  endAt?: DateTimeAttributes | null | undefined;
  /**
   * Exists only on the create path; the edit mutation's variables have no counterpart. False is an
   * explicit answer, while null or a missing key leaves the choice unstated, so a truthiness test
   * would merge three different inputs into two.
   */
  notifyTeam?: boolean | null | undefined;
  /**
   * Independent of endAt as far as the type goes. Leaving time out of the object names a whole day
   * and no clock time, which differs from leaving startAt itself out or passing null.
   */
  startAt?: DateTimeAttributes | null | undefined;
  /**
   * User ids, in array form only. The edit mutation's assignedUsers also admits a bare string, so
   * a value typed for that variable cannot be passed here until it is wrapped in an array. An
   * empty array is valid and is not the same input as null.
   */
  teamMemberIdsToAssign?: Array<string> | null | undefined;
};

/** A moment as somebody chose it: a day of the calendar, and the time on the zone's clock if it has one. */
export type DateTimeAttributes = {
  /**
   * The one required part. A moment without a day cannot be expressed, so the lack of a moment is
   * represented by null or undefined in place of the whole object, not by an object with its
   * fields left out.
   */
  date: string;
  /** HH:mm */
  time?: string | null | undefined;
  /**
   * Optional even when time is given. A time of 09:30 without a timezone is only a reading on a
   * clock and does not fix an instant: 09:30 in one zone and 09:30 in another can be hours apart.
   * Callers that know the zone should pass it along with the time.
   */
  timezone?: string | null | undefined;
};

/**
 * Input of the job forms mutation. It holds form ids alone; the names come back in the mutation
 * result, where each jobForms node pairs an id with a name.
 */
export type FormAttachmentInput = {
  /**
   * Required and not nullable, so having no forms is written as an empty array. A single id still
   * needs its array: one form with id f1 is sent as a list of one element.
   */
  formIds: Array<string>;
};

/**
 * These values are lower case with underscores, unlike the upper-case members of the quote and
 * request statuses below. Comparison is case sensitive, so 'archived' here never equals 'ARCHIVED'
 * there, and a lookup table or label map shared between the three would miss. It types jobStatus
 * on the jobs nodes of the create and edit results.
 */
export type JobStatusTypeEnum =
  | 'action_required'
  | 'active'
  | 'archived'
  | 'late'
  | 'requires_invoicing'
  | 'today'
  | 'unscheduled'
  | 'upcoming';

/**
 * Types the category of each line item in the create and edit results. The field is not nullable
 * there, so a two-way branch on it covers each line item.
 */
export type ProductsAndServicesCategory =
  | 'PRODUCT'
  | 'SERVICE';

/**
 * Types quoteStatus on the quotes nodes. ARCHIVED and CONVERTED are also request statuses, and
 * TypeScript compares string literals by value, so a variable narrowed to one of those two can be
 * assigned to either type without an error. Keep track of which record a status came from.
 */
export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

/**
 * Types requestStatus, which the create, edit and delete mutations return beside the assessment
 * data, so a caller can refresh the status from the same response. ASSESSMENT_COMPLETED and
 * COMPLETED are separate members: a check for finished work that tests only one of them misses the
 * other. The job forms mutation does not return the status.
 */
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

/**
 * Types requestDetails.source, which may be null, and requestDetails may itself be null. A caller
 * therefore has three outcomes to handle besides the two members' own branches: no details,
 * details with no source, or a known source.
 */
export type SubmissionSourceType =
  | 'EXTERNAL_REQUEST'
  | 'INTERNAL';

/**
 * Exact copies the keys with their optional markers unchanged, and no key here is optional, so a
 * caller must supply all six. The payload goes in input, while the four canView booleans sit
 * outside it because they concern which parts of the response are asked for, not what is stored on
 * the assessment.
 */
export type AssessmentCreateMutationVariables = Exact<{
  /**
   * A plain string, like the other ids in these types. The compiler cannot tell a request id from
   * an assessment id, so passing the wrong kind builds without complaint; the job forms and delete
   * mutations spell out the kind in their variable names, but this one does not.
   */
  id: string;
  /**
   * Required even when there is nothing to set, in which case an empty object is enough, because
   * both of its keys are optional.
   */
  input: AssessmentCreateInput;
  /**
   * Goes with the notes key of the result, which is typed as possibly absent. Absent differs from
   * empty: an undefined notes says nothing about how many notes exist, while a totalCount of 0
   * says there are none.
   */
  canViewRequestNotes: boolean;
  /**
   * Goes with the optional jobs key of the result. The variable is required and does not accept
   * null, so a permission that is still loading has to be resolved to true or false before the
   * mutation can be called.
   */
  canViewJobs: boolean;
  /**
   * Goes with the money fields: unitCost, unitPrice and cost on line items, amounts on quotes and
   * total on jobs. The last two are nested in lists that are optional themselves. With
   * canViewQuotes true and this false, the quotes arrive with number, status and title but no
   * amounts; with canViewQuotes false, there is no quotes list to look in.
   */
  canViewPricing: boolean;
  /**
   * Goes with the optional quotes key of the result. Readers should fall back when the key is
   * undefined, for example by treating it as nothing to show, and not assume that nodes is there.
   */
  canViewQuotes: boolean;
}>;


/**
 * The outer key is itself called data, and Apollo also puts a mutation's result under data, so the
 * request is read from result.data.data.request. A call that resolves may still carry entries in
 * userErrors, and request can be null, so check both before using it. Form items occur at two
 * depths, directly in a section and inside its itemGroups; a walk must visit both. Switch on
 * __typename to find the answer: text and multiple choice use answer, while the others use
 * autocompleteAnswer, dateAnswer, numberAnswer, signature or attachments.
 */
export type AssessmentCreateMutation = { data: { request: { id: string, createdAt: string, requestStatus: RequestStatusTypeEnum, title: string | null, assessment: { id: string, startAt: string | null, endAt: string | null, allDay: boolean, title: string | null, instructions: string | null, isComplete: boolean, overrideOrder: number | null, isDefaultTitle: boolean, assignedUsers: { nodes: Array<{ id: string, fullName: string }> }, bookingConfirmation: { id: string, createdAt: string } | null, createdBy: { id: string } | null, jobForms: { nodes: Array<{ id: string, name: string }> } } | null, client: { id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, secondaryName: string | null, isCompany: boolean, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, contacts: { nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> } }, notes?: { totalCount: number, nodes: Array<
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
        > }, property: { id: string, name: string | null, contacts: { nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> }, address: { id: string, street: string | null, street1: string | null, street2: string | null, postalCode: string | null, province: string | null, city: string | null, country: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null, app: { id: string, name: string, logoUrl: string | null } | null, lineItems: { nodes: Array<{ unitCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> }, requestDetails: { source: SubmissionSourceType | null, formId: string | null, id: string, form: { id: string, createdAt: string | null, updatedAt: string | null, name: string, requiredFieldsCount: number, sections: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<{ key: string, label: string | null, sortOrder: number, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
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
                    > } }> } }> } } | null } | null, quotes?: { nodes: Array<{ id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, amounts?: { total: number } }> }, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

/**
 * Unlike the create variables, the editable fields lie flat beside the id with no input wrapper.
 * Exact keeps their optional markers, so a caller may send only what changed, for example the id,
 * new instructions and the four flags. The flags remain required on each call.
 */
export type AssessmentEditMutationVariables = Exact<{
  /**
   * Not optional, since it selects the record to change. Its type is a bare string, so the
   * compiler does not check which kind of record the id belongs to.
   */
  id: string;
  /**
   * Undefined leaves the key out of the JSON body, whereas null and an empty string are both sent
   * as values. Choose deliberately between them when a user empties the text box, because only the
   * latter two tell the server anything about this field.
   */
  instructions?: string | null | undefined;
  /**
   * The same parts-based form that creation uses inside schedule, here at the top level. The
   * string startAt from an earlier result does not satisfy this type and has to be converted
   * first.
   */
  startAt?: DateTimeAttributes | null | undefined;
  /**
   * Separate from startAt, so the type allows sending one without the other. When moving an
   * assessment, a caller that sends only a new start has given the server no new end, and the
   * request itself does not show that the two still fit together.
   */
  endAt?: DateTimeAttributes | null | undefined;
  /**
   * A bare string is allowed because GraphQL coerces a single value given for a list into a list
   * of one, so u1 and an array holding u1 mean the same to the server. Code that reads this
   * variable must not assume an array: the length of the string u1 is 2, while the length of the
   * array is 1.
   */
  assignedUsers?: Array<string> | string | null | undefined;
  /**
   * Required here as in creation, because this mutation returns the same wide selection of the
   * request. Use the same permission values for both calls, so that what the screen can read does
   * not depend on which one ran last.
   */
  canViewRequestNotes: boolean;
  /**
   * When the jobs key is present, its nodes may still lack total, which belongs to the pricing
   * flag. Treat the list and the amounts in it as two separate checks.
   */
  canViewJobs: boolean;
  /**
   * The line item prices can be undefined or null. Undefined means the field was not in the
   * response, and null means that it was and had no value. A loose comparison with null catches
   * both, while falling back to 0 would display a price that nobody entered.
   */
  canViewPricing: boolean;
  /**
   * Has no effect on the rest of the request: client, property, line items and form details are
   * not optional keys in the result, although property and requestDetails may be null.
   */
  canViewQuotes: boolean;
}>;


/**
 * Has the same shape as the create result, so a reader written for one accepts the other. The five
 * note variants are alike and need no narrowing. A note's createdBy, however, has no __typename:
 * test for name or fullName with the in operator, and allow for an object with neither and for
 * null. Phones differ by owner: the client's are a plain array, while a contact's are wrapped in
 * nodes. The pageInfo objects hold two booleans and no cursor, so they reveal that items were left
 * out but not where to continue.
 */
export type AssessmentEditMutation = { data: { request: { id: string, createdAt: string, requestStatus: RequestStatusTypeEnum, title: string | null, assessment: { id: string, startAt: string | null, endAt: string | null, allDay: boolean, title: string | null, instructions: string | null, isComplete: boolean, overrideOrder: number | null, isDefaultTitle: boolean, assignedUsers: { nodes: Array<{ id: string, fullName: string }> }, bookingConfirmation: { id: string, createdAt: string } | null, createdBy: { id: string } | null, jobForms: { nodes: Array<{ id: string, name: string }> } } | null, client: { id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, secondaryName: string | null, isCompany: boolean, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, contacts: { nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> } }, notes?: { totalCount: number, nodes: Array<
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
        > }, property: { id: string, name: string | null, contacts: { nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> }, address: { id: string, street: string | null, street1: string | null, street2: string | null, postalCode: string | null, province: string | null, city: string | null, country: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null, app: { id: string, name: string, logoUrl: string | null } | null, lineItems: { nodes: Array<{ unitCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> }, requestDetails: { source: SubmissionSourceType | null, formId: string | null, id: string, form: { id: string, createdAt: string | null, updatedAt: string | null, name: string, requiredFieldsCount: number, sections: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<{ key: string, label: string | null, sortOrder: number, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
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
                    > } }> } }> } } | null } | null, quotes?: { nodes: Array<{ id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, amounts?: { total: number } }> }, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> } } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

/**
 * Takes no canView flags, because the result is limited to the assessment's forms and holds none
 * of the optional sections that the flags go with.
 */
export type RequestEditJobFormsMutationVariables = Exact<{
  /**
   * The id of the request, although the forms come back under its assessment. A caller holding
   * only the assessment needs the id of the request around it.
   */
  requestId: string;
  /**
   * Wrapped in an object, so the ids are passed as input.formIds and not as a top-level list.
   */
  input: FormAttachmentInput;
}>;


/**
 * Returns just enough to update the form list: the two ids and the id and name of each form. By
 * default Apollo's cache merges objects by type name and id, so other fields already cached for
 * the request stay as they were. Both request and assessment can be null, so reading jobForms
 * takes two null checks, and userErrors has to be looked at separately.
 */
export type RequestEditJobFormsMutation = { data: { request: { id: string, assessment: { id: string, jobForms: { nodes: Array<{ id: string, name: string }> } } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

/**
 * The smallest variable set of the four mutations. The request is not named here; the response
 * supplies it.
 */
export type AssessmentDeleteMutationVariables = Exact<{
  /**
   * The id of the assessment itself, in contrast to the job forms mutation, which is given the
   * request's id. Both are strings, so swapping them is not a compile error.
   */
  assessmentId: string;
}>;


/**
 * deletedAssessment spells out __typename along with id, and those two are what Apollo's default
 * cache key is made of: id 42 gives Assessment:42, enough to evict the entry. The request comes
 * back with its status and with an assessment that may be null, so a response can express that
 * none is left. deletedAssessment is nullable too, so its presence should be checked before
 * removing anything from the cache.
 */
export type AssessmentDeleteMutation = { data: { deletedAssessment: { __typename: 'Assessment', id: string } | null, request: { id: string, requestStatus: RequestStatusTypeEnum, assessment: { id: string } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

/**
 * Ties the result and variable types to one document type, result first and variables second, so
 * Apollo's hooks can infer both from the document passed in. As a type alias it disappears when
 * compiled and cannot be handed to a hook as a value.
 */
export type AssessmentCreateDocument = TypedDocumentNode<AssessmentCreateMutation, AssessmentCreateMutationVariables>;
/**
 * Differs from the create document in its variables, not in the shape of its result. Passing a
 * create-style input object to a mutation typed with this one is therefore rejected at the
 * variables.
 */
export type AssessmentEditDocument = TypedDocumentNode<AssessmentEditMutation, AssessmentEditMutationVariables>;
/**
 * Gives callers the narrow forms-only result, so reading something like requestStatus from this
 * mutation's response is a compile error and not an undefined at run time.
 */
export type RequestEditJobFormsDocument = TypedDocumentNode<RequestEditJobFormsMutation, RequestEditJobFormsMutationVariables>;
/**
 * Lets a cache update callback see deletedAssessment with its literal type name, so the key for
 * eviction can be built from typed fields without a cast.
 */
export type AssessmentDeleteDocument = TypedDocumentNode<AssessmentDeleteMutation, AssessmentDeleteMutationVariables>;
