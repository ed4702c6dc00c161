import { useQuery } from "@apollo/client/react";
import { ClientNotificationId } from "@/graphql/enums";
import { ACCOUNT_DETAILS, GET_SMS_ON_MY_WAY_TEMPLATE } from "./documents";

/** The account's text for "on my way", with the company's name filled in, and the numbers to call back. */
export function useSmsOnMyWayTemplate({ skip = false } = {}) {
	const { data, loading, error, refetch } = useQuery(GET_SMS_ON_MY_WAY_TEMPLATE, {
		variables: { clientNotificationId: ClientNotificationId.ON_MY_WAY },
		fetchPolicy: "cache-and-network",
		skip,
	});
	const { data: accountData, error: accountError } = useQuery(ACCOUNT_DETAILS, {
		fetchPolicy: "cache-and-network",
		errorPolicy: "all",
		skip,
	});
	const { companyDetails, currentUser } = accountData?.account ?? {};
	// Templates of other kinds have no message.
	const smsTemplate = data?.clientNotification?.templates.nodes.find(({ message }) => message);
	const messageTemplate = smsTemplate?.message.current.replace(
		"{{COMPANY_NAME}}",
		// A function, since "$" has a special meaning in a replacement string.
		() => companyDetails?.name ?? "",
	);
	const personalNumber = currentUser?.phone?.friendly;
	return {
		/** Undefined until both queries have a result: the client reads the company's name and number in it. */
		onMyWayMessageTemplate: data && companyDetails ? (messageTemplate ?? "") : undefined,
		isOnMyWayMissing: Boolean(error ?? accountError),
		onMyWayCallbackOptions: {
			// The service masks some users' numbers.
			personalNumber: personalNumber?.includes("*") ? undefined : (personalNumber ?? undefined),
			companyNumber: companyDetails?.phone,
		},
		onMyWayAssignedVehicle: currentUser?.assignedVehicle,
		loading,
		error,
		refetch,
	};
}
