import { useEffect } from "react";
import type { AppReview } from "./AppReviewContext";
import { useShowAppReviewPrompt } from "./useShowAppReviewPrompt";

interface AppReviewCheckProps {
	onChange: (appReview: AppReview) => void;
}

/** Passes the hook's result to the provider. A component of its own, so that its code can load later. */
export function AppReviewCheck({ onChange }: AppReviewCheckProps) {
	const appReview = useShowAppReviewPrompt();
	useEffect(() => onChange(appReview), [onChange, appReview]);
	return null;
}
