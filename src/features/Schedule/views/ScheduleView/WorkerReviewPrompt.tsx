/*
 * Refreshes the review status whenever the screen gains focus and renders the prompt, both only
 * for users in the treatment group.
 */
import { useFocusEffect } from "@react-navigation/native";
import { lazy, Suspense, useCallback, useContext } from "react";
import { AppReviewContext } from "@/features/AppReview";
import { useLatest } from "@/utils/useLatest";
import { useAppPreReviewPromptSplit } from "../../hooks/useAppPreReviewPromptSplit";

/**
 * React.lazy needs a default export, so the named one is wrapped. The module is loaded at the
 * first render of the prompt, thus not at all outside the treatment group.
 */
const PreReviewPrompt = lazy(async () => ({
	default: (await import("@/features/AppReview/forScreens")).PreReviewPrompt,
}));

/** Asks workers for a review, if they are to be asked. */
export function WorkerReviewPrompt() {
	const { hasOnTreatment } = useAppPreReviewPromptSplit();
	const { refreshAppReviewPromptCTAStatus } = useContext(AppReviewContext);
	const latestRefreshRef = useLatest(refreshAppReviewPromptCTAStatus);
	useFocusEffect(
		useCallback(() => {
			// Called through the ref, so that a new function from the context doesn't trigger
			// another refresh while the screen is focused.
			if (hasOnTreatment) latestRefreshRef.current();
		}, [hasOnTreatment]),
	);
	if (!hasOnTreatment) return null;
	return (
		<Suspense fallback={null}>
			<PreReviewPrompt includesWorkers />
		</Suspense>
	);
}
