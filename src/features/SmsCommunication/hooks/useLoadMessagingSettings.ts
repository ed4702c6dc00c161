import { useQuery } from "@apollo/client/react";
import { COMMUNICATIONS_SETTINGS } from "../documents/inbox";

/** Whether the carriers let the business send texts. While that is unknown, they don't. */
export function useLoadMessagingSettings() {
	const { data, loading, error, refetch } = useQuery(COMMUNICATIONS_SETTINGS);
	const registrationStatus = data?.communicationSettings?.registrationStatus ?? undefined;
	const isRegistered =
		registrationStatus === "REGISTERED" || registrationStatus === "REGISTRATION_NOT_REQUIRED";
	return {
		carrierRegistrationRequired: !isRegistered,
		registrationStatus,
		loading,
		error,
		refetch,
	};
}
