import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { type CallToActionName, useCallToAction } from "@/hooks/useCallToAction";
import { BRISKO_PAYMENTS_HOME_ROUTE, open } from "@/navigation/routes";
import { BriskoPaymentsDiscoverCard } from "./BriskoPaymentsDiscoverCard";

interface Props {
	name: CallToActionName;
	source: string;
	/** Called before the card's own page opens, e.g. to close a sheet. */
	onPress?: () => void;
}

/** The advertisement for payments through Brisko, if the service wants it shown to this business here. */
export function PaymentsPromotion({ name, source, onPress }: Props) {
	const { shouldShow, fetchCTAData, trackCTAClicked } = useCallToAction(name, source);
	useFocusEffect(
		useCallback(() => {
			void fetchCTAData();
		}, [fetchCTAData]),
	);
	if (!shouldShow) return null;
	return (
		<BriskoPaymentsDiscoverCard
			onPress={() => {
				onPress?.();
				trackCTAClicked();
				open(BRISKO_PAYMENTS_HOME_ROUTE);
			}}
		/>
	);
}
