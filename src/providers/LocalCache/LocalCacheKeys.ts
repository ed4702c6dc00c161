import { KEY_PREFIX } from "@/utils/storage";

/** Keys of drafts and settings that are stored on the phone. */
export enum LocalCacheKeys {
	CLIENT_CREATE = "ClientCreate",
	JOB_CREATE = "JobCreate",
	TASK_CREATE = "TaskCreate",
	VISIT_CREATE = "VisitCreate",
	QUOTE_CREATE = "QuoteCreate",
	INVOICE_CREATE = "InvoiceCreate",
	TIME_SHEET_CLOCKED_IN_STATE = "TimeSheetClockedInState",
	EXPENSE_CREATE = "ExpenseCreate",
	/** For forms that store no draft. */
	INVALID = "invalid",
	INCONSISTENT_TIMEZONE_BANNER_CLOSED = "InconsistentTimezoneBannerClosed",
	SCHEDULE = "schedule",
	JOB_FORM_EDIT = "JobFormEdit",
	QUOTE_CHOICE_SET = "QuoteChoiceSet",
	NOTE_DRAFT = "NoteDraft",
	NOTE_EDIT = "NoteEdit",
	/** A conversation's unsent text. */
	UNSENT_TEXT = "unsentText",
	/** The related work with which the user shares new notes. */
	NOTE_LINKS = "LinkPreferences",
	/** Where the user's business is, if the user has another one with the same name. */
	FRANCHISE_PLACE = "franchisePlace",
	/** Whether the user has switched on location timers. */
	LOCATION_TIMERS = "locationTimers",
	/** The places that location timers watch, and on which side of them the phone was last. */
	WATCHED_VISITS = "watchedVisits",
	WATCHED_SIDES = "watchedSides",
}

interface KeyParts {
	accountId?: string;
	userId?: string;
	/** The id of the record that the data belongs to. */
	customId?: string;
}

/** Builds a storage key. Account, user and record are only part of it if the data belongs to them. */
export const generateLocalCacheKey = (
	key: LocalCacheKeys,
	{ accountId, userId, customId }: KeyParts = {},
): string => [KEY_PREFIX, accountId, userId, customId, key].filter(Boolean).join(":");

/** Joins the parts of a record's id. Undefined for other values. */
export function buildCustomId(id: unknown): string | undefined {
	if (Array.isArray(id)) return id.join(":");
	return typeof id === "string" ? id : undefined;
}
