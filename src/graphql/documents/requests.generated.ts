/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * Input for recording one waypoint, passed as the input variable of
 * AssessmentCreateWaypointMutation. It carries no assessment id, because the id travels beside it
 * as a separate variable. It is also mixed in its number formats: the two coordinates are strings
 * while accuracy is a number, so numeric readings must be converted before they fit.
 */
export type AssessmentWaypointInput = {
  /**
   * May be left out, null or undefined, so a caller with no reading need not invent a number. JSON
   * serialization drops undefined but sends null as an explicit null. Zero is a valid number here,
   * so a truthiness test would wrongly discard it.
   */
  accuracy?: number | null | undefined;
  /**
   * A string, not a number: a reading of 49.25 has to be passed as "49.25", and passing the bare
   * number is a compile error. The type accepts any string, so an empty or malformed one is not
   * caught here.
   */
  lat: string;
  /**
   * Same string form as lat. Since both are plain strings, swapping the two values compiles
   * without complaint, so set them by name from a clearly labelled source.
   */
  lng: string;
};

/**
 * Job statuses are lower-case with underscores, unlike the other enums here, which are upper-case.
 * A comparison must use the exact spelling: 'archived' is a job status, while 'ARCHIVED' belongs
 * to quotes and requests. As a union of string literals it leaves nothing at run time, so code
 * that needs to loop over the statuses must keep its own list.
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
 * Each line item carries exactly one of these and the field is never null, so a two-way branch on
 * it covers the typed cases. A switch with an exhaustive check will stop compiling if a further
 * category is added to the union.
 */
export type ProductsAndServicesCategory =
  | 'PRODUCT'
  | 'SERVICE';

/**
 * Used by the quotes nested in the overview card, tab and view fragments. 'ARCHIVED' and
 * 'CONVERTED' also occur in RequestStatusTypeEnum, and TypeScript compares literal unions by their
 * text, so a value narrowed to one of those two fits either type. Keep quote and request statuses
 * in clearly named variables, because the compiler will not separate them at that point.
 */
export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

/**
 * The status of the request itself, not of its assessment. A request has a single status at a
 * time, so for instance 'OVERDUE' and 'UNSCHEDULED' cannot both be reported. The archive,
 * unarchive, complete and uncomplete mutations all return a fresh value of this type, so callers
 * can read the new status from the response instead of working it out locally.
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
 * Read through requestDetails.source, which may also be null. Code that branches on it therefore
 * has three cases to handle, and testing only for 'INTERNAL' would put a null source in the same
 * branch as 'EXTERNAL_REQUEST'.
 */
export type SubmissionSourceType =
  | 'EXTERNAL_REQUEST'
  | 'INTERNAL';

/**
 * The title key is present but may be null, so display code needs a fallback. The other request
 * fragments that select both id and title, such as the header, tab and view, are structurally
 * assignable to this one and can be passed wherever it is expected.
 */
export type RequestTitleFragment = { id: string, title: string | null };

/**
 * The two times are nullable independently of each other, so a start without an end is a legal
 * shape and each needs its own check. allDay is never null, even when both times are, so false
 * alone does not prove that a timed slot exists. The times arrive as strings and must be parsed
 * before any date arithmetic.
 */
export type AssessmentScheduleDateDetailsFragment = { id: string, startAt: string | null, endAt: string | null, allDay: boolean };

/**
 * The nodes lists are never null, so nobody assigned shows up as an empty array: test
 * assignedUsers.nodes.length, not the object, which is truthy either way. bookingConfirmation and
 * createdBy use null for absence instead. Assigned users carry just an id here, which is enough to
 * compare with a known user id but not to show a name.
 */
export type AssessmentActionsFragment = { id: string, assignedUsers: { nodes: Array<{ id: string }> }, bookingConfirmation: { id: string, createdAt: string } | null, createdBy: { id: string } | null, jobForms: { nodes: Array<{ id: string, name: string }> } };

/**
 * Both property and assessment may be null while client is always there. Once assessment has been
 * checked for null, it has the same shape as AssessmentActionsFragment and can be handed straight
 * to code written for that type. A request with no assessment must be handled before anything such
 * as jobForms is read from it.
 */
export type RequestActionsFragment = { id: string, requestStatus: RequestStatusTypeEnum, client: { id: string }, property: { id: string } | null, assessment: { id: string, assignedUsers: { nodes: Array<{ id: string }> }, bookingConfirmation: { id: string, createdAt: string } | null, createdBy: { id: string } | null, jobForms: { nodes: Array<{ id: string, name: string }> } } | null };

