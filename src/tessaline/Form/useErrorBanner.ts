import isEqual from "fast-deep-equal";
import { useEffect, useRef } from "react";
import type { FormBannerErrors } from "./types";

interface ErrorBannerOptions {
	/** The errors that the screen gives. */
	screenErrors: FormBannerErrors | undefined;
	/** The last failure, if the screen doesn't show it itself. */
	failureToShow: FormBannerErrors | undefined;
	failureCount: number;
	/** The last save has stopped at an invalid field. */
	hasStoppedAtField: boolean;
}

/** The errors at the top of the form. Those of a failed save disappear once a later save has stopped at an invalid field. */
export function useErrorBanner({
	screenErrors,
	failureToShow,
	failureCount,
	hasStoppedAtField,
}: ErrorBannerOptions): FormBannerErrors {
	const errorsOfLastFailureRef = useRef<FormBannerErrors>(undefined);
	// biome-ignore lint/correctness/useExhaustiveDependencies: reads the errors at the time of the failure
	useEffect(() => {
		if (failureCount > 0) errorsOfLastFailureRef.current = screenErrors;
	}, [failureCount]);
	const isOutdated = hasStoppedAtField && isEqual(screenErrors, errorsOfLastFailureRef.current);
	const currentErrors = isOutdated ? undefined : screenErrors;
	return {
		networkError: currentErrors?.networkError || failureToShow?.networkError,
		bannerError: currentErrors?.bannerError ?? failureToShow?.bannerError,
	};
}
