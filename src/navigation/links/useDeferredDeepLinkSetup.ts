import { useContext, useLayoutEffect, useState } from "react";
import { useLogout } from "@/modules/Authentication/logout";
import { useAuthenticationDispatch } from "@/modules/Authentication/state";
import { briskoNative, type NativeEvent } from "@/platform/briskoNative";
import { SessionContext } from "@/providers/Session";
import { recordMessage, setApplicationOpenReason } from "@/utils/logging";
import { setPOSSignupDeadline } from "@/utils/posSignupDeadline";
import { isRecord } from "@/utils/typeGuards";
import { useLatest } from "@/utils/useLatest";
import { navigateWhenReady, POS_ONBOARDING_ROUTE, pendingLink } from "../routes";
import { checkedScreen, type DeferredValues, navigationParamsFromDetails } from "./deferredScreens";
import { handleJoinTeam } from "./handleJoinTeam";
import { useInvitationState } from "./useInvitationState";

function parseDetails(extra: unknown): DeferredValues {
	try {
		const values: unknown = JSON.parse(String(extra));
		return isRecord(values) ? values : {};
	} catch {
		return {};
	}
}

/**
 * Handles links that were followed before the app was installed or opened. The native module provides them. Once a
 * signed-in user has opened an invitation, returns the function that logs the user out for it.
 */
export function useDeferredDeepLinkSetup(): (() => void) | undefined {
	const dispatch = useAuthenticationDispatch();
	const logout = useLogout();
	const { session } = useContext(SessionContext);
	const invitation = useInvitationState();
	const [pendingLogout, setPendingLogout] = useState<{ run: () => void }>();

	const logoutFirst = (onLogout: () => void) => {
		const run = () => {
			void logout();
			onLogout();
		};
		setPendingLogout({ run });
	};

	const followLink = ({ detail: { action, extra } }: NativeEvent) => {
		setApplicationOpenReason(`deferred deeplink to '${action}'`);
		const details = parseDetails(extra);
		switch (action) {
			case "JoinTeam":
				void handleJoinTeam({ details, dispatch, logoutFirst, session, ...invitation });
				break;
			case "POSAppOnboarding":
				if (session?.userId) break;
				setPOSSignupDeadline();
				void navigateWhenReady({ name: POS_ONBOARDING_ROUTE });
				break;
			case "EmailToMoneyTab":
				pendingLink.next({ money: "home" });
				break;
			case "ActivateCard":
				pendingLink.next({ money: "card" });
				break;
			case "Navigate": {
				const screen = checkedScreen(navigationParamsFromDetails(details));
				if (screen) pendingLink.next(screen);
				break;
			}
			default:
				recordMessage(`Unhandled appsflyer deep link action: ${action}`);
		}
	};

	const followLinkRef = useLatest(followLink);
	useLayoutEffect(() => {
		const stopListening = briskoNative.listen("deepLinkValues", (event) =>
			followLinkRef.current(event),
		);
		briskoNative.setOneLinkListenerReady();
		return stopListening;
	}, []);
	return pendingLogout?.run;
}
