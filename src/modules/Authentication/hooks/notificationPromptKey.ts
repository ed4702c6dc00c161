import { storage } from "@/utils/storage";

export const HAS_SEEN_NOTIFICATION_PROMPT_KEY = "@hasSeenNotificationPrompt";

interface Person {
	accountId?: string;
	userId?: string;
}

/** The storage key that records that this user was asked for the permission to show notifications. */
export const generateNotificationPromptKey = ({ accountId, userId }: Person): string =>
	[accountId, userId, HAS_SEEN_NOTIFICATION_PROMPT_KEY].filter(Boolean).join(":");

/** Only users who can still be asked, and haven't been. */
export const shouldPromptForNotificationPermissions = (status: string, person: Person): boolean =>
	status === "denied" && storage.readBoolean(generateNotificationPromptKey(person)) !== true;