/**
 * Holds everything RequestActionsFragment needs, so a header value can also be passed to code
 * typed for request actions. Its assessment likewise satisfies both the schedule and the action
 * fragments, but it has no title or isComplete. Null checks are layered: property may be null,
 * address is present whenever property is, and coordinates may again be null inside the address. A
 * property can therefore have an address to print but no position to place on a map.
 */
export type RequestHeaderFragment = { id: string, createdAt: string, requestStatus: RequestStatusTypeEnum, title: string | null, client: { id: string, name: string }, property: { id: string, name: string | null, address: { id: string, street: string | null, street1: string | null, street2: string | null, postalCode: string | null, province: string | null, city: string | null, country: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null } } | null, assessment: { id: string, startAt: string | null, endAt: string | null, allDay: boolean, assignedUsers: { nodes: Array<{ id: string }> }, bookingConfirmation: { id: string, createdAt: string } | null, createdBy: { id: string } | null, jobForms: { nodes: Array<{ id: string, name: string }> } } | null };

/**
 * Unlike the action fragments, this one selects fullName for assigned users, so it can show names,
 * but it has no booking confirmation, creator or job forms. overrideOrder is a nullable number:
 * compare it with null, because a truthiness test would treat an order of 0 as unset. It also
 * contains all the fields of AssessmentScheduleDateDetailsFragment and can be passed where that is
 * expected.
 */
export type RequestAssessmentFragment = { id: string, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, assignedUsers: { nodes: Array<{ id: string, fullName: string }> } };

/**
 * Both requestDetails and form may be null. Sections hold items in two places, directly and inside
 * itemGroups, so a walk must visit both: 2 direct items plus one group of 3 makes 5. Switch on
 * __typename before reading an answer, as its field differs: answer, autocompleteAnswer,
 * dateAnswer, numberAnswer, attachments or signature. A numberAnswer of 0 is a real answer. Lists
 * can be partial, so check hasNextPage or totalCount before treating nodes as complete. Items have
 * a key but no id.
 */
export type RequestDetailsFragment = { requestDetails: { source: SubmissionSourceType | null, formId: string | null, id: string, form: { id: string, createdAt: string | null, updatedAt: string | null, name: string, requiredFieldsCount: number, sections: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<{ key: string, label: string | null, sortOrder: number, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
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
                > } }> } }> } } | null } | null };

/**
 * The quotes and jobs keys are optional, so each may be undefined, which is different from an
 * empty nodes list: undefined means the data was not supplied, empty means there are none. Totals
 * sit in different places: a quote keeps its total under an optional amounts object, while a job
 * has it directly and it may be missing or null. Read them as quote.amounts?.total and job.total,
 * and do not show a missing total as 0. The address has no country here, so it cannot stand in for
 * the header's address.
 */
export type RequestOverviewCardFragment = { id: string, title: string | null, client: { id: string, name: string, secondaryName: string | null, isCompany: boolean }, property: { id: string, name: string | null, address: { id: string, street: string | null, street1: string | null, street2: string | null, city: string | null, province: string | null, postalCode: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null } & { quotes?: { nodes: Array<{ id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, amounts?: { total: number } }> } } & { jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> } };

/**
 * unitCost, unitPrice and cost can each be absent or null, so any sum must decide what to do with
 * gaps: quantity 3 with unitPrice undefined gives NaN, not 0. The quantity itself is never null.
 * An image is optional as a whole, and even a present image may lack a thumbnailUrl, so fall back
 * to url.
 */
export type RequestLineItemsFragment = { id: string, lineItems: { nodes: Array<{ unitCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } };

/**
 * Combines the title, assessment, details, overview card and line item selections in one flat
 * object, so a tab value can be passed to code typed for any of those request fragments. A field
 * added to one of them has to appear here too for that to keep compiling. requestStatus is not
 * selected, so a tab value does not satisfy RequestActionsFragment. As on the overview card,
 * quotes and jobs may be undefined, and the form's questions are again split between direct items
 * and item groups.
 */
export type RequestTabFragment = { id: string, title: string | null, app: { id: string, name: string, logoUrl: string | null } | null, assessment: { id: string, title: string | null, instructions: string | null, isComplete: boolean, startAt: string | null, endAt: string | null, allDay: boolean, overrideOrder: number | null, isDefaultTitle: boolean, assignedUsers: { nodes: Array<{ id: string, fullName: string }> } } | null, requestDetails: { source: SubmissionSourceType | null, formId: string | null, id: string, form: { id: string, createdAt: string | null, updatedAt: string | null, name: string, requiredFieldsCount: number, sections: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<{ key: string, label: string | null, sortOrder: number, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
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
                > } }> } }> } } | null } | null, client: { id: string, name: string, secondaryName: string | null, isCompany: boolean }, property: { id: string, name: string | null, address: { id: string, street: string | null, street1: string | null, street2: string | null, city: string | null, province: string | null, postalCode: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } } | null, quotes?: { nodes: Array<{ id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, amounts?: { total: number } }> }, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> }, lineItems: { nodes: Array<{ unitCost?: number | null, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } };

