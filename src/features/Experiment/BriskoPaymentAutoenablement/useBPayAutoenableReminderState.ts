import { useCallback, useContext, useState } from "react";
import { SessionContext } from "@/providers/Session";
import {
	HAS_SEEN_BPAY_REMINDER_KEY,
	storage,
	storeOptional,
	userStorageKey,
} from "@/utils/storage";

export const generateBPayAutoenableReminderStateKey = (
	accountId: string | undefined,
	userId: string | undefined,
): string => userStorageKey("", [HAS_SEEN_BPAY_REMINDER_KEY], { accountId, userId });

/** Whether the signed-in user has yet to see it on this phone. */
export function useBPayAutoenableReminderState() {
	const { accountId, userId } = useContext(SessionContext).session ?? {};
	const storageKey = generateBPayAutoenableReminderStateKey(accountId, userId);
	const [storageKeySeenNow, setStorageKeySeenNow] = useState<string>();
	const setUserSeenBPayAutoenableReminder = useCallback(() => {
		storeOptional(storageKey, true);
		setStorageKeySeenNow(storageKey);
	}, [storageKey]);
	return {
		shouldShowBPayAutoenableReminder:
			storageKeySeenNow !== storageKey && !storage.readBoolean(storageKey),
		setUserSeenBPayAutoenableReminder,
	};
}
