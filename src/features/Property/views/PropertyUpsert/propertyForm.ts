import { type CustomFieldValue, customFieldEditAttributes } from "@/components/CustomField";
import { type ClientUpdateAttributes, getInitialValuesForBilling } from "@/features/Client";
import type { ClientProperty, ClientRecord } from "@/hooks/useClientQuery";

const ADDRESS = ["street1", "street2", "city", "province", "postalCode"] as const;
type AddressTexts = Record<(typeof ADDRESS)[number] | "country", string>;

export interface PropertyFormValues {
	property: AddressTexts & {
		id: string;
		name: string;
		taxRateId: string;
		/** Whether the client's invoices go here. */
		matchesBilling: boolean;
		customFields: CustomFieldValue[];
	};
	billing: AddressTexts;
}

interface Beginning {
	defaultCountry: string;
	defaultCustomFields: CustomFieldValue[];
	billingAddress?: ClientRecord["billingAddress"];
	property?: ClientProperty;
}

const textsOf = (address: ClientProperty["address"] | undefined, defaultCountry: string) =>
	getInitialValuesForBilling(
		address && { billingAddress: { ...address, name: null } },
		defaultCountry,
	);

export function getInitialPropertyValues({
	defaultCountry,
	defaultCustomFields,
	billingAddress,
	property,
}: Beginning): PropertyFormValues {
	return {
		property: {
			...textsOf(property?.address, defaultCountry),
			id: property?.id ?? "",
			name: property?.name ?? "",
			taxRateId: property?.taxRate?.id ?? "",
			matchesBilling: property?.isBillingAddress ?? true,
			customFields: property?.customFields ?? defaultCustomFields,
		},
		// One that bills to this very property has no other address to begin with.
		billing: getInitialValuesForBilling(
			property?.isBillingAddress ? null : { billingAddress: billingAddress ?? null },
			defaultCountry,
		),
	};
}

export function getPropertyAddressFromFormFields({ property }: PropertyFormValues) {
	const { name, city, country, postalCode, province, street1, street2, taxRateId } = property;
	return {
		name,
		city,
		country,
		postalCode,
		province,
		street1,
		street2,
		...(taxRateId && { taxRateId }),
		customFields: customFieldEditAttributes(property.customFields),
	};
}

/** Another country alone is something that somebody chose. */
export const isBillingAddressBlankInForm = (billing: AddressTexts, accountCountry: string) =>
	ADDRESS.every((part) => !billing[part]) && billing.country === accountCountry;

/** What is saved of the client: this property, and his billing address where the form has changed it. */
export function getPropertyAttributes(
	values: PropertyFormValues,
	showBillingSection: boolean,
	accountCountry: string,
): ClientUpdateAttributes {
	const address = getPropertyAddressFromFormFields(values);
	const properties = [{ ...address, id: values.property.id || undefined }];
	const { billing } = values;
	if (!showBillingSection || isBillingAddressBlankInForm(billing, accountCountry))
		return { properties };
	const { street1, street2, city, province, postalCode, country } = billing;
	if (!values.property.matchesBilling)
		return {
			properties,
			billingAddress: { street1, street2, city, province, postalCode, country },
		};
	const { taxRateId: _, customFields: __, ...billingAddress } = address;
	return { properties, billingAddress };
}
