import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { type CallToActionName, useCallToAction } from "@/hooks/useCallToAction";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Only what was just saved may be a business's first: nobody else asks the service about it. */
export function useCongratulation(name: CallToActionName, source: string, isNew: boolean) {
	const isReleased = useFlags().flagEnabled(FLAGS.MobileBPayDiscoverCard);
	const { shouldShow, setShown, trackCTAClicked, fetchCTAData } = useCallToAction(name, source);
	const mayShow = isNew && isReleased;
	useFocusEffect(
		useCallback(() => {
			if (mayShow) void fetchCTAData();
		}, [mayShow, fetchCTAData]),
	);
	return { isDue: mayShow && shouldShow, setShown, trackCTAClicked };
}
