import * as keys from "./keys";

/**
 * What stays on the phone after a logout. All else is deleted, so a new key is private unless it is listed here. Queued
 * forms and their files are stored elsewhere.
 */
const KEPT_KEYS: readonly string[] = [
	// Without this, a phone that signs out offline would go on receiving the last user's notifications.
	keys.PUSH_TOPICS_KEY,
	// Settings of the phone itself.
	keys.APP_LOCALE_LANGUAGE_KEY,
	keys.USUAL_READER_KEY,
	keys.CLOCK_CORRECTION_KEY,
	keys.CONFIG_VERSION_KEY,
	keys.DEFAULT_OMW_MINUTES_KEY,
	keys.MAP_APP_LAUNCH_BEHAVIOUR_KEY,
	keys.MODALITY_STORAGE_KEY,
	keys.SECRETS_PLACE_KEY,
	// What happens once on each phone.
	keys.EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING,
	keys.LAST_REVIEW_ELIGIBLE_CHECK_STORAGE_KEY,
	keys.ONBOARDING_KEY,
	keys.POS_SIGNUP_DEADLINE_KEY,
	keys.TOVEL_RELEASE_TRACKING_KEY,
	keys.WARNED_VERSION_KEY,
	// What the developers need.
	keys.EARLY_CRASH_KEY,
];
const KEPT_PREFIXES = [
	// Writes that the service hasn't confirmed yet. Each entry names its user and is only sent for that user.
	`${keys.PERSISTED_OPERATION_PREFIX}-`,
	// The next payment or save must first find out how the last one ended. Each entry names its user, as do the next ones.
	`${keys.UNCONFIRMED_REQUEST_PREFIX}:`,
	`${keys.LAST_SALE_PREFIX}:`,
	// Jobs that a worker wanted to close and bill.
	`${keys.VISIT_CHOICE_PREFIX}:`,
	// Forms that can't be saved offline are put aside as drafts, so these are often the only copy.
	`${keys.KEY_PREFIX}:`,
	// Prompts that have been answered.
	`${keys.EXPERIMENTAL_TOP_PRIORITY_KEY}-`,
	keys.DISMISSED_MARKETING_PREFIX,
	keys.DISMISSED_TASK_PREFIX,
	keys.LOCATION_TIMERS_OFFER_PREFIX,
	keys.SCHEDULE_TASK_PREFIX,
	keys.AMPLITUDE_PREFIX,
	keys.DEVELOPER_PREFIX,
];
const KEPT_SUFFIXES = [keys.HAS_SEEN_NOTIFICATION_PROMPT_KEY, keys.HAS_SEEN_BPAY_REMINDER_KEY];

export const isKeptAtLogout = (key: string): boolean =>
	KEPT_KEYS.includes(key) ||
	KEPT_PREFIXES.some((prefix) => key.startsWith(prefix)) ||
	KEPT_SUFFIXES.some((suffix) => key.endsWith(suffix)) ||
	key.includes(keys.VISITED_SCREEN_PART);
