import { useMutation } from "@apollo/client/react";
import { useEffect } from "react";
import { outcomeOf } from "@/utils/network";
import { CARD_READER_LOCATION_MUTATION } from "./documents";

/** Learns from the service where the reader stands; without that none can be connected. */
export function useReaderLocation(isKnown = false) {
	const [find, { called, loading, data, error }] = useMutation(CARD_READER_LOCATION_MUTATION);
	useEffect(() => {
		// The result tells a failure.
		if (!isKnown) find().catch(() => undefined);
	}, [isKnown, find]);
	const locationId = data?.cardReaderLocation?.locationId ?? undefined;
	return {
		locationId,
		hasNoLocation: called && !loading && !locationId,
		/** It isn't known for that reason alone. */
		isServiceOut: Boolean(error) && outcomeOf(error) !== "refused",
		onFindLocation: () => void find().catch(() => undefined),
	};
}