/**
 * Narrower than RequestLineItemsFragment: it has neither the request id nor unitCost. A caller
 * that needs to know which request the items belong to must carry the id separately. Because
 * unitCost is optional in the plural form, a single node from here still type-checks where a node
 * from there is expected, and its unitCost then reads as undefined with no compile error.
 */
export type RequestLineItemFragment = { lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> } };

/**
 * Contacts come from two lists, one under client and one under property, and the second is
 * unreachable when property is null. Nothing in the types prevents the same contact id from
 * occurring in both, so merge by id if duplicates matter. The client has name fields here but no
 * phones of its own. For each phone, friendly is always present while normalizedPhoneNumber may be
 * null, so check it, along with smsAllowed, before building a message or a dial target.
 */
export type RequestOmwContactsFragment = { client: { firstName: string | null, lastName: string | null, name: string, role: string | null, isBillingContact: boolean, contacts: { nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> } }, property: { contacts: { nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> } } | null };

/**
 * The widest request shape: it satisfies the header, actions, tab and contacts fragments too, so
 * one loaded value can feed them all. The client's own phones are a plain array, whereas a
 * contact's phones sit under nodes. notes may be undefined, and has a totalCount but no pageInfo:
 * 30 with 20 nodes means 10 were not returned. Notes carry no __typename, so use linkedTo to see
 * what they are attached to. A note's createdBy may have name, fullName, neither, or be null, so
 * test with the in operator.
 */
export type RequestViewFragment = { id: string, createdAt: string, requestStatus: RequestStatusTypeEnum, title: string | null, assessment: { id: string, startAt: string | null, endAt: string | null, allDay: boolean, title: string | null, instructions: string | null, isComplete: boolean, overrideOrder: number | null, isDefaultTitle: boolean, assignedUsers: { nodes: Array<{ id: string, fullName: string }> }, bookingConfirmation: { id: string, createdAt: string } | null, createdBy: { id: string } | null, jobForms: { nodes: Array<{ id: string, name: string }> } } | null, client: { id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, secondaryName: string | null, isCompany: boolean, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, contacts: { nodes: Array<{ id: string, name: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean, phones: { nodes: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }> }, emails: { nodes: Array<{ id: string, description: string | null, address: string, primary: boolean }> } }> } }, notes?: { totalCount: number, nodes: Array<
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
                > } }> } }> } } | null } | null, quotes?: { nodes: Array<{ id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, title: string | null, amounts?: { total: number } }> }, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> } };

/**
 * Exact maps the keys one for one, so requestId stays required and the mutation cannot be called
 * through these types without variables.
 */
export type RequestArchiveMutationVariables = Exact<{
  /**
   * A plain string, so the compiler cannot tell a request id from an assessment, client or
   * property id. Take it from the request object's own id.
   */
  requestId: string;
}>;


/**
 * The root field is itself called data, so with Apollo the payload is read as result.data?.data. A
 * rejected archive can still resolve normally, with the reason in userErrors, so check that list
 * as well as thrown errors. request may be null. When it is present, its id lets Apollo's default
 * normalized cache write the new requestStatus to the stored request, so other views reading that
 * entry update without a refetch. Dropping id from the selection would lose that.
 */
