import isEqual from "fast-deep-equal";
import { type CustomFieldValue, customFieldEditAttributes } from "@/components/CustomField";
import {
	applyAddressChanges,
	type ClientUpdateAttributes,
	getInitialValuesForBilling,
} from "@/features/Client";
import type { ClientProperty, ClientRecord } from "@/hooks/useClientQuery";

const TYPED_ADDRESS_PARTS = ["street1", "street2", "city", "province", "postalCode"] as const;
type AddressTexts = Record<(typeof TYPED_ADDRESS_PARTS)[number] | "country", string>;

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

interface InitialData {
	defaultCountry: string;
	defaultCustomFields: CustomFieldValue[];
	billingAddress?: ClientRecord["billingAddress"];
	property?: ClientProperty;
}

const toAddressTexts = (address: ClientProperty["address"] | undefined, defaultCountry: string) =>
	getInitialValuesForBilling(
		address && { billingAddress: { ...address, name: null } },
		defaultCountry,
	);

export function getInitialPropertyValues({
	defaultCountry,
	defaultCustomFields,
	billingAddress,
	property,
}: InitialData): PropertyFormValues {
	return {
		property: {
			...toAddressTexts(property?.address, defaultCountry),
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
const UNSAVED_FIELDS = ["matchesBilling", "latitude", "longitude", "placeId"];

export function getPropertyAddressFromFormFields({ property }: PropertyFormValues) {
	const { id: _, taxRateId, customFields, ...fields } = property;
	const savedFields = Object.entries(fields).filter(([name]) => !UNSAVED_FIELDS.includes(name));
	return {
		...(Object.fromEntries(savedFields) as Omit<typeof fields, "matchesBilling">),
		...(taxRateId && { taxRateId }),
		customFields: customFieldEditAttributes(customFields),
	};
}

/** A country that isn't the account's counts as input. */
export const isBillingAddressBlankInForm = (billing: AddressTexts, accountCountry: string) =>
	TYPED_ADDRESS_PARTS.every((part) => !billing[part]) && billing.country === accountCountry;

/** Without the other fields of a property. */
const pickAddress = ({ street1, street2, city, province, postalCode, country }: AddressTexts) => ({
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
	if (!showBillingSection) return { properties };

	const isOtherAddressTyped = !isBillingAddressBlankInForm(billing, accountCountry);
	const isBilledPropertyMoved =
		property.matchesBilling && before !== undefined && isAddressChanged(property, before);
	if (!isOtherAddressTyped && !isBilledPropertyMoved) return { properties };
	return { properties, billingAddress: pickAddress(property.matchesBilling ? property : billing) };
}

export const isAddressChanged = (address: AddressTexts, before: AddressTexts): boolean =>
	!isEqual(pickAddress(address), pickAddress(before));

/** The user's changes of the address on what is stored now; the client may also be billed elsewhere meanwhile. */
export function applyToStoredProperty(
	values: PropertyFormValues,
	before: PropertyFormValues["property"],
	{ address, isBillingAddress }: Pick<ClientProperty, "address" | "isBillingAddress">,
	defaultCountry: string,
): PropertyFormValues {
	const { property } = values;
	const isSwitchChanged = property.matchesBilling !== before.matchesBilling;
	const matchesBilling = isSwitchChanged ? property.matchesBilling : isBillingAddress;
	const storedAddress = toAddressTexts(address, defaultCountry);
	const mergedProperty = applyAddressChanges(property, before, storedAddress);
	return { ...values, property: { ...mergedProperty, matchesBilling } };
}

const ADDRESS_FIELDS: readonly string[] = [...TYPED_ADDRESS_PARTS, "country"];

/**
 * Only what differs from `attributesBefore`, since others change the property as well; an address is sent as a whole.
 */
export function getPropertyChanges(
	attributes: ClientUpdateAttributes,
	attributesBefore: ClientUpdateAttributes,
): ClientUpdateAttributes {
	const [property = {}] = attributes.properties ?? [];
	const [propertyBefore = {}] = attributesBefore.properties ?? [];
	const isFieldChanged = (name: string) => {
		const key = name as keyof typeof property;
		return !isEqual(property[key], propertyBefore[key]);
	};
	const hasNewAddress = ADDRESS_FIELDS.some(isFieldChanged);
	const changedFields = Object.entries(property).filter(([name]) => {
		if (name === "id") return true;
		return ADDRESS_FIELDS.includes(name) ? hasNewAddress : isFieldChanged(name);
	});
	const changedProperty: typeof property = Object.fromEntries(changedFields);

	const changedCustomFields = (property.customFields ?? []).filter(
		(field) => !propertyBefore.customFields?.some((fieldBefore) => isEqual(fieldBefore, field)),
	);
	if (changedCustomFields.length > 0) changedProperty.customFields = changedCustomFields;

	const { billingAddress } = attributes;
	const isBillingChanged =
		billingAddress && !isEqual(billingAddress, attributesBefore.billingAddress);
	return { properties: [changedProperty], ...(isBillingChanged && { billingAddress }) };
}
