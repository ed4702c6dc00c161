import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { type CallToActionName, useCallToAction } from "@/hooks/useCallToAction";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Only a record that was just saved can be the business's first, so the service isn't asked for others. */
export function useCongratulation(name: CallToActionName, source: string, isNew: boolean) {
	const isReleased = useFlags().flagEnabled(FLAGS.MobileBPayDiscoverCard);
	const { shouldShow, setShown, trackCTAClicked, fetchCTAData } = useCallToAction(name, source);
	const canCongratulate = isNew && isReleased;
	useFocusEffect(
		useCallback(() => {
			if (canCongratulate) void fetchCTAData();
		}, [canCongratulate, fetchCTAData]),
	);
	return { shouldCongratulate: canCongratulate && shouldShow, setShown, trackCTAClicked };
}
