import { NavigationHeader } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { LinkGoogleAccount } from "./LinkGoogleAccount";

export function LinkGoogleAccountLoader() {
	const { uid, authToken } = useParams("LinkGoogleAccount");
	return (
		<>
			<NavigationHeader withLogoHeader />
			<LinkGoogleAccount uid={uid} authToken={authToken} />
		</>
	);
}
