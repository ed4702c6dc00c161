import { type RefObject, useRef } from "react";
import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import type { ContentOverlayHandle } from "@/tessaline";
import { AmountOverlay } from "../../components/AmountOverlay";
import { messages } from "./messages";

interface CustomTipOverlayProps {
	overlayRef: RefObject<ContentOverlayHandle | null>;
	maxTipAmount: number;
	onSubmitCustomTipAmount: (amount: number) => void;
	onClose: (isSaved: boolean) => void;
}

/** Takes a tip of any amount, up to the subtotal. */
export function CustomTipOverlay({
	overlayRef,
	maxTipAmount,
	onSubmitCustomTipAmount,
	onClose,
}: CustomTipOverlayProps) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const isSavedRef = useRef(false);
	const getError = (typedAmount: number | string): string | undefined => {
		if (typedAmount === "") return undefined;
		const amount = Number(typedAmount);
		if (amount <= 0) return formatMessage(messages.negativeNumberError);
		if (Number.isNaN(amount)) return formatMessage(messages.invalidCharacters);
		if (amount <= maxTipAmount) return undefined;
		return formatMessage(messages.customTipTooLargeError, {
			maxTipAmount: formatCurrency(maxTipAmount),
		});
	};
	return (
		<AmountOverlay
			overlayRef={overlayRef}
			title={formatMessage(messages.customTipTitle)}
			accessibilityLabel={formatMessage(messages.editAmountA11yLabel)}
			saveLabel={formatMessage(messages.saveButtonLabel)}
			initialAmount={0}
			getError={getError}
			exitMessages={messages}
			onSave={(amount) => {
				isSavedRef.current = true;
				onSubmitCustomTipAmount(amount);
			}}
			onClose={() => {
				onClose(isSavedRef.current);
				isSavedRef.current = false;
			}}
		/>
	);
}
