import {
	HAS_SEEN_NOTIFICATION_PROMPT_KEY,
	type Owner,
	storage,
	userStorageKey,
} from "@/utils/storage";

/** The storage key that records that this user was asked for the permission to show notifications. */
export const generateNotificationPromptKey = (person: Partial<Owner>): string =>
	userStorageKey("", [HAS_SEEN_NOTIFICATION_PROMPT_KEY], person);

/** Only users who can still be asked, and haven't been. */
export const shouldPromptForNotificationPermissions = (
	status: string,
	person: Partial<Owner>,
): boolean =>
	status === "denied" && storage.readBoolean(generateNotificationPromptKey(person)) !== true;
