import { useEffect, useState } from "react";
import { useSetMoneyManagementStore } from "@/features/MoneyManagement";
import { useAuthenticationState } from "@/modules/Authentication/state";
import { useAccountContext } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import {
	type IncomingLink,
	isSignedOutLink,
	navigateToMoneyManagement,
	navigateWhenReady,
	pendingLink,
} from "../routes";
import { getRouteAndParams } from "./parseLink";
import { processDeepLink } from "./processDeepLink";
import { useOpenAssistant } from "./useOpenAssistant";

/** How long after the sign-in a link still opens: later it would tear a person away from his work. */
const PATIENCE = 30_000;

function usePendingLink(): IncomingLink | undefined {
	const [link, setLink] = useState(pendingLink.value);
	useEffect(() => {
		const changes = pendingLink.subscribe(setLink);
		return () => changes.unsubscribe();
	}, []);
	return link;
}

/**
 * Opens the pending link once, as soon as its screen can be: those for signing in when nobody is signed
 * in, all others when somebody is and his rights are known. While they can't be had those of the last time hold.
 */
export function useDeepLinkSetup(): void {
	const link = usePendingLink();
	const { isInitializing, isAuthenticated } = useAuthenticationState();
	const { can } = useAuthorize();
	const { flagEnabled } = useFlags();
	const isOnline = useIsDeviceOnline();
	const { hasAnswered, error } = useAccountContext();
	const hasRights = hasAnswered || Boolean(error) || !isOnline;
	const openAssistant = useOpenAssistant();
	const setMoneyManagementStore = useSetMoneyManagementStore();
	const isSignedOut = !isInitializing && !isAuthenticated;

	useEffect(() => {
		if (!link || !isAuthenticated) return;
		const timer = setTimeout(() => pendingLink.next(undefined), PATIENCE);
		return () => clearTimeout(timer);
	}, [link, isAuthenticated]);

	useEffect(() => {
		// React may run this again, for other news, before it has heard that the link is gone.
		if (!link || pendingLink.value !== link) return;
		const isForSigningIn = "link" in link && isSignedOutLink(getRouteAndParams(link.link).route);
		if (isForSigningIn ? isInitializing : isSignedOut || isInitializing || !hasRights) return;
		// The money screens come with a flag, which may arrive a moment later.
		if ("money" in link && !flagEnabled(FLAGS.BriskoMoneyAlpha)) return;

		pendingLink.next(undefined);
		if ("money" in link) navigateToMoneyManagement(link.money === "card");
		else if ("name" in link) void navigateWhenReady(link);
		else
			processDeepLink(link.link, {
				isAuthenticated,
				canViewMessages: can("viewTwoWaySms") && can("viewMessageCenter"),
				openAssistant,
				setMoneyManagementStore,
			});
	}, [
		link,
		isInitializing,
		isAuthenticated,
		isSignedOut,
		hasRights,
		flagEnabled,
		can,
		openAssistant,
		setMoneyManagementStore,
	]);
}
