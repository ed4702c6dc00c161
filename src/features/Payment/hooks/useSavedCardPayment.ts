import { useOneAtATime } from "@/hooks/useOneAtATime";
import { usePreventTapWhenOffline } from "@/tessaline";
import type { PaymentMethodOption } from "../types";
import { SelectablePaymentMethods as Methods } from "../utils";
import { useCardCollection } from "./useCardCollection";
import type { ChargeOptions } from "./useEnterCardPayment";
import { useOpenChargeOutcome } from "./useOpenChargeOutcome";

interface SavedCardOptions extends ChargeOptions {
	preselectedPaymentMethod: PaymentMethodOption;
}

const scopeContext = { component: "useSavedCardPayment", isCollectPaymentsRefreshMobile: true };

/** The service's payment method for a saved card or account. */
export const getSavedMethodType = ({ brand }: PaymentMethodOption): Methods =>
	brand ? Methods.BPAY_CARD : Methods.BPAY_ACH_TRANSFER;

/** Charges a card or a bank account that the client keeps on file. */
export function useSavedCardPayment({
	preselectedPaymentMethod: savedOption,
	recordPaymentInitiatedEvent,
	...options
}: SavedCardOptions) {
	const { collectPaymentData, setPhase } = options;
	const { vaultedCreditCards, vaultedBankAccounts } = collectPaymentData;
	const { handlePress } = usePreventTapWhenOffline();
	const { performCollection } = useCardCollection(options, scopeContext);
	const openOutcome = useOpenChargeOutcome(options);
	const [charge] = useOneAtATime(async () => {
		const method = getSavedMethodType(savedOption);
		recordPaymentInitiatedEvent(method);
		const savedMethods = [...vaultedCreditCards, ...vaultedBankAccounts];
		const savedMethod = savedMethods.find(({ uuid }) => uuid === savedOption.uuid);
		if (!savedOption.uuid || !savedMethod) return;
		setPhase("charging");
		const result = await performCollection({
			selectedPaymentType: method,
			selectedCard: savedMethod,
		});
		openOutcome(method, result);
	});
	return { handleChargeSavedCard: handlePress(() => void charge()) };
}
