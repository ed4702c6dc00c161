import type { FieldPolicy, FieldReadFunction, TypePolicies, TypePolicy } from "@apollo/client";
import { joinInDepth, mergeConversations, mergeMessages } from "./mergeConversations";
import { mergeNewestFirst } from "./mergeNewestFirst";
import { mergeNotes, readNotes } from "./mergeNotes";
import { ownDayAnswered, timeSheetListId } from "./timeSheetLists";

/** Merges incoming fields into the existing object. */
const merged = { merge: true };
/** Replaces the existing value. */
const replaced = { merge: false };
/** An object without a cache id, stored inside its parent record. */
const inside = (policy: TypePolicy): TypePolicy => ({ keyFields: false, ...policy });

/** Merged deeply: the list of conversations requests fewer fields of an image than the conversation does. */
const inDepth: FieldPolicy = {
	merge: (held, incoming) => joinInDepth(held, incoming),
};

/** Reads a reference to a deleted record as null. Otherwise the record that refers to it would be incomplete. */
const ifHeld: FieldReadFunction = (held, { canRead }) => (held && !canRead(held) ? null : held);

const notes = { keyArgs: false as const, merge: mergeNotes, read: readNotes };

/** Looks a record up by id, so that one fetched by another query opens at once, and offline. */
const lookedUp =
	(__typename: string): FieldReadFunction =>
	(held, { args, toReference }) =>
		held === undefined && args?.id ? toReference({ __typename, id: args.id }) : held;

/**
 * Lists of time entries that change while the phone is offline have their own cache id. If they were part of the root
 * query, an optimistic change of a list would copy the whole root, and hide other screens' newer data until the write
 * is answered.
 */
const timeSheetEntries: FieldPolicy = {
	// A field with its own `read` or `merge` ignores arguments that `keyArgs` doesn't name.
	keyArgs: ["filter", "first", "after", "last", "before", "sort"],
	read: (held, { args, toReference }) => {
		const id = timeSheetListId(args);
		return held === undefined && id
			? toReference({ __typename: "TimeSheetEntryConnection", id })
			: held;
	},
	merge(_, incoming, { args, toReference, extensions }) {
		const id = timeSheetListId(args);
		// A restored copy of the day isn't an answer of the service.
		if (id?.startsWith("own") && !extensions?.isCopy) ownDayAnswered.next();
		// The service has no such `id`. It only serves as the cache id.
		return id && incoming ? toReference({ ...incoming, id }, true) : incoming;
	},
};

export const typePolicies: TypePolicies = {
	Recipient: inside(merged),
	AiAssistantReferencedObject: inside(replaced),
	SubmittedForm: inside(merged),
	FormSection: inside(merged),
	FormDateInput: inside(merged),
	FormMultipleChoice: inside(merged),
	FormTextInput: inside(merged),
	QuoteLayoutSections: inside(merged),
	QuoteReviewsSection: { fields: { reviews: replaced } },
	JobLineItem: inside(replaced),
	// There may be a thousand notifications, on one screen only. Cached as records, they would take twice as long.
	ActivityFeedNotification: inside(replaced),
	// The map's appointments belong to one query, for a day and the chosen team members.
	MapViewAppointment: inside(replaced),
	MapViewAssignee: inside(replaced),
	Client: { fields: { notes, contacts: merged } },
	Property: { fields: { contacts: merged } },
	Request: { fields: { notes, assessment: ifHeld } },
	ScheduledInvoice: { fields: { invoice: ifHeld } },
	Expense: { fields: { linkedJob: ifHeld } },
	PaymentRecordInterface: { fields: { invoice: ifHeld, quote: ifHeld } },
	// Merged, since screens request different fields of these objects.
	Job: {
		fields: {
			notes,
			quote: ifHeld,
			request: ifHeld,
			visitSchedule: merged,
			visitsInfo: merged,
			invoiceSchedule: merged,
		},
	},
	Invoice: { fields: { notes, amounts: merged, properties: merged, taxDetails: replaced } },
	Quote: { fields: { notes, request: ifHeld, amounts: merged, taxDetails: merged } },
	// Replaced, so that a time entry which the office deletes is gone here too.
	Visit: { fields: { notes, invoice: ifHeld, timeSheetEntries: replaced } },
	TimeSheetEntry: { fields: { visit: ifHeld, job: ifHeld } },
	// A client may text from several numbers, so the client's id can't be the cache id.
	TextContact: inside(merged),
	Conversation: { fields: { messages: { keyArgs: ["first"], merge: mergeMessages } } },
	TextMessage: { fields: { images: inDepth, files: inDepth } },
	AiReceptionistSession: { fields: { sessionOrigin: merged } },
	PropertyAddress: { fields: { coordinates: merged } },
	// Merged, as above.
	User: { fields: { name: merged, email: merged, phone: merged, contactInfo: merged } },
	Account: { fields: { companyDetails: merged, currentUser: merged } },
	Query: {
		fields: {
			activityFeedData: merged,
			user: merged,
			invoice: merged,
			quote: merged,
			users: merged,
			account: merged,
			aliasInformation: merged,
			briskoPaymentsSettings: merged,
			briskoPaymentsManagedAccount: merged,
			moneyManagementAccount: merged,
			briskoPaymentsFees: merged,
			quoteTemplates: merged,
			briskoPaymentsMobileSignUpProgress: merged,
			accountPlanInfo: merged,
			timeSheetEntries,
			scheduledItems: {
				// The list's name in the cache leaves out `@whole`, which is missing in copies that earlier versions stored.
				keyArgs: ["filter", "first", "after", "last", "before", "sort"],
				// Such copies also have a total, which this version doesn't request: without this line, each would be warned about.
				merge: false,
			},
			conversations: { keyArgs: ["searchTerm", "filter"], merge: mergeConversations },
			mediaLibrary: { keyArgs: ["scope"], merge: mergeNewestFirst },
			assessment: { read: lookedUp("Assessment") },
			request: { read: lookedUp("Request") },
			task: { read: lookedUp("Task") },
			visit: { read: lookedUp("Visit") },
		},
	},
};
