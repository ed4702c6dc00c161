import {
	type FeatureRoute,
	JOIN_TEAM_ROUTE,
	lazyScreen,
	PERMISSION_PROMPT_ROUTE,
	WELCOME_PROMPT_ROUTE,
} from "@/navigation/routes";

const options = { gestureEnabled: false };

export const routes: FeatureRoute[] = [
	{
		name: JOIN_TEAM_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JoinTeam")).JoinTeam),
		options,
	},
	{
		name: PERMISSION_PROMPT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JoinTeam")).PermissionPrompt),
		options,
	},
	{
		name: WELCOME_PROMPT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JoinTeam")).WelcomePrompt),
		options,
	},
];
