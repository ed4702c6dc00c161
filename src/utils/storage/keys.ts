/** Keys that several parts of the app read, some of them without any screen. */
export const SESSION_STORAGE_KEY = "@session";
export const USER_STORAGE_KEY = "@user";
export const USER_STORAGE_KEY_GQL = "@userGql";
export const ACCOUNT_STORAGE_KEY = "@account";
/** What the account may do, as the service said last: features and labs, flags and experiments. */
export const ACCOUNT_RIGHTS_STORAGE_KEY = "@accountRights";
/** Those features that the app asks for by key. */
export const ACCOUNT_FEATURES_STORAGE_KEY = "@accountFeatures";
export const FLAGS_STORAGE_KEY = "@flags";
/** The signed-in person's own profile and his company's details, as their forms showed them last. */
export const PROFILE_STORAGE_KEY = "@profile";
export const COMPANY_DETAILS_STORAGE_KEY = "@companyDetails";
/** What shows the signed-in person's own day. */
export const DAY_STORAGE_KEY = "@day";
/** Stands while the hours in it are older than the last clock. */
export const OLD_HOURS_STORAGE_KEY = "@oldHours";
/** How wrong the phone's clock is, where somebody has set it by hand. */
export const CLOCK_CORRECTION_KEY = "clockCorrection";
export const APP_LOCALE_LANGUAGE_KEY = "app locale language key";
export const TOVEL_RELEASE_TRACKING_KEY = "tovelReleaseTracked";

/** Which of two places in the phone's store for credentials holds the present ones. */
export const SECRETS_PLACE_KEY = "secretsPlace";

/** Begins the key of every write that waits for the service's answer. */
export const PERSISTED_OPERATION_PREFIX = "graphql-operation";

/** The ids of the notes that the service confirmed last. */
export const ANSWERED_NOTES_KEY = "answeredNotes";

/** Begins the key of every form draft and of the small settings kept beside them. */
export const KEY_PREFIX = "localCache";

/** The push topics that this phone still has to leave, and its present one. */
export const PUSH_TOPICS_KEY = "pushTopics";

/** Begins the key of each seller's last sale, which leads to its charge. */
export const LAST_SALE_PREFIX = "lastSale";

/** When this phone last asked whether somebody is to be asked for a review. */
export const LAST_REVIEW_ELIGIBLE_CHECK_STORAGE_KEY = "@lastReviewEligibleCheck";

/** Begins the key of what somebody chose to follow on the completion of a visit, until that is done. */
export const VISIT_CHOICE_PREFIX = "visitChoice";
