import { type RouteProp, useRoute } from "@react-navigation/native";
import { NavigationHeader } from "@/components/NavigationHeader";
import type { RouteParams } from "@/navigation/routes";
import { LinkGoogleAccount } from "./LinkGoogleAccount";

type Route = RouteProp<{ Screen: RouteParams["LinkGoogleAccount"] }>;

export function LinkGoogleAccountLoader() {
	const { uid, authToken } = useRoute<Route>().params;
	return (
		<>
			<NavigationHeader withLogoHeader />
			<LinkGoogleAccount uid={uid} authToken={authToken} />
		</>
	);
}
