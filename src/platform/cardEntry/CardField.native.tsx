import { type CardFieldInput, CardField as StripeCardField } from "@stripe/stripe-react-native";
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { useHidingView } from "../screenSharing/hidingView";
import { Masked } from "../screenSharing/Masked";
import { workFor } from "./cardEntry.native";
import type { CardFieldProps, EnteredCard } from "./types";

const brands: Record<string, string> = {
	AmericanExpress: "American Express",
	DinersClub: "Diners Club",
	Unknown: "other",
};

const read = ({ brand, ...card }: CardFieldInput.Details): EnteredCard => ({
	complete: card.complete,
	validNumber: card.validNumber,
	validCVC: card.validCVC,
	validExpiryDate: card.validExpiryDate,
	brand: brands[brand] ?? brand ?? "other",
	last4: card.last4 ?? "",
	expiryMonth: card.expiryMonth ?? undefined,
	expiryYear: card.expiryYear ?? undefined,
});

const nothing: EnteredCard = {
	complete: false,
	validNumber: "Incomplete",
	validCVC: "Incomplete",
	validExpiryDate: "Incomplete",
	brand: "other",
	last4: "",
};

/**
 * The card processor's own field. It checks numbers with the processor, so the library has to know the account
 * first.
 */
export function CardField({ processor, onCardChange, look, style, ...field }: CardFieldProps) {
	const [isReady, setIsReady] = useState(false);
	const wasDrawn = useRef(false);
	const { publishableKey, stripeAccountId } = processor;
	const tellUnavailable = useLatest(field.onUnavailable);
	useEffect(() => {
		workFor({ publishableKey, stripeAccountId }).then(
			() => setIsReady(true),
			() => tellUnavailable.current?.(),
		);
	}, [publishableKey, stripeAccountId]);
	const isInPlace = useOneAfterAnother(useHidingView() !== undefined);
	if (!isReady || !isInPlace) return <View style={style} />;
	return (
		<Masked>
			<Emptied onEmpty={() => onCardChange(nothing)} wasDrawn={wasDrawn} />
			<StripeCardField
				postalCodeEnabled={false}
				onCardChange={(card) => onCardChange(read(card))}
				onFocus={field.onFocus}
				onBlur={field.onBlur}
				autofocus={field.autoFocus}
				accessibilityLabel={field.accessibilityLabel}
				cardStyle={{
					backgroundColor: look.backgroundColor,
					textColor: look.textColor,
					placeholderColor: look.placeholderColor,
					textErrorColor: look.errorColor,
					fontSize: look.fontSize,
					fontFamily: look.fontFamily,
				}}
				style={style}
			/>
		</Masked>
	);
}

/**
 * The field is mounted anew when a support agent starts or stops viewing the screen. Android's library knows
 * one field only, and forgets the new one if the old one is unmounted after it. So for a moment none is
 * mounted.
 */
function useOneAfterAnother(isHidden: boolean): boolean {
	const [wasHidden, setWasHidden] = useState(isHidden);
	useEffect(() => {
		// Native views are unmounted a frame or two later.
		const gone = setTimeout(() => setWasHidden(isHidden), 100);
		return () => clearTimeout(gone);
	}, [isHidden]);
	return wasHidden === isHidden;
}

/** Reports that the field was mounted anew and has lost what was typed. */
function Emptied({ onEmpty, wasDrawn }: { onEmpty: () => void; wasDrawn: { current: boolean } }) {
	const tell = useLatest(onEmpty);
	useEffect(() => {
		if (wasDrawn.current) tell.current();
		wasDrawn.current = true;
	}, [wasDrawn]);
	return null;
}
