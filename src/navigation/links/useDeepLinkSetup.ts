import { useCallback, useEffect } from "react";
import { useIntl } from "react-intl";
import { showMoneyScreenUnavailable } from "@/features/Home";
import { useSetMoneyManagementStore } from "@/features/MoneyManagement";
import { useConfirmEmail } from "@/hooks/useConfirmEmail";
import { useScreenRights } from "@/hooks/useScreenRights";
import { useShouldKeepWaiting } from "@/hooks/useShouldKeepWaiting";
import { useAuthenticationState } from "@/modules/Authentication/state";
import { useAccountContext } from "@/providers/Account";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { showToast } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { useObservedValue } from "@/utils/useObservedValue";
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

/** A link expires this long after the sign-in. Later it would interrupt the user's work. */
const LINK_EXPIRY_MS = 30_000;

/** The screen that a link names; undefined for the assistant and for unknown links. */
function screenOf(link: IncomingLink): { name: RouteName; params?: object } | undefined {
	if ("name" in link) return link;
	if ("money" in link)
		return link.money === "home" ? { name: MONEY_MANAGEMENT_STACK_ROUTE } : undefined;
	const name = screenOfLink(getRouteAndParams(link.link).route);
	return name && { name };
}

const areTabsOpen = () =>
	navigationRef.getRootState()?.routes.some(({ name }) => name === MAIN_TABS_ROUTE);

/**
 * Whether a link has to wait until the service has returned the user's rights. Offline, or if the service doesn't answer
 * within five seconds, the cached rights are used.
 */
function useIsWaitingForRights(hasLink: boolean): boolean {
	const isOnline = useIsDeviceOnline();
	const { hasServiceResponded, error } = useAccountContext();
	return useShouldKeepWaiting(hasLink && isOnline && !hasServiceResponded && !error);
}

/** Returns a function that tells the user why a link's screen doesn't open. It is always the same one. */
function useExplainRefusal(): (name: RouteName) => void {
	const { formatMessage } = useIntl();
	const { hasServiceResponded } = useAccountContext();
	const latestExplainRefusal = useLatest((name: RouteName) => {
		whenReadyFor(MAIN_TABS_ROUTE, () => {
			// Shows the same message as the money screens themselves.
			if (hasServiceResponded && name.startsWith(MONEY_MANAGEMENT_ROUTE))
				return showMoneyScreenUnavailable(name === MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE);
			// The cached rights may be outdated.
			const message = formatMessage(hasServiceResponded ? messages.notForYou : messages.notOpened);
			showToast({ message, bottomTabsVisible: true });
		});
	});
	return useCallback((name) => latestExplainRefusal.current(name), []);
}

/**
 * Opens the pending link once its screen is available: sign-in screens while no user is signed in, all others when a
 * user is signed in and the rights are known. Pressed notifications come this way too.
 */
export function useDeepLinkSetup(): void {
	const link = useObservedValue(pendingLink, () => pendingLink.value);
	const { isInitializing, isAuthenticated } = useAuthenticationState();
	const { mayOpen, mayFollow } = useScreenRights();
	const { flagEnabled } = useFlags();
	const isWaitingForRights = useIsWaitingForRights(link !== undefined);
	const openAssistant = useOpenAssistant();
	const setMoneyManagementStore = useSetMoneyManagementStore();
	const confirmEmail = useConfirmEmail();
	const explainRefusal = useExplainRefusal();
	const isSignedOut = !isInitializing && !isAuthenticated;

	useEffect(() => {
		if (!link || !isAuthenticated) return;
		const timer = setTimeout(() => pendingLink.next(undefined), LINK_EXPIRY_MS);
		return () => clearTimeout(timer);
	}, [link, isAuthenticated]);

	useEffect(() => {
		// The effect may run again for another reason before `link` is updated.
		if (!link || pendingLink.value !== link) return;
		const isForSigningIn = "link" in link && isSignedOutLink(getRouteAndParams(link.link).route);
		if (isInitializing) return;
		if (!isForSigningIn && (isSignedOut || isWaitingForRights)) return;
		// The flag for the money screens may arrive a moment later.
		if ("money" in link && !flagEnabled(FLAGS.BriskoMoneyAlpha)) return;

		pendingLink.next(undefined);
		if ("link" in link) trackDeepLink(link.link);
		const screen = isForSigningIn ? undefined : screenOf(link);
		if ("link" in link && screen?.name === VERIFY_EMAIL_ROUTE) {
			const { t: token } = getRouteAndParams(link.link).params;
			if (token) confirmEmail(token);
			// A new owner who is still in the setup wizard stays there.
			if (areTabsOpen()) openHome();
			return;
		}
		// Opens no screen that would have to close again.
		if (screen && !mayFollow(screen)) explainRefusal(screen.name);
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
		isWaitingForRights,
		flagEnabled,
		confirmEmail,
		mayOpen,
		mayFollow,
		explainRefusal,
		openAssistant,
		setMoneyManagementStore,
	]);
}
