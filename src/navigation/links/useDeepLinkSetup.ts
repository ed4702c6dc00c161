import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { tellOfMoneyScreen } from "@/features/Home";
import { useSetMoneyManagementStore } from "@/features/MoneyManagement";
import { useConfirmEmail } from "@/hooks/useConfirmEmail";
import { useScreenRights } from "@/hooks/useScreenRights";
import { useAuthenticationState } from "@/modules/Authentication/state";
import { useAccountContext } from "@/providers/Account";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { showToast } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import {
	type IncomingLink,
	isSignedOutLink,
	MAIN_TABS_ROUTE,
	MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE,
	MONEY_MANAGEMENT_ROUTE,
	MONEY_MANAGEMENT_STACK_ROUTE,
	navigateToMoneyManagement,
	navigateWhenReady,
	navigationRef,
	openHome,
	pendingLink,
	type RouteName,
	SMS_CONVERSATION_LIST_ROUTE,
	screenOfLink,
	VERIFY_EMAIL_ROUTE,
	whenReadyFor,
} from "../routes";
import { messages } from "./messages";
import { getRouteAndParams } from "./parseLink";
import { processDeepLink, trackDeepLink } from "./processDeepLink";
import { useOpenAssistant } from "./useOpenAssistant";

/** How long after the sign-in a link still opens: later it would tear a person away from his work. */
const PATIENCE = 30_000;

/** The screen that a link names; none for the assistant, or for what leads nowhere. */
function targetOf(link: IncomingLink): { name: RouteName; params?: object } | undefined {
	if ("name" in link) return link;
	if ("money" in link)
		return link.money === "home" ? { name: MONEY_MANAGEMENT_STACK_ROUTE } : undefined;
	const name = screenOfLink(getRouteAndParams(link.link).route);
	return name && { name };
}

const doTabsStand = () =>
	navigationRef.getRootState()?.routes.some(({ name }) => name === MAIN_TABS_ROUTE);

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
 * Pressed notices come this way too.
 */
export function useDeepLinkSetup(): void {
	const link = usePendingLink();
	const { isInitializing, isAuthenticated } = useAuthenticationState();
	const { mayOpen, mayFollow } = useScreenRights();
	const { formatMessage } = useIntl();
	const { flagEnabled } = useFlags();
	const isOnline = useIsDeviceOnline();
	const { hasAnswered, error } = useAccountContext();
	const hasRights = hasAnswered || Boolean(error) || !isOnline;
	const openAssistant = useOpenAssistant();
	const setMoneyManagementStore = useSetMoneyManagementStore();
	const confirmEmail = useConfirmEmail();
	const explain = useLatest((name: RouteName) => {
		whenReadyFor(MAIN_TABS_ROUTE, () => {
			// Of the money screens people hear the same here as from the screens themselves.
			if (hasAnswered && name.startsWith(MONEY_MANAGEMENT_ROUTE))
				return tellOfMoneyScreen(name === MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE);
			// The rights of the last time may be out of date.
			const message = formatMessage(hasAnswered ? messages.notForYou : messages.notOpened);
			showToast({ message, bottomTabsVisible: true });
		});
	});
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
		if ("link" in link) trackDeepLink(link.link);
		const target = isForSigningIn ? undefined : targetOf(link);
		if ("link" in link && target?.name === VERIFY_EMAIL_ROUTE) {
			const { t: token } = getRouteAndParams(link.link).params;
			if (token) confirmEmail(token);
			// Whoever is still being asked about his business goes on with that.
			if (doTabsStand()) openHome();
			return;
		}
		// Nothing opens that would have to close again.
		if (target && !mayFollow(target)) explain.current(target.name);
		else if ("money" in link) navigateToMoneyManagement(link.money === "card");
		else if ("name" in link) void navigateWhenReady(link);
		else
			processDeepLink(link.link, {
				isAuthenticated,
				canViewMessages: mayOpen(SMS_CONVERSATION_LIST_ROUTE),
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
		confirmEmail,
		mayOpen,
		mayFollow,
		openAssistant,
		setMoneyManagementStore,
	]);
}
