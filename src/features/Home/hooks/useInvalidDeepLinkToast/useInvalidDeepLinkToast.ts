import { useIntl } from "react-intl";
import { showToast } from "@/tessaline";
import { createEventEmitter, useSubscribeToEmitterEvent } from "@/utils/eventEmitter";
import { messages } from "./messages";

export const InvalidDeepLinkNavigationReason = {
	CardActivationScreenMismatch: "CARD_ACTIVATION_SCREEN_ACCOUNT_MISMATCH",
	BriskoMoneyScreenNotAvailable: "BRISKO_MONEY_SCREEN_NOT_AVAILABLE",
} as const;
export type InvalidDeepLinkNavigationReason =
	(typeof InvalidDeepLinkNavigationReason)[keyof typeof InvalidDeepLinkNavigationReason];

/** Receives why this account may not open a money screen; shown once the user is back at the start. */
export const deepLinkEmitter = createEventEmitter<{
	invalidNavigation: InvalidDeepLinkNavigationReason | undefined;
}>();

/** For a link to a money screen that the user may not see. */
export const showMoneyScreenUnavailable = (isCardActivation: boolean): void =>
	deepLinkEmitter.emit(
		"invalidNavigation",
		isCardActivation
			? InvalidDeepLinkNavigationReason.CardActivationScreenMismatch
			: InvalidDeepLinkNavigationReason.BriskoMoneyScreenNotAvailable,
	);

/** Says why a link led nowhere. Mounted once, in the signed-in root. */
export function useInvalidDeepLinkToast(): void {
	const { formatMessage } = useIntl();
	useSubscribeToEmitterEvent({
		eventEmitter: deepLinkEmitter,
		listenerKey: "invalidNavigation",
		listener(reason) {
			if (!reason) return;
			const isCardActivation =
				reason === InvalidDeepLinkNavigationReason.CardActivationScreenMismatch;
			showToast({
				message: formatMessage(
					isCardActivation
						? messages.cardActivationDeepLinkAccountMismatch
						: messages.briskoMoneyScreenNotAvailable,
				),
				bottomTabsVisible: true,
			});
		},
	});
}
