import { useRoute } from "@react-navigation/native";
import { useIntl } from "react-intl";
import type { OnMyWayConfiguration } from "@/components/AddressActions";
import { useModalTitle } from "@/components/NavigationHeader";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { messages } from "./messages";
import { SendOnMyWayMessageForm } from "./SendOnMyWayMessageForm";

/** Tells a client that a worker is on the way to an appointment. */
export function SendOnMyWayMessage() {
	const { formatMessage } = useIntl();
	const closeScreen = useCloseScreen();
	const route = useRoute();
	const params = (route.params ?? {}) as Partial<OnMyWayConfiguration>;
	useModalTitle(formatMessage(messages.sendOnMyWayMessageHeader));

	const { personalNumber, companyNumber } = params.onMyWayCallbackOptions ?? {};
	const callbackOptions = [
		{
			owner: "personal" as const,
			message: formatMessage(messages.sendOnMyWayPersonalOption),
			number: personalNumber,
		},
		{
			owner: "company" as const,
			message: formatMessage(messages.sendOnMyWayOfficeOption),
			number: companyNumber,
		},
	].flatMap(({ number, ...option }) => (number ? [{ ...option, number }] : []));
	return (
		<SendOnMyWayMessageForm
			appointmentId={params.objectId ?? ""}
			appointmentContacts={params.objectContacts ?? []}
			onMyWayMessageTemplate={params.onMyWayMessageTemplate ?? ""}
			callbackOptions={callbackOptions}
			onMyWayAssignedVehicle={params.onMyWayAssignedVehicle}
			afterSubmit={closeScreen}
		/>
	);
}
