import { KEY_PREFIX } from "@/utils/storage";

/** What is kept on the phone between two visits of a screen. */
export enum LocalCacheKeys {
	CLIENT_CREATE = "ClientCreate",
	JOB_CREATE = "JobCreate",
	TASK_CREATE = "TaskCreate",
	VISIT_CREATE = "VisitCreate",
	QUOTE_CREATE = "QuoteCreate",
	INVOICE_CREATE = "InvoiceCreate",
	TIME_SHEET_CLOCKED_IN_STATE = "TimeSheetClockedInState",
	EXPENSE_CREATE = "ExpenseCreate",
	/** No draft. */
	INVALID = "invalid",
	INCONSISTENT_TIMEZONE_BANNER_CLOSED = "InconsistentTimezoneBannerClosed",
	SCHEDULE = "schedule",
	JOB_FORM_EDIT = "JobFormEdit",
	QUOTE_CHOICE_SET = "QuoteChoiceSet",
	NOTE_DRAFT = "NoteDraft",
	NOTE_EDIT = "NoteEdit",
	/** Whether somebody wants the location timers. */
	LOCATION_TIMERS = "locationTimers",
}

interface KeyParts {
	accountId?: string;
	userId?: string;
	/** Tells apart what is kept for several objects. */
	customId?: string;
}

/** Where something is kept: each part of the key only where it belongs to one account, user or object. */
export const generateLocalCacheKey = (
	key: LocalCacheKeys,
	{ accountId, userId, customId }: KeyParts = {},
): string => [KEY_PREFIX, accountId, userId, customId, key].filter(Boolean).join(":");

/** An object's id, or the parts of one; anything else names nothing. */
export function buildCustomId(id: unknown): string | undefined {
	if (Array.isArray(id)) return id.join(":");
	return typeof id === "string" ? id : undefined;
}
