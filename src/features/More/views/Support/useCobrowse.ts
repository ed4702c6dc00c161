import { useContext, useSyncExternalStore } from "react";
import { useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";
import { device } from "@/platform/device";
import { screenSharing } from "@/platform/screenSharing";
import { useAccountContext } from "@/providers/Account";
import { SessionContext } from "@/providers/Session";
import { useUserContext } from "@/providers/User";
import { showToast } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { messages } from "./messages";

/** Not part of the hook, since an agent may ask when the support screen has long been closed. */
function askForConsent(): void {
	alerts.alert(
		"Session Requested",
		"A support agent would like to temporarily use this app with you. We may record this session for training and quality purposes. Do you want to allow this?",
		[
			{ text: "Deny", onPress: endCobrowseSession },
			{ text: "Allow", onPress: () => void screenSharing.allow().catch(recordError) },
		],
		{ cancelable: true },
	);
}

const endCobrowseSession = (): void => void screenSharing.end().catch(recordError);

/** Shows the agent whose phone it is. */
function useCustomData(): Record<string, string> {
	const { session } = useContext(SessionContext);
	const { name, email } = useUserContext().user;
	const { account } = useAccountContext();
	return {
		user_id: session?.userId ?? "",
		user_name: name ?? "",
		user_email: email ?? "",
		account_id: session?.accountId ?? "",
		account_name: account.name ?? "",
		device_name: account.name && email ? `${account.name} - ${email}` : "Unregistered User",
		app_version: device.appVersion(),
		os_api_level: device.systemLevel(),
	};
}

/** Lets a support agent see the app, and use it if the user agrees. */
export function useCobrowse() {
	const { formatMessage } = useIntl();
	const customData = useCustomData();
	const sessionState = useSyncExternalStore(screenSharing.listen, screenSharing.state);
	const initializeCobrowse = async (): Promise<void> => {
		try {
			screenSharing.onRequest(askForConsent);
			await screenSharing.start(customData);
			showToast({
				message: formatMessage(messages.supportSessionStartedMessage),
				bottomTabsVisible: true,
			});
		} catch (error) {
			recordError(`Failed to start CobrowseIO: ${error}`);
			showToast({ message: formatMessage(messages.shareScreenFailed), bottomTabsVisible: true });
		}
	};
	return {
		initializeCobrowse,
		isCobrowseSessionActive: sessionState === "active",
		endCobrowseSession,
	};
}
