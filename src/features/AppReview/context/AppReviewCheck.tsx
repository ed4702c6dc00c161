import { useEffect } from "react";
import type { AppReview } from "./AppReviewContext";
import { useShowAppReviewPrompt } from "./useShowAppReviewPrompt";

export function AppReviewCheck({ onChange }: { onChange: (appReview: AppReview) => void }) {
	const appReview = useShowAppReviewPrompt();
	useEffect(() => onChange(appReview), [onChange, appReview]);
	return null;
}
