import { useQuery } from "@apollo/client/react";
import { ClientNotificationId } from "@/graphql/enums";
import { ACCOUNT_DETAILS, GET_SMS_ON_MY_WAY_TEMPLATE } from "./documents";

/** The account's text for somebody who is on the way, with the company's name in it, and whom to call back. */
export function useSmsOnMyWayTemplate({ skip = false } = {}) {
	const { data, loading, error, refetch } = useQuery(GET_SMS_ON_MY_WAY_TEMPLATE, {
		variables: { clientNotificationId: ClientNotificationId.ON_MY_WAY },
		fetchPolicy: "cache-and-network",
		skip,
	});
	const { data: details } = useQuery(ACCOUNT_DETAILS, {
		fetchPolicy: "cache-and-network",
		errorPolicy: "all",
		skip,
	});
	const { companyDetails, currentUser } = details?.account ?? {};
	// The first that is a text message: other kinds come without one.
	const template = data?.clientNotification?.templates.nodes.find(({ message }) => message)?.message
		.current;
	// A function, since "$" would mean something in a text.
	const filled = template?.replace("{{COMPANY_NAME}}", () => companyDetails?.name ?? "");
	const personalNumber = currentUser?.phone?.friendly;
	return {
		/** Absent until the service has said it all: the client reads the company's name and number in it. */
		onMyWayMessageTemplate: data && companyDetails ? (filled ?? "") : undefined,
		onMyWayCallbackOptions: {
			// The service hides some people's numbers.
			personalNumber: personalNumber?.includes("*") ? undefined : (personalNumber ?? undefined),
			companyNumber: companyDetails?.phone,
		},
		onMyWayAssignedVehicle: currentUser?.assignedVehicle,
		loading,
		error,
		refetch,
	};
}
