import {
	type FeatureRoute,
	JOIN_TEAM_ROUTE,
	lazyScreen,
	PERMISSION_PROMPT_ROUTE,
	USER_CREATE_ROUTE,
	USER_EDIT_PROFILE_ROUTE,
	VERIFY_EMAIL_ROUTE,
	WELCOME_PROMPT_ROUTE,
} from "@/navigation/routes";

/** What the steps of joining a team have in common. They can't be left by swiping back. */
const joinStep = { options: { gestureEnabled: false }, isOnWhite: true };

export const routes: FeatureRoute[] = [
	{
		name: JOIN_TEAM_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JoinTeam")).JoinTeam),
		...joinStep,
	},
	{
		name: PERMISSION_PROMPT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JoinTeam")).PermissionPrompt),
		...joinStep,
	},
	{
		name: WELCOME_PROMPT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JoinTeam")).WelcomePrompt),
		...joinStep,
	},
	{
		name: USER_CREATE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/UserCreate")).UserCreate),
	},
	{
		name: USER_EDIT_PROFILE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/UserProfileEdit")).UserProfileEdit),
	},
	{
		name: VERIFY_EMAIL_ROUTE,
		screen: lazyScreen(async () => (await import("./views/VerifyEmail")).VerifyEmail),
	},
];
