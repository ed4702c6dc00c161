import { differenceInDays } from "date-fns/differenceInDays";
import { Platform } from "react-native";
import type { AcceptedVia } from "@/graphql/enums";
import { ACCEPTED_THROUGH_ONELINK, useRecordEvent } from "@/utils/analytics";

interface Acceptance {
	acceptedVia?: AcceptedVia;
	userCreatedAt?: string;
}

/** Analytics: how an invitation was accepted, and how long after it was created. */
export function useJoinTeamTrackingEvents({ acceptedVia, userCreatedAt }: Acceptance) {
	const trackAcceptedOneLinkEvent = useRecordEvent({
		name: ACCEPTED_THROUGH_ONELINK,
		customAttributes: {
			method: acceptedVia,
			os: Platform.OS,
			...(userCreatedAt && { days: differenceInDays(new Date(), new Date(userCreatedAt)) }),
		},
		sendToAmplitude: true,
	});
	return { trackAcceptedOneLinkEvent };
}
