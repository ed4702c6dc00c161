import { useNavigation } from "@react-navigation/native";
import { useEffect, useLayoutEffect } from "react";
import { FullCarouselProvider } from "@/components/FullCarousel";
import { useBuildDarkBriskoLogoHeaderOptions } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { PermissionPrompt } from "./PermissionPrompt";
import { useJoinTeamTrackingEvents } from "./useJoinTeamTrackingEvents";

/** Asks a new team member for the permissions that a field worker's app needs. */
export function PermissionPromptLoader() {
	const { name, acceptedVia } = useParams("PermissionPrompt");
	const navigation = useNavigation();
	const headerOptions = useBuildDarkBriskoLogoHeaderOptions();
	useLayoutEffect(() => navigation.setOptions(headerOptions), [navigation, headerOptions]);

	const { user } = useUserContext();
	const { trackAcceptedOneLinkEvent } = useJoinTeamTrackingEvents({
		acceptedVia,
		userCreatedAt: user.createdAt,
	});
	useEffect(() => trackAcceptedOneLinkEvent(), [trackAcceptedOneLinkEvent]);

	return (
		<FullCarouselProvider>
			<PermissionPrompt name={name} />
		</FullCarouselProvider>
	);
}
