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
	const client = useRef<() => ClientCreateState>(null);
	const read = () => client.current?.() ?? initClientCreate;
	/** The address is created once, even if it is corrected later. */
	const property = useRef<{ id?: string; mayBeThere: boolean }>({ mayBeThere: false });

	const isFormValid = (): boolean => {
		const { firstName, emails, phones } = read();
		const isReachable =
			emails.some(({ address }) => address.trim()) ||
			phones.some(({ number, smsAllowed }) => smsAllowed && number.trim());
		const missing = [
			firstName?.trim() ? undefined : messages.firstNameRequired,
			isReachable ? undefined : messages.emailOrPhoneRequired,
		].filter((message) => message !== undefined);
		if (!missing.length) return true;
		setFormBannerErrors({
			bannerError: {
				title: formatMessage(messages.requiredFieldsMissing),
				messages: missing.map((message) => formatMessage(message)),
			},
		});
		return false;
	};

	const handleSaveClient = async () => {
		setFormBannerErrors({});
		const typed = read();
		const hasProperty = isPropertySpecified(typed.property);
		const stored = property.current;
		if (hasProperty && !stored.id && stored.mayBeThere) stored.id = await findProperty();
		stored.mayBeThere ||= hasProperty;
		const saved = await handleSubmit({
			firstName: typed.firstName,
			lastName: typed.lastName ?? "",
			phones: buildPhones(typed.phones),
			emails: buildEmails(typed.emails),
			...(hasProperty && {
				properties: [{ ...typed.property, id: stored.id, customFields: [] }],
			}),
		});
		const made = saved.data.client.clientProperties.nodes[0]?.id;
		if (hasProperty) stored.id ??= made;
		trackPosEvent(PosEvent.UpdatedPaymentClient);
		return typed;
	};

	const handleSubmitError = (error: FormSubmitError) =>
		setFormBannerErrors(getBannerErrors(error, formatMessage(messages.serverValidationError)));

	return { formBannerErrors, clientRef: client, isFormValid, handleSaveClient, handleSubmitError };
}
