import {
	type FeatureRoute,
	lazyScreen,
	RECEPTIONIST_CONVERSATION_ROUTE,
	RECEPTIONIST_DASHBOARD_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: RECEPTIONIST_DASHBOARD_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/ReceptionistDashboard")).ReceptionistDashboard,
		),
	},
	{
		name: RECEPTIONIST_CONVERSATION_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/ReceptionistConversation")).ReceptionistConversation,
		),
		// Newer iPhones go back by a swipe anywhere: one that looks for a place in the recording would leave it.
		options: { fullScreenGestureEnabled: false },
	},
];
