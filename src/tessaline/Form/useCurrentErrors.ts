import isEqual from "fast-deep-equal";
import { useEffect, useRef } from "react";
import type { FormBannerErrors } from "./types";

/** Hides the screen's errors of a failed save once a later save has stopped at an invalid field. */
export function useCurrentErrors(
	errors: FormBannerErrors | undefined,
	failureCount: number,
	hasStoppedAtField: boolean,
): FormBannerErrors | undefined {
	const errorsOfLastFailureRef = useRef<FormBannerErrors>(undefined);
	// biome-ignore lint/correctness/useExhaustiveDependencies: reads the errors at the time of the failure
	useEffect(() => {
		if (failureCount > 0) errorsOfLastFailureRef.current = errors;
	}, [failureCount]);
	return hasStoppedAtField && isEqual(errors, errorsOfLastFailureRef.current) ? undefined : errors;
}
