import { useQuery } from "@apollo/client/react";
import { COMMUNICATIONS_SETTINGS } from "../documents/inbox";
import { useRefetchUntilRegistered } from "./useRefetchUntilRegistered";

/** Whether the carriers let the business send texts. While that is unknown, they don't. */
export function useLoadMessagingSettings() {
	const { data, loading, error, refetch } = useQuery(COMMUNICATIONS_SETTINGS);
	const registrationStatus = data?.communicationSettings?.registrationStatus;
	const isRegistered =
		registrationStatus === "REGISTERED" || registrationStatus === "REGISTRATION_NOT_REQUIRED";
	const refetchIfNeeded = useRefetchUntilRegistered(isRegistered, { refetch, loading });
	return {
		refetchIfNeeded,
		carrierRegistrationRequired: !isRegistered,
		registrationStatus,
		loading: loading && !data,
		error,
	};
}
