import {
	type CustomFieldAttributes,
	type CustomFieldValue,
	customFieldCreateAttributes,
} from "@/components/CustomField";
import { buildEmails, buildPhones } from "../../utils/clientAttributes";
import type { ClientCreateState } from "../../utils/clientCreate";

/**
 * The values for a client's or a property's custom fields. They were typed into those fields of the form that take their
 * value from the client or the property.
 */
function buildCustomFields(
	formFields: readonly CustomFieldValue[] | undefined,
	recordFields: readonly CustomFieldValue[],
): CustomFieldAttributes[] | undefined {
	if (!formFields) return undefined;
	const recordFieldIds = recordFields.map((field) => field.customFieldConfiguration.id);
	const transferredFields = formFields.flatMap((field) => {
		const { customFieldConfiguration } = field;
		const sourceId = customFieldConfiguration.transferedFrom?.id;
		if (!sourceId || !recordFieldIds.includes(sourceId)) return [];
		return [{ ...field, customFieldConfiguration: { ...customFieldConfiguration, id: sourceId } }];
	});
	return customFieldCreateAttributes(transferredFields);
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
