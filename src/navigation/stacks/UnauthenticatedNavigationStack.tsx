import { useMemo } from "react";
import { Loading } from "@/components/LoadAndError";
import { LayoutContext } from "../layout/LayoutProvider";
import {
	JOIN_TEAM_ROUTE,
	LANDING_ROUTE,
	LOGGING_OUT_ROUTE,
	LOGIN_ROUTE,
	PERMISSION_PROMPT_ROUTE,
	type RouteName,
	routesInGroups,
	WELCOME_PROMPT_ROUTE,
} from "../routes";
import { createStack } from "./screens";
import { usePrefetchScreens } from "./usePrefetchScreens";

const groups = ["joining", "signIn"] as const;
const screens = routesInGroups(groups);
/** Login comes first, since most users have an account. */
const likelyNextScreens: RouteName[] = [LOGIN_ROUTE, ...screens];
const invitationScreens: RouteName[] = [
	JOIN_TEAM_ROUTE,
	PERMISSION_PROMPT_ROUTE,
	WELCOME_PROMPT_ROUTE,
];

const LoggingOutScreen = () => <Loading />;
const Stack = createStack(groups, { [LOGGING_OUT_ROUTE]: LoggingOutScreen });

interface Props {
	/** Shows nothing to press until the last user's data is deleted. */
	isLoggingOut?: boolean;
	/** The screens for accepting an invitation come first. */
	shouldJoinTeam?: boolean;
}

/** The screens for users who aren't signed in. */
export function UnauthenticatedNavigationStack({ isLoggingOut, shouldJoinTeam }: Props) {
	usePrefetchScreens(likelyNextScreens);
	const layoutOfSignedOutUser = useMemo(() => {
		const isAvailable = (name: RouteName) => {
			if (name === LOGGING_OUT_ROUTE) return isLoggingOut;
			if (isLoggingOut) return false;
			return shouldJoinTeam || !invitationScreens.includes(name);
		};
		return {
			layout: "classic",
			unavailableRoutes: screens.filter((name) => !isAvailable(name)),
			// Restarts the navigation, or an open landing screen would hide a new invitation.
			restartKey: shouldJoinTeam ? JOIN_TEAM_ROUTE : LANDING_ROUTE,
		} as const;
	}, [isLoggingOut, shouldJoinTeam]);
	return (
		<LayoutContext value={layoutOfSignedOutUser}>
			<Stack />
		</LayoutContext>
	);
}
