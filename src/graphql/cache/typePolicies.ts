import type { FieldPolicy, FieldReadFunction, TypePolicies, TypePolicy } from "@apollo/client";
import { joinInDepth, mergeConversations, mergeMessages } from "./mergeConversations";
import { mergeNewestFirst } from "./mergeNewestFirst";
import { mergeNotes, readNotes } from "./mergeNotes";
import { ownDayAnswered, timeSheetListId } from "./timeSheetLists";

/** What arrives is laid over what is held. */
const merged = { merge: true };
/** What arrives takes the place of what is held. */
const replaced = { merge: false };
/** Without an identity of its own: it lives and ends with the record that holds it. */
const inside = (policy: TypePolicy): TypePolicy => ({ keyFields: false, ...policy });

/** The list of conversations asks for less of a picture than the conversation itself. */
const inDepth: FieldPolicy = {
	merge: (held, incoming) => joinInDepth(held, incoming),
};

/** A deleted record, which the phone no longer holds, is none: what refers to it would seem incomplete. */
const ifHeld: FieldReadFunction = (held, { canRead }) => (held && !canRead(held) ? null : held);

const notes = { keyArgs: false as const, merge: mergeNotes, read: readNotes };

/** A record that another screen has fetched already opens at once, and offline. */
const lookedUp =
	(__typename: string): FieldReadFunction =>
	(held, { args, toReference }) =>
		held === undefined && args?.id ? toReference({ __typename, id: args.id }) : held;

/**
 * Lists of time entries that change while the phone is offline have an identity of their own. Held
 * inside the root, a write that waits would freeze the whole root with its list: what any other screen
 * fetched anew would stay hidden until the service has answered the write.
 */
const timeSheetEntries: FieldPolicy = {
	// With functions of its own a field counts as one for all arguments, unless they are named.
	keyArgs: ["filter", "first", "after", "last", "before", "sort"],
	read: (held, { args, toReference }) => {
		const id = timeSheetListId(args);
		return held === undefined && id
			? toReference({ __typename: "TimeSheetEntryConnection", id })
			: held;
	},
	merge(_, incoming, { args, toReference, extensions }) {
		const id = timeSheetListId(args);
		// What the phone has kept of the day is no answer of the service.
		if (id?.startsWith("own") && !extensions?.isCopy) ownDayAnswered.next();
		// Its own id is no field of the service's; it only names the place.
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
	// A thousand entries, which no other screen shows: as records they take the phone twice as long.
	ActivityFeedNotification: inside(replaced),
	// Of one day and the people chosen for it.
	MapViewAppointment: inside(replaced),
	MapViewAssignee: inside(replaced),
	Client: { fields: { notes, contacts: merged } },
	Property: { fields: { contacts: merged } },
	Request: { fields: { notes, assessment: ifHeld } },
	// Screens ask for different parts of these.
	Job: { fields: { notes, visitSchedule: merged, visitsInfo: merged, invoiceSchedule: merged } },
	Invoice: { fields: { notes, amounts: merged, properties: merged, taxDetails: replaced } },
	Quote: { fields: { notes, amounts: merged, taxDetails: merged } },
	// Replaced, so that a time entry which the office deletes is gone here too.
	Visit: { fields: { notes, timeSheetEntries: replaced } },
	TimeSheetEntry: { fields: { visit: ifHeld, job: ifHeld } },
	// One client may text from several numbers.
	TextContact: inside(merged),
	Conversation: { fields: { messages: { keyArgs: ["first"], merge: mergeMessages } } },
	TextMessage: { fields: { images: inDepth, files: inDepth } },
	AiReceptionistSession: { fields: { sessionOrigin: merged } },
	PropertyAddress: { fields: { coordinates: merged } },
	// Screens ask for different parts of them.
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
			conversations: { keyArgs: ["searchTerm", "filter"], merge: mergeConversations },
			mediaLibrary: { keyArgs: ["scope"], merge: mergeNewestFirst },
			assessment: { read: lookedUp("Assessment") },
			request: { read: lookedUp("Request") },
			task: { read: lookedUp("Task") },
			visit: { read: lookedUp("Visit") },
		},
	},
};
