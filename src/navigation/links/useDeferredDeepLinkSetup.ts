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

function parse(extra: unknown): DeferredValues {
	try {
		const values: unknown = JSON.parse(String(extra));
		return isRecord(values) ? values : {};
	} catch {
		return {};
	}
}

/**
 * Handles links that were followed before the app was installed or opened. The native module provides them. Returns how
 * to leave for an invitation, once there is one.
 */
export function useDeferredDeepLinkSetup(): (() => void) | undefined {
	const dispatch = useAuthenticationDispatch();
	const logout = useLogout();
	const { session } = useContext(SessionContext);
	const invitation = useInvitationState();
	const [leave, setLeave] = useState<() => void>();

	const follow = ({ detail: { action, extra } }: NativeEvent) => {
		setApplicationOpenReason(`deferred deeplink to '${action}'`);
		const details = parse(extra);
		if (action === "JoinTeam") {
			const leaveFirst = (goOn: () => void) =>
				setLeave(() => () => {
					void logout();
					goOn();
				});
			void handleJoinTeam({ details, dispatch, leaveFirst, session, ...invitation });
		} else if (action === "POSAppOnboarding") {
			if (session?.userId) return;
			setPOSSignupDeadline();
			void navigateWhenReady({ name: POS_ONBOARDING_ROUTE });
		} else if (action === "EmailToMoneyTab") pendingLink.next({ money: "home" });
		else if (action === "ActivateCard") pendingLink.next({ money: "card" });
		else if (action === "Navigate") {
			const screen = checkedScreen(navigationParamsFromDetails(details));
			if (screen) pendingLink.next(screen);
		} else recordMessage(`Unhandled appsflyer deep link action: ${action}`);
	};

	const latest = useLatest(follow);
	useLayoutEffect(() => {
		const stop = briskoNative.listen("deepLinkValues", (event) => latest.current(event));
		briskoNative.setOneLinkListenerReady();
		return stop;
	}, []);
	return leave;
}
