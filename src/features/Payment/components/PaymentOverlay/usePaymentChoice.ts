import { useState } from "react";
import type { OfflinePaymentDetails } from "../../charging";
import type { AddedCard } from "../../utils";
import type { Selection } from "./types";

/** How much is paid and with what, and the functions that change that. */
export interface PaymentChoice {
	amount: number;
	onAmountChange: (amount: number) => void;
	selection: Selection;
	onSelectionChange: (selection: Selection) => void;
	/** A card that was typed for this payment. */
	addedCard?: AddedCard;
	onAddedCard: (card: AddedCard) => void;
	offlineDetails: OfflinePaymentDetails;
	onOfflineDetailsChange: (details: OfflinePaymentDetails) => void;
}

export function usePaymentChoice(amountDue: number) {
	const [customAmount, setCustomAmount] = useState<number>();
	const [selection, setSelection] = useState<Selection>({});
	const [addedCard, setAddedCard] = useState<AddedCard>();
	const [offlineDetails, setOfflineDetails] = useState<OfflinePaymentDetails>({});

	const choice: PaymentChoice = {
		// Another user may have paid since the amount was typed.
		amount: customAmount === undefined ? amountDue : Math.min(customAmount, amountDue),
		onAmountChange: setCustomAmount,
		selection,
		onSelectionChange: setSelection,
		addedCard,
		onAddedCard: setAddedCard,
		offlineDetails,
		onOfflineDetailsChange: setOfflineDetails,
	};

	/** The processor accepts a card that isn't on file only once, even if its charge is declined. */
	function forgetUsedCard(): void {
		const { selectedPaymentMethod } = selection;
		const isAddedCard =
			selectedPaymentMethod !== undefined && selectedPaymentMethod === addedCard?.paymentMethod;
		if (!isAddedCard || addedCard?.keepCardOnFile) return;
		setAddedCard(undefined);
		setSelection({});
	}

	return { choice, forgetUsedCard };
}
