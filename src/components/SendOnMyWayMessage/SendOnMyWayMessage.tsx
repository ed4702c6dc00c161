import { useNavigation, useRoute } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import type { OnMyWayConfiguration } from "@/components/AddressActions";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import { navigateBack } from "@/navigation/routes";
import { messages } from "./messages";
import { SendOnMyWayMessageForm } from "./SendOnMyWayMessageForm";

/** Tells a client that somebody is on the way to an appointment. */
export function SendOnMyWayMessage() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const params = (useRoute().params ?? {}) as Partial<OnMyWayConfiguration>;
	const title = formatMessage(messages.sendOnMyWayMessageHeader);
	const header = useBuildModalHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);

	const { personalNumber, companyNumber } = params.onMyWayCallbackOptions ?? {};
	const callbackOptions = [
		{ message: formatMessage(messages.sendOnMyWayPersonalOption), number: personalNumber },
		{ message: formatMessage(messages.sendOnMyWayOfficeOption), number: companyNumber },
	].flatMap(({ message, number }) => (number ? [{ message, number }] : []));
	return (
		<SendOnMyWayMessageForm
			appointmentId={params.objectId ?? ""}
			appointmentContacts={params.objectContacts ?? []}
			onMyWayMessageTemplate={params.onMyWayMessageTemplate ?? ""}
			callbackOptions={callbackOptions}
			onMyWayAssignedVehicle={params.onMyWayAssignedVehicle}
			afterSubmit={navigateBack}
		/>
	);
}
