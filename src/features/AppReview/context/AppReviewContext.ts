import { createContext } from "react";

const doNothing = () => undefined;

export interface AppReview {
	/** Whether to ask how the user likes the app. */
	shouldShowAppReviewPrompt: boolean;
	/** Call this when the prompt is shown. */
	setUserSeenAppReviewPrompt: () => void;
	/** Checks, once a day, whether to ask. */
	refreshAppReviewPromptCTAStatus: () => void;
	/** Call this when the user likes the app and the store was asked for a review. */
	markLovedItCTAShown: () => void;
}

export const AppReviewContext = createContext<AppReview>({
	shouldShowAppReviewPrompt: false,
	setUserSeenAppReviewPrompt: doNothing,
	refreshAppReviewPromptCTAStatus: doNothing,
	markLovedItCTAShown: doNothing,
});
AppReviewContext.displayName = "AppReviewContext";