export type RequestArchiveMutation = { data: { request: { requestStatus: RequestStatusTypeEnum, id: string } | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

/**
 * Structurally the same as the archive variables, so the compiler accepts either one for the
 * other. The document chosen, not the variables, decides which way the request moves.
 */
export type RequestUnarchiveMutationVariables = Exact<{
  /**
   * The id of the request to bring back, needed even though no target status is sent: these
   * variables offer no way to choose the resulting status.
   */
  requestId: string;
}>;


/**
 * Read requestStatus from the response and do not assume a fixed value after unarchiving, since
 * the type allows any of the request statuses. The shape matches the archive result, so one
 * handler can serve both: check that data is not null, then userErrors, then request.
 */
export type RequestUnarchiveMutation = { data: { request: { requestStatus: RequestStatusTypeEnum, id: string } | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

/**
 * Completion is addressed through the assessment and not the request, so a caller holding just a
 * request must first check that its assessment is not null.
 */
export type AssessmentCompleteMutationVariables = Exact<{
  /**
   * Must be assessment.id. Passing the surrounding request's id compiles, as both are strings, but
   * names the wrong kind of object.
   */
  assessmentId: string;
}>;


/**
 * Returns two linked objects: the assessment with its new isComplete, and the request with its
 * current status. Both include an id, so Apollo's default normalized cache can refresh each entry
 * from one response, keeping the completion mark and the status badge in step. If assessment is
 * null there is no request to read either, since it is nested inside. The type does not make
 * assessment and userErrors exclusive, so check the errors even when an assessment came back.
 */
export type AssessmentCompleteMutation = { data: { assessment: { id: string, isComplete: boolean, request: { requestStatus: RequestStatusTypeEnum, id: string } } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

/**
 * Undoing completion is a separate operation, not a boolean flag on the complete mutation, so a
 * toggle has to pick the document from the current isComplete before it sends these variables.
 */
export type AssessmentUncompleteMutationVariables = Exact<{
  /**
   * The same assessment id as for completing. A toggle can reuse one variables object for both
   * directions, because the two types are identical in shape.
   */
  assessmentId: string;
}>;


/**
 * Mirrors the complete result, which lets a shared handler process both. Trust the returned
 * isComplete instead of assuming false, and take the request status from here too, since the
 * status held before completion may no longer apply.
 */
export type AssessmentUncompleteMutation = { data: { assessment: { id: string, isComplete: boolean, request: { requestStatus: RequestStatusTypeEnum, id: string } } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

/**
 * Both variables are required, and the waypoint values are nested under input instead of being
 * spread beside the id. A valid call looks like { assessmentId: "a1", input: { lat: "49.25", lng:
 * "-123.1" } }, with accuracy left out.
 */
export type AssessmentCreateWaypointMutationVariables = Exact<{
  /**
   * Ties the waypoint to its assessment. It belongs at this level, as the input type has no field
   * for it and an object literal that put it there would be rejected.
   */
  assessmentId: string;
  /**
   * The object itself may not be null or omitted, and it needs both coordinates, so a caller
   * without a position has to skip the mutation and not send a partial one.
   */
  input: AssessmentWaypointInput;
}>;


/**
 * Neither the waypoint nor the assessment is returned, so there is nothing here for the cache to
 * merge and any screen listing waypoints must refresh by other means. Success can be inferred only
 * from a payload that is not null and has an empty userErrors list. An optional chain such as
 * data?.userErrors.length gives undefined for a null payload, which is falsy just like 0, so test
 * for null separately.
 */
export type AssessmentCreateWaypointMutation = { data: { userErrors: Array<{ path: Array<string>, message: string }> } | null };

/**
 * Pairs the result type with the variables type, in that order, so that Apollo can infer both from
 * the document. This is a type alias and not a value: it cannot be passed to useMutation by
 * itself, and a parsed document has to be given this type.
 */
export type RequestArchiveDocument = TypedDocumentNode<RequestArchiveMutation, RequestArchiveMutationVariables>;
/**
 * Structurally interchangeable with the archive document type, so giving this type to the archive
 * document's value would compile. The pairing of value and type has to be checked by name.
 */
export type RequestUnarchiveDocument = TypedDocumentNode<RequestUnarchiveMutation, RequestUnarchiveMutationVariables>;
/**
 * Inferring from this type makes assessmentId a checked variable and gives the nested request
 * status its union type, so callers need no explicit generics or casts.
 */
export type AssessmentCompleteDocument = TypedDocumentNode<AssessmentCompleteMutation, AssessmentCompleteMutationVariables>;
/**
 * Identical in shape to the complete document type, which lets a toggle hold either document in
 * one variable, but also means a mix-up between them would not show at compile time.
 */
export type AssessmentUncompleteDocument = TypedDocumentNode<AssessmentUncompleteMutation, AssessmentUncompleteMutationVariables>;
/**
 * Unlike the other four documents, its variables include a nested input object, so its type is not
 * interchangeable with theirs and a wrong pairing is reported by the compiler when variables are
 * passed.
 */
export type AssessmentCreateWaypointDocument = TypedDocumentNode<AssessmentCreateWaypointMutation, AssessmentCreateWaypointMutationVariables>;
