import {
	ANSWERED_NOTES_KEY,
	APP_LOCALE_LANGUAGE_KEY,
	CLOCK_CORRECTION_KEY,
	KEY_PREFIX,
	LAST_REVIEW_ELIGIBLE_CHECK_STORAGE_KEY,
	LAST_SALE_PREFIX,
	PERSISTED_OPERATION_PREFIX,
	PUSH_TOPICS_KEY,
	SECRETS_PLACE_KEY,
	TOVEL_RELEASE_TRACKING_KEY,
	VISIT_CHOICE_PREFIX,
} from "./keys";
import type { Owner } from "./signedInOwner";

/** Begins the key of each trace: see `traces.ts`. */
export const TRACE_PREFIX = "paymentUnderWay";

const SITE_DRAFTS = new RegExp(`^${KEY_PREFIX}:.*:(JobFormEdit|NoteDraft)$`);

/**
 * What a logout leaves on the phone. Everything else goes, so that a new key is private until it is
 * listed here. Queued form submissions and their files have a store of their own.
 */
const SURVIVORS = [
	// Work that the service hasn't answered yet; each entry names its user and goes out only for him.
	new RegExp(`^${PERSISTED_OPERATION_PREFIX}-`),
	// The next payment or save must know first what became of the last one; each entry names its user.
	new RegExp(`^(${TRACE_PREFIX}|${LAST_SALE_PREFIX}):`),
	// A job that its worker wanted closed and billed; each entry names its user.
	new RegExp(`^${VISIT_CHOICE_PREFIX}:`),
	// Answers given on site, with a client's signature, and notes that found no place at the service, with their
	// photos: nobody can make them again. Each entry names its user.
	SITE_DRAFTS,
	// Ids only: a note that waits for its user must not be taken for an earlier one.
	new RegExp(`^${ANSWERED_NOTES_KEY}$`),
	// Without them a phone that signs out offline would go on getting the last user's news.
	new RegExp(`^${PUSH_TOPICS_KEY}$`),
	// Each user's own clocked-in flag, schedule choices and answered time-zone notice.
	new RegExp(
		`^${KEY_PREFIX}:.*(TimeSheetClockedInState|schedule|InconsistentTimezoneBannerClosed)$`,
	),
	// What belongs to the phone.
	new RegExp(`^(${APP_LOCALE_LANGUAGE_KEY}|${CLOCK_CORRECTION_KEY}|${SECRETS_PLACE_KEY})$`),
	new RegExp(`^${TOVEL_RELEASE_TRACKING_KEY}$`),
	new RegExp(`^${LAST_REVIEW_ELIGIBLE_CHECK_STORAGE_KEY}$`),
	/^(remoteConfig|amplitude):/,
	/^lastWords$/,
	/^warnUpgrade:/,
	/^posSignupDeadline$/,
	/^developer:/,
	// Prompts already answered.
	/@hasSeen/,
	/^@hasCompletedTopPriorityNavigation-/,
	/^@onboarding$/,
	/^@dismissedProductMarketingId-/,
	/^USER_VIEWED_/,
	/^hasClickedScheduleSetupTask-/,
	/^dismissed-/,
	/^BriskoPayments\w+-visited-/,
];

const DRAFTS = `${KEY_PREFIX}:`;

/** Each half-typed form waits for its writer, unless it is he who leaves. */
export function survivesLogout(key: string, leaving: Owner | undefined): boolean {
	const isOwn = leaving && key.startsWith(`${DRAFTS}${leaving.accountId}:${leaving.userId}:`);
	return SURVIVORS.some((pattern) => pattern.test(key)) || (key.startsWith(DRAFTS) && !isOwn);
}
