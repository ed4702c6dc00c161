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

/** Prefix of the key of every form draft, and of small settings stored beside them. */
export const KEY_PREFIX = "localCache";

/** The phone's current push topic, and those it still has to leave. */
export const PUSH_TOPICS_KEY = "pushTopics";

/** The serial number of the card reader that took this phone's last payment. */
export const CARD_READER_KEY = "cardReader";

/** Prefix of the key of each seller's last sale, which identifies its charge. */
export const LAST_SALE_PREFIX = "lastSale";

/** When this phone last asked the service whether to prompt for a review. */
export const LAST_REVIEW_ELIGIBLE_CHECK_STORAGE_KEY = "@lastReviewEligibleCheck";

/** Prefix of the key of what the user chose to happen after a visit's completion. Deleted when that is done. */
export const VISIT_CHOICE_PREFIX = "visitChoice";
