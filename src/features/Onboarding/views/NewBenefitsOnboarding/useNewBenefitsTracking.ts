/*
 * Builds an experiment event that keeps its identity until the source or interaction changes, and
 * returns the recorder made from it.
 */
import { useMemo } from "react";
import { INTERACTED_WITH_EXPERIMENT, useRecordEvent } from "@/utils/analytics";

/** Records that a slide was seen. */
export function useNewBenefitsTracking(source: string | undefined, interaction: string) {
	const event = useMemo(
		() => ({
			name: INTERACTED_WITH_EXPERIMENT,
			customAttributes: { source, interaction },
			sendToAmplitude: true,
		}),
		[source, interaction],
	);
	return { trackExperiment: useRecordEvent(event) };
}
