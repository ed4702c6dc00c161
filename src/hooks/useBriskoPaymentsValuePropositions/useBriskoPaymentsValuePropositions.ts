import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { CallToActionName, useCallToAction } from "@/hooks/useCallToAction";

/** The campaigns that advertise payments. */
export enum BriskoPaymentsValuePropositions {
	Faster = "faster",
	Easier = "easier",
	Elevated = "elevated",
	/** There is no campaign for this business. */
	NotFound = "not_found",
}

/** Asks the service for the business's campaign each time the screen is opened. */
export function useBriskoPaymentsValuePropositions() {
	const faster = useCallToAction(CallToActionName.BRISKO_PAYMENTS_FASTER_VALUE_CTA);
	const easier = useCallToAction(CallToActionName.BRISKO_PAYMENTS_EASIER_VALUE_CTA);
	const elevated = useCallToAction(CallToActionName.BRISKO_PAYMENTS_ELEVATED_VALUE_CTA);
	const [hasAsked, setHasAsked] = useState(false);

	const [askFaster, askEasier, askElevated] = [faster, easier, elevated].map(
		(prompt) => prompt.fetchCTAData,
	);
	useFocusEffect(
		useCallback(() => {
			for (const ask of [askFaster, askEasier, askElevated]) void ask?.();
			setHasAsked(true);
		}, [askFaster, askEasier, askElevated]),
	);

	let briskoPaymentsValueProposition = BriskoPaymentsValuePropositions.NotFound;
	if (elevated.shouldShow)
		briskoPaymentsValueProposition = BriskoPaymentsValuePropositions.Elevated;
	if (easier.shouldShow) briskoPaymentsValueProposition = BriskoPaymentsValuePropositions.Easier;
	if (faster.shouldShow) briskoPaymentsValueProposition = BriskoPaymentsValuePropositions.Faster;
	return {
		briskoPaymentsValueProposition,
		loading: !hasAsked || faster.loading || easier.loading || elevated.loading,
	};
}
