/*
 * Builds the payment tasks from the flags that useTodoItemsQuery took from the service's prompts.
 * Each task is returned with its isDue flag, and useGetTodoDataList drops those that aren't due.
 * Bank account tasks open an overlay of the home screen, and the other two navigate away.
 */
import { useIntl } from "react-intl";
import {
	BRISKO_PAYMENTS_HOME_ROUTE,
	BRISKO_PAYMENTS_SET_UP_STACK_ROUTE,
	BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
	HOME_ROUTE,
	open,
} from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { useHomeContext } from "../../context";
import { BriskoPaymentsSetupToDoEnum as Payments } from "./callToActions";
import { messages } from "./messages";
import type { Todo, TodoItems } from "./types";
import { useFormatVisibleAmount } from "./useFormatVisibleAmount";

/**
 * The route is a stack, so the screen to show within it is passed along as a parameter.
 */
const openPayments = () =>
	open(BRISKO_PAYMENTS_SET_UP_STACK_ROUTE, { screen: BRISKO_PAYMENTS_HOME_ROUTE, params: {} });
/** Opens the card processor's page, which leads back here. */
const openOnboarding = () =>
	open(BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE, {
		fromStripeToDo: true,
		fromStripeToDoReturnRoute: HOME_ROUTE,
	});

/** The missing steps until clients can pay in the app. Only the owner can do them. */
export function usePaymentTodos({ bankAccount, hostedOnboarding }: TodoItems): Todo[] {
	const { formatMessage } = useIntl();
	const formatVisibleAmount = useFormatVisibleAmount();
	const { accountOwner } = useUserContext().user;
	const { payoutAccountOverlayRef } = useHomeContext();
	// The ref is read on tap, not while rendering, and nothing happens if the overlay isn't
	// mounted.
	const openPayoutAccount = () => payoutAccountOverlayRef.current?.open();
	// Undefined for 0 or for a user who may not see prices. The task then has no description but
	// can still be due.
	const undepositedAmount = formatVisibleAmount(bankAccount.undepositedFundsAmount);
	// Stands below the hooks, because React needs the same hooks to run in each render.
	if (!accountOwner) return [];
	return [
		{
			id: Payments.CONNECT_BANK_ACCOUNT,
			isDue: bankAccount.missingBankAccount,
			icon: "bank",
			title: messages.connectBankAccount,
			description:
				undepositedAmount &&
				formatMessage(messages.undepositedFunds, { amount: undepositedAmount }),
			action: openPayoutAccount,
		},
		{
			id: Payments.BANK_ACCOUNT_BROKEN,
			isDue: bankAccount.bankAccountConnectBroken,
			icon: "bank",
			title: messages.bankAccountBroken,
			description: formatMessage(messages.bankAccountBrokenDetail),
			action: openPayoutAccount,
		},
		{
			id: Payments.ADDITIONAL_VERIFICATION_REQUIRED,
			isDue: hostedOnboarding.additionalVerificationRequired,
			icon: "payment",
			title: messages.additionalVerificationRequired,
			action: openPayments,
		},
		{
			id: Payments.HOSTED_ONBOARDING_REQUIRED,
			isDue: hostedOnboarding.hostedOnboardingRequired,
			icon: "payment",
			title: messages.hostedOnboardingRequired,
			action: openOnboarding,
		},
	];
}
