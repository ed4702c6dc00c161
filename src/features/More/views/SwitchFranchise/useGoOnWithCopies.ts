import { useContext } from "react";
import { useIntl } from "react-intl";
import { buildNativeSession } from "@/modules/Authentication/hooks";
import { setAuthenticationTokens } from "@/modules/Authentication/tokens";
import { alerts } from "@/platform/alerts";
import { briskoNative } from "@/platform/briskoNative";
import { device } from "@/platform/device";
import { useAccountContext } from "@/providers/Account";
import { SessionContext } from "@/providers/Session";
import { useUserContext } from "@/providers/User";
import { recordError } from "@/utils/logging";
import { PushNotification } from "@/utils/notifications";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import { supportChat } from "@/utils/supportChat";
import { messages } from "./messages";
import type { Tokens } from "./useSwitchFranchise";

/**
 * For a line that breaks between two businesses: signing the person out would leave him without any until
 * there is a network again. The app starts anew instead, with what the phone has stored of the one that he
 * comes from, as it does on any morning without a network. Should his tokens be refused, it finds out then.
 */
export function useGoOnWithCopies() {
	const { formatMessage } = useIntl();
	const { session } = useContext(SessionContext);
	const { user } = useUserContext();
	const { account } = useAccountContext();
	return async ({ refreshToken, accessToken }: Tokens): Promise<never> => {
		await setAuthenticationTokens(refreshToken, accessToken);
		if (session) {
			storage.write(SESSION_STORAGE_KEY, session);
			supportChat.signIn(session).catch(recordError);
			PushNotification.subscribeSessionUserForNotifications(session).catch(recordError);
			briskoNative.session(buildNativeSession(session, user, account));
		}
		alerts.alert(formatMessage(messages.errorBanner), undefined, [
			{ text: "OK", onPress: device.restart },
		]);
		// Nothing of this run of the app may go on.
		return new Promise(() => undefined);
	};
}
