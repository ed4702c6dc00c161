import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { getBannerErrors } from "@/components/Form";
import {
	buildEmails,
	buildPhones,
	type ClientCreateState,
	initClientCreate,
	isPropertySpecified,
	useUpsertClient,
} from "@/features/Client";
import type { FormBannerErrors, FormSubmitError } from "@/tessaline";
import { PosEvent, trackPosEvent } from "../../utils/posEvents";
import { messages } from "./messages";
import { useFindProperty } from "./useFindProperty";

/** Gives the sale's client a name, and a way to get the receipt. */
export function usePaymentSuccessView({ clientId }: { clientId: string }) {
	const { formatMessage } = useIntl();
	const { handleSubmit } = useUpsertClient(clientId);
	const findProperty = useFindProperty(clientId);
	const [formBannerErrors, setFormBannerErrors] = useState<FormBannerErrors>({});
	/** Reads the client from the form's fields. */
	const readClientRef = useRef<() => ClientCreateState>(null);
	const readClient = () => readClientRef.current?.() ?? initClientCreate;
	/**
	 * The client's address, so that it is created once, even if it is corrected later. `mayExist` without an `id`: it was
	 * sent, but the response got lost.
	 */
	const savedPropertyRef = useRef<{ id?: string; mayExist: boolean }>({ mayExist: false });

	const isFormValid = (): boolean => {
		const { firstName, emails, phones } = readClient();
		const isReachable =
			emails.some(({ address }) => address.trim()) ||
			phones.some(({ number, smsAllowed }) => smsAllowed && number.trim());
		const missingFieldTexts: string[] = [];
		if (!firstName?.trim()) missingFieldTexts.push(formatMessage(messages.firstNameRequired));
		if (!isReachable) missingFieldTexts.push(formatMessage(messages.emailOrPhoneRequired));
		if (missingFieldTexts.length === 0) return true;
		setFormBannerErrors({
			bannerError: {
				title: formatMessage(messages.requiredFieldsMissing),
				messages: missingFieldTexts,
			},
		});
		return false;
	};

	const handleSaveClient = async () => {
		setFormBannerErrors({});
		const typedClient = readClient();
		const hasProperty = isPropertySpecified(typedClient.property);
		const savedProperty = savedPropertyRef.current;
		if (hasProperty && !savedProperty.id && savedProperty.mayExist)
			savedProperty.id = await findProperty();
		savedProperty.mayExist ||= hasProperty;
		const response = await handleSubmit({
			firstName: typedClient.firstName,
			lastName: typedClient.lastName ?? "",
			phones: buildPhones(typedClient.phones),
			emails: buildEmails(typedClient.emails),
			...(hasProperty && {
				properties: [{ ...typedClient.property, id: savedProperty.id, customFields: [] }],
			}),
		});
		const savedPropertyId = response.data.client.clientProperties.nodes[0]?.id;
		if (hasProperty) savedProperty.id ??= savedPropertyId;
		trackPosEvent(PosEvent.UpdatedPaymentClient);
		return typedClient;
	};

	const handleSubmitError = (error: FormSubmitError) =>
		setFormBannerErrors(getBannerErrors(error, formatMessage(messages.serverValidationError)));

	return {
		formBannerErrors,
		clientRef: readClientRef,
		isFormValid,
		handleSaveClient,
		handleSubmitError,
	};
}
