import type { FieldPolicy, FieldReadFunction, TypePolicies, TypePolicy } from "@apollo/client";
import { mergeConversations, mergeMessages } from "./mergeConversations";
import { mergeDeeply } from "./mergeDeeply";
import { mergeNewestFirst } from "./mergeNewestFirst";
import { mergeNotes, readNotes } from "./mergeNotes";
import { ownDayFetched, timeSheetListId } from "./timeSheetLists";

/** Merges incoming fields into the existing object, since screens request different fields of it. */
const mergedFields = { merge: true };
/** Replaces the existing value. */
const replacedValue = { merge: false };
/** An object without a cache id, stored inside its parent record. */
const withoutCacheId = (policy: TypePolicy): TypePolicy => ({ keyFields: false, ...policy });

/** Merged deeply: the list of conversations requests fewer fields of an image than the conversation does. */
const deeplyMerged: FieldPolicy = {
	merge: (existing, incoming) => mergeDeeply(existing, incoming),
};

/** Reads a reference to a deleted record as null. Otherwise the record that refers to it would be incomplete. */
const nullIfDeleted: FieldReadFunction = (existing, { canRead }) =>
	existing && !canRead(existing) ? null : existing;

const notes = { keyArgs: false as const, merge: mergeNotes, read: readNotes };

/** Looks a record up by id, so that one fetched by another query opens at once, and offline. */
const readById =
	(__typename: string): FieldReadFunction =>
	(existing, { args, toReference }) =>
		existing === undefined && args?.id ? toReference({ __typename, id: args.id }) : existing;

/** A field with its own `read` or `merge` ignores the arguments that its `keyArgs` don't name. */
const LIST_ARGUMENTS = ["filter", "first", "after", "last", "before", "sort"];

/**
 * Lists of time entries that change while the phone is offline have their own cache id. If they were part of the root
 * query, an optimistic change of a list would copy the whole root, and hide other screens' newer data until the write
 * is answered. When the service has returned the user's own day, `ownDayFetched` announces it.
 */
const timeSheetEntries: FieldPolicy = {
	keyArgs: LIST_ARGUMENTS,
	read: (existing, { args, toReference }) => {
		const id = timeSheetListId(args);
		if (existing !== undefined || !id) return existing;
		return toReference({ __typename: "TimeSheetEntryConnection", id });
	},
	merge(_, incoming, { args, toReference, extensions }) {
		const id = timeSheetListId(args);
		// A restored copy of the day isn't a result of the service.
		if (id?.startsWith("own") && !extensions?.isCopy) ownDayFetched.next();
		// The service has no such `id`. It only serves as the cache id.
		return id && incoming ? toReference({ ...incoming, id }, true) : incoming;
	},
};

export const typePolicies: TypePolicies = {
	Recipient: withoutCacheId(mergedFields),
	AiAssistantReferencedObject: withoutCacheId(replacedValue),
	SubmittedForm: withoutCacheId(mergedFields),
	FormSection: withoutCacheId(mergedFields),
	FormDateInput: withoutCacheId(mergedFields),
	FormMultipleChoice: withoutCacheId(mergedFields),
	FormTextInput: withoutCacheId(mergedFields),
	QuoteLayoutSections: withoutCacheId(mergedFields),
	QuoteReviewsSection: { fields: { reviews: replacedValue } },
	JobLineItem: withoutCacheId(replacedValue),
	// There may be a thousand notifications, on one screen only. Cached as records, they would take twice as long.
	ActivityFeedNotification: withoutCacheId(replacedValue),
	// The map's appointments belong to one query, for a day and the chosen team members.
	MapViewAppointment: withoutCacheId(replacedValue),
	MapViewAssignee: withoutCacheId(replacedValue),
	Client: { fields: { notes, contacts: mergedFields } },
	Property: { fields: { contacts: mergedFields } },
	Request: { fields: { notes, assessment: nullIfDeleted } },
	ScheduledInvoice: { fields: { invoice: nullIfDeleted } },
	Expense: { fields: { linkedJob: nullIfDeleted } },
	PaymentRecordInterface: { fields: { invoice: nullIfDeleted, quote: nullIfDeleted } },
	Job: {
		fields: {
			notes,
			quote: nullIfDeleted,
			request: nullIfDeleted,
			visitSchedule: mergedFields,
			visitsInfo: mergedFields,
			invoiceSchedule: mergedFields,
		},
	},
	Invoice: {
		fields: { notes, amounts: mergedFields, properties: mergedFields, taxDetails: replacedValue },
	},
	Quote: {
		fields: { notes, request: nullIfDeleted, amounts: mergedFields, taxDetails: mergedFields },
	},
	// Replaced, so that a time entry which the office deletes is gone here too.
	Visit: { fields: { notes, invoice: nullIfDeleted, timeSheetEntries: replacedValue } },
	TimeSheetEntry: { fields: { visit: nullIfDeleted, job: nullIfDeleted } },
	// A client may text from several numbers, so the client's id can't be the cache id.
	TextContact: withoutCacheId(mergedFields),
	Conversation: { fields: { messages: { keyArgs: ["first"], merge: mergeMessages } } },
	TextMessage: { fields: { images: deeplyMerged, files: deeplyMerged } },
	AiReceptionistSession: { fields: { sessionOrigin: mergedFields } },
	PropertyAddress: { fields: { coordinates: mergedFields } },
	User: {
		fields: {
			name: mergedFields,
			email: mergedFields,
			phone: mergedFields,
			contactInfo: mergedFields,
		},
	},
	Account: { fields: { companyDetails: mergedFields, currentUser: mergedFields } },
	Query: {
		fields: {
			activityFeedData: mergedFields,
			user: mergedFields,
			invoice: mergedFields,
			quote: mergedFields,
			users: mergedFields,
			account: mergedFields,
			aliasInformation: mergedFields,
			briskoPaymentsSettings: mergedFields,
			briskoPaymentsManagedAccount: mergedFields,
			moneyManagementAccount: mergedFields,
			briskoPaymentsFees: mergedFields,
			quoteTemplates: mergedFields,
			briskoPaymentsMobileSignUpProgress: mergedFields,
			accountPlanInfo: mergedFields,
			timeSheetEntries,
			scheduledItems: {
				// The list's name in the cache leaves out `@whole`, which is missing in copies that earlier versions stored.
				keyArgs: LIST_ARGUMENTS,
				// Such copies also have a total, which this version doesn't request: without this line, each would be warned about.
				merge: false,
			},
			conversations: { keyArgs: ["searchTerm", "filter"], merge: mergeConversations },
			mediaLibrary: { keyArgs: ["scope"], merge: mergeNewestFirst },
			assessment: { read: readById("Assessment") },
			request: { read: readById("Request") },
			task: { read: readById("Task") },
			visit: { read: readById("Visit") },
		},
	},
};
