/** Storage keys that several parts of the app read, some of them without a screen. */
export const SESSION_STORAGE_KEY = "@session";
export const USER_STORAGE_KEY = "@user";
export const USER_STORAGE_KEY_GQL = "@userGql";
export const ACCOUNT_STORAGE_KEY = "@account";
/** The account's features and labs, flags and experiments, as the service last returned them. */
export const ACCOUNT_RIGHTS_STORAGE_KEY = "@accountRights";
/** The features that the app looks up by key. */
export const ACCOUNT_FEATURES_STORAGE_KEY = "@accountFeatures";
/** Whether the business uses job forms. */
export const JOB_FORMS_STORAGE_KEY = "@jobForms";
export const FLAGS_STORAGE_KEY = "@flags";
/** The signed-in user's profile and company details, as their forms last showed them. */
export const PROFILE_STORAGE_KEY = "@profile";
export const COMPANY_DETAILS_STORAGE_KEY = "@companyDetails";
/** The answers that show the signed-in user's day. */
export const DAY_STORAGE_KEY = "@day";
/** Set while the hours in that day are older than the last clock-in or clock-out. */
export const OLD_HOURS_STORAGE_KEY = "@oldHours";
/** The error of the phone's clock, if the user has set it by hand. */
export const CLOCK_CORRECTION_KEY = "clockCorrection";
export const APP_LOCALE_LANGUAGE_KEY = "app locale language key";
export const TOVEL_RELEASE_TRACKING_KEY = "tovelReleaseTracked";

/** Which of two places in the phone's store for credentials is in use. */
export const SECRETS_PLACE_KEY = "secretsPlace";

/** Prefix of the key of each payment that holds money on a card, in the phone's store for credentials. */
export const HELD_MONEY_PREFIX = "heldMoney:";

/** Prefix of the key of every write that waits for the service's answer. */
export const PERSISTED_OPERATION_PREFIX = "graphql-operation";

/** Prefix of the key of everything that `LocalCacheKeys` names. */
export const KEY_PREFIX = "localCache";
/**
 * The drafts and small settings that the app keeps for a user. They outlive a logout. Any other name counts as left over
 * from an earlier version, and is deleted when a form opens.
 */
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

/** The phone's current push topic, and those it still has to leave. */
export const PUSH_TOPICS_KEY = "pushTopics";

/** The serial number of the card reader that took this phone's last payment. */
export const USUAL_READER_KEY = "cardReader";

/** Prefix of the key of each seller's last sale, which identifies its charge. */
export const LAST_SALE_PREFIX = "lastSale";

/** When this phone last asked the service whether to prompt for a review. */
export const LAST_REVIEW_ELIGIBLE_CHECK_STORAGE_KEY = "@lastReviewEligibleCheck";

/** Prefix of the key of what the user chose to happen after a visit's completion. Deleted when that is done. */
export const VISIT_CHOICE_PREFIX = "visitChoice";

/** Prefix of the key of each record of a request without a response; see `unconfirmedRequests.ts`. */
export const UNCONFIRMED_REQUEST_PREFIX = "paymentUnderWay";

/** What the phone's users have chosen for this phone. */
export const DEFAULT_OMW_MINUTES_KEY = "defaultOnMyWayMinutes";
export const MAP_APP_LAUNCH_BEHAVIOUR_KEY = "mapAppLaunchBehaviour";
export const MODALITY_STORAGE_KEY = "BriskoAI.modality";

/** Notices to all phones, which are sent only once: both their type and the key of their list. */
export const EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING = "out-of-band-mobile-messaging";
/** Until when an installed app leads to the sign-up for the point of sale. */
export const POS_SIGNUP_DEADLINE_KEY = "posSignupDeadline";

/** The app's version when it last fetched its remote configuration, and when it last warned of its age. */
export const CONFIG_VERSION_KEY = "remoteConfig:lastAppVersionSeen";
export const WARNED_VERSION_KEY = "warnUpgrade:lastAppVersionSeen";

/** The error that crashed the app at its last start. */
export const EARLY_CRASH_KEY = "lastWords";
/** Prefixes of what the product analytics and the developers' switches store. */
export const AMPLITUDE_PREFIX = "amplitude:";
export const DEVELOPER_PREFIX = "developer:";

/** Prompts that have been answered. Where several users have their own, this is a part of the key. */
export const ONBOARDING_KEY = "@onboarding";
export const HAS_SEEN_NOTIFICATION_PROMPT_KEY = "@hasSeenNotificationPrompt";
export const HAS_SEEN_BPAY_REMINDER_KEY = "@hasSeenBPayAutoenableReminderContentOverlay";
export const EXPERIMENTAL_TOP_PRIORITY_KEY = "@hasCompletedTopPriorityNavigation";
export const DISMISSED_MARKETING_PREFIX = "@dismissedProductMarketingId-";
export const LOCATION_TIMERS_OFFER_PREFIX = "USER_VIEWED_";
export const SCHEDULE_TASK_PREFIX = "hasClickedScheduleSetupTask-";
export const DISMISSED_TASK_PREFIX = "dismissed-";
export const VISITED_SCREEN_PART = "-visited-";
