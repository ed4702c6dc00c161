/*
 * Checks when an owner is asked for the notification permission, by rendering the hook under a
 * stubbed session and an admin user and counting the calls of requestPermission. Each case fills
 * the storage first, because the hook decides while it renders.
 */
import { renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { generateNotificationPromptKey } from "@/modules/Authentication/hooks";
import { notices } from "@/platform/notices";
import { SessionContext } from "@/providers/Session";
import { UserContext } from "@/providers/User";
import { defaultUser } from "@/utils/permissions";
import { storage } from "@/utils/storage";
import { useAskAdminForNotificationPermission } from "./useAskForNotificationPermission";

/**
 * The same ids build the storage key and fill the context, so the hook looks up the value that the
 * case wrote.
 */
const session = { accountId: "1", userId: "2" };
const around = ({ children }: PropsWithChildren) => (
	<SessionContext value={{ session } as never}>
		<UserContext value={{ user: { ...defaultUser, admin: true } } as never}>{children}</UserContext>
	</SessionContext>
);

test.each([
	["in the wizard, which asks at its end", false, false, 0],
	["at the next start, if it ended before", true, false, 1],
	["after a refusal", true, true, 0],
])("an owner's permission for notifications: %s", (_, isAtStart, hasSeen, times) => {
	storage.remove("@askedForNotices");
	storage.write(generateNotificationPromptKey(session), hasSeen);
	// Spying again on the same method keeps the earlier count, so it is cleared for each case.
	const request = jest.spyOn(notices, "requestPermission").mockClear();
	renderHook(() => useAskAdminForNotificationPermission(isAtStart), { wrapper: around });
	expect(request).toHaveBeenCalledTimes(times);
});
