import { useRecordEvent, VIEWED_PAGE } from "@/utils/analytics";

const LoadingScreenTracking = "Loading Screen";

const LoadingScreenInteractions = {
	LOADING_SCREEN_TRANSITION: "End of 1st loading screen",
	LOADING_SCREEN_COMPLETE: "Navigate to Onboarding",
} as const;

const viewed = (interaction: string) => ({
	name: VIEWED_PAGE,
	customAttributes: { source: LoadingScreenTracking, interaction },
	sendToAmplitude: true,
});
const transition = viewed(LoadingScreenInteractions.LOADING_SCREEN_TRANSITION);
const complete = viewed(LoadingScreenInteractions.LOADING_SCREEN_COMPLETE);

export const useLoadingScreenTracking = () => ({
	trackLoadingScreenTransition: useRecordEvent(transition),
	trackLoadingScreenComplete: useRecordEvent(complete),
});
