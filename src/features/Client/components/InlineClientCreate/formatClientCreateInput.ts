import {
	type CustomFieldAttributes,
	type CustomFieldValue,
	customFieldCreateAttributes,
} from "@/components/CustomField";
import { buildEmails, buildPhones, type ClientCreateState } from "../../utils/clientCreate";

/** The values of a form that begin with a client's or a property's own field, as that field's values. */
function buildCustomFields(
	formFields: readonly CustomFieldValue[] | undefined,
	recordFields: readonly CustomFieldValue[],
): CustomFieldAttributes[] | undefined {
	const recordFieldIds = recordFields.map(
		({ customFieldConfiguration }) => customFieldConfiguration.id,
	);
	return (
		formFields &&
		customFieldCreateAttributes(
			formFields.flatMap((field) => {
				const { customFieldConfiguration } = field;
				const id = customFieldConfiguration.transferedFrom?.id;
				return id && recordFieldIds.includes(id)
					? [{ ...field, customFieldConfiguration: { ...customFieldConfiguration, id } }]
					: [];
			}),
		)
	);
}

/** The service expects these labels in capitals. */
const withUpperCaseLabel = <Entry extends { description: string }>(entry: Entry) => ({
	...entry,
	description: entry.description.toUpperCase(),
});

/** The input to create a client typed into another form, with that form's custom fields. */
export function formatClientCreateInput(
	state: ClientCreateState,
	customFields?: readonly CustomFieldValue[],
) {
	const { firstName, lastName, companyName, isCompany, billingAddress } = state;
	const { city, country, postalCode, province, street1, street2 } = state.property ?? {};
	return {
		firstName,
		lastName,
		companyName,
		isCompany,
		billingAddress,
		emails: buildEmails(state.emails).map(withUpperCaseLabel),
		phones: buildPhones(state.phones).map(withUpperCaseLabel),
		customFields: buildCustomFields(customFields, state.clientCustomFields),
		properties: [
			{
				address: { city, country, postalCode, province, street1, street2 },
				customFields: buildCustomFields(customFields, state.propertyCustomFields),
			},
		],
	};
}

export type ClientCreateInput = ReturnType<typeof formatClientCreateInput>;
