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
	const [hasFetched, setHasFetched] = useState(false);

	const { fetchCTAData: fetchFaster } = faster;
	const { fetchCTAData: fetchEasier } = easier;
	const { fetchCTAData: fetchElevated } = elevated;
	useFocusEffect(
		useCallback(() => {
			void fetchFaster();
			void fetchEasier();
			void fetchElevated();
			setHasFetched(true);
		}, [fetchFaster, fetchEasier, fetchElevated]),
	);

	let briskoPaymentsValueProposition = BriskoPaymentsValuePropositions.NotFound;
	if (faster.shouldShow) briskoPaymentsValueProposition = BriskoPaymentsValuePropositions.Faster;
	else if (easier.shouldShow)
		briskoPaymentsValueProposition = BriskoPaymentsValuePropositions.Easier;
	else if (elevated.shouldShow)
		briskoPaymentsValueProposition = BriskoPaymentsValuePropositions.Elevated;
	return {
		briskoPaymentsValueProposition,
		loading: !hasFetched || faster.loading || easier.loading || elevated.loading,
	};
}
