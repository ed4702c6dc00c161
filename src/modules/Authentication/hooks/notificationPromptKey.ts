import { storage } from "@/utils/storage";

export const HAS_SEEN_NOTIFICATION_PROMPT_KEY = "@hasSeenNotificationPrompt";

interface Person {
	accountId?: string;
	userId?: string;
}

/** Where the phone remembers that this person was asked whether the app may show notices. */
export const generateNotificationPromptKey = ({ accountId, userId }: Person): string =>
	[accountId, userId, HAS_SEEN_NOTIFICATION_PROMPT_KEY].filter(Boolean).join(":");

/** Only who can still be asked, and hasn't been. */
export const shouldPromptForNotificationPermissions = (status: string, person: Person): boolean =>
	status === "denied" && storage.readBoolean(generateNotificationPromptKey(person)) !== true;
