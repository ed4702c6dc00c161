import isEqual from "fast-deep-equal";
import { type CustomFieldValue, customFieldEditAttributes } from "@/components/CustomField";
import {
	type ClientUpdateAttributes,
	getInitialValuesForBilling,
	onNewestAddress,
} from "@/features/Client";
import type { ClientProperty, ClientRecord } from "@/hooks/useClientQuery";

const ADDRESS = ["street1", "street2", "city", "province", "postalCode"] as const;
type AddressTexts = Record<(typeof ADDRESS)[number] | "country", string>;

export interface PropertyFormValues {
	property: AddressTexts & {
		id: string;
		name: string;
		taxRateId: string;
		/** Whether the client's invoices go to this property. */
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
			customFields: property ? property.customFields : defaultCustomFields,
		},
		// If invoices go to this property, the form starts without another address.
		billing: getInitialValuesForBilling(
			property?.isBillingAddress ? null : { billingAddress: billingAddress ?? null },
			defaultCountry,
		),
	};
}

/** Values of the form that aren't saved with the property. The last three are of a place that was picked. */
const UNSAVED = ["matchesBilling", "latitude", "longitude", "placeId"];

export function getPropertyAddressFromFormFields({ property }: PropertyFormValues) {
	const { id: _, taxRateId, customFields, ...fields } = property;
	const saved = Object.entries(fields).filter(([name]) => !UNSAVED.includes(name));
	return {
		...(Object.fromEntries(saved) as Omit<typeof fields, "matchesBilling">),
		...(taxRateId && { taxRateId }),
		customFields: customFieldEditAttributes(customFields),
	};
}

/** A country that isn't the account's counts as input. */
export const isBillingAddressBlankInForm = (billing: AddressTexts, accountCountry: string) =>
	ADDRESS.every((part) => !billing[part]) && billing.country === accountCountry;

const addressOf = ({ street1, street2, city, province, postalCode, country }: AddressTexts) => ({
	street1,
	street2,
	city,
	province,
	postalCode,
	country,
});

/**
 * What to save: this property, and the client's billing address if the form has changed it. The service stores both
 * separately, so invoices would still go to the old street of a property that has moved. The billing address keeps
 * its own name.
 */
export function getPropertyAttributes(
	values: PropertyFormValues,
	showBillingSection: boolean,
	accountCountry: string,
	/** The former address; absent for a new property. */
	before?: AddressTexts,
): ClientUpdateAttributes {
	const { property, billing } = values;
	const attributes = getPropertyAddressFromFormFields(values);
	const properties = [{ ...attributes, id: property.id || undefined }];
	const isBlank = isBillingAddressBlankInForm(billing, accountCountry);
	const hasMoved = property.matchesBilling && before && isMoved(property, before);
	if (!showBillingSection || (isBlank && !hasMoved)) return { properties };
	return { properties, billingAddress: addressOf(property.matchesBilling ? property : billing) };
}

export const isMoved = (now: AddressTexts, before: AddressTexts): boolean =>
	!isEqual(addressOf(now), addressOf(before));

/** The user's changes of the address on what is stored now; the client may also be billed elsewhere meanwhile. */
export function onStoredProperty(
	values: PropertyFormValues,
	before: PropertyFormValues["property"],
	{ address, isBillingAddress }: Pick<ClientProperty, "address" | "isBillingAddress">,
	defaultCountry: string,
): PropertyFormValues {
	const { property } = values;
	const matchesBilling =
		property.matchesBilling === before.matchesBilling ? isBillingAddress : property.matchesBilling;
	const newest = onNewestAddress(property, before, textsOf(address, defaultCountry));
	return { ...values, property: { ...newest, matchesBilling } };
}

const ADDRESS_PARTS: readonly string[] = [...ADDRESS, "country"];

/** Only what differs from `before`, since others change the property as well; an address is sent as a whole. */
export function getPropertyChanges(
	now: ClientUpdateAttributes,
	before: ClientUpdateAttributes,
): ClientUpdateAttributes {
	const [property = {}] = now.properties ?? [];
	const [was = {}] = before.properties ?? [];
	const differs = (name: string) =>
		!isEqual(property[name as keyof typeof property], was[name as keyof typeof was]);
	const hasMoved = ADDRESS_PARTS.some(differs);
	const changed = Object.entries(property).filter(([name]) =>
		ADDRESS_PARTS.includes(name) ? hasMoved : name === "id" || differs(name),
	);
	const customFields = property.customFields?.filter(
		(field) => !was.customFields?.some((one) => isEqual(one, field)),
	);
	return {
		properties: [
			{ ...Object.fromEntries(changed), ...(customFields?.length ? { customFields } : {}) },
		],
		...(now.billingAddress &&
			!isEqual(now.billingAddress, before.billingAddress) && {
				billingAddress: now.billingAddress,
			}),
	};
}
