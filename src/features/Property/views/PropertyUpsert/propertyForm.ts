import isEqual from "fast-deep-equal";
import type { CustomFieldValue } from "@/components/CustomField";
import {
	type AddressTexts,
	applyAddressChanges,
	getInitialValuesForBilling,
	pickAddress,
} from "@/features/Client";
import type { ClientProperty, ClientRecord } from "@/hooks/useClientQuery";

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

export const isAddressChanged = (address: AddressTexts, addressBefore: AddressTexts): boolean =>
	!isEqual(pickAddress(address), pickAddress(addressBefore));

interface StoredState {
	/** The property when the form opened. */
	propertyBefore: PropertyFormValues["property"];
	/** As the service has it now. */
	storedProperty: Pick<ClientProperty, "address" | "isBillingAddress">;
	defaultCountry: string;
}

/** The user's changes of the address on what is stored now; the client may also be billed elsewhere meanwhile. */
export function applyToStoredProperty(
	values: PropertyFormValues,
	{ propertyBefore, storedProperty, defaultCountry }: StoredState,
): PropertyFormValues {
	const { address, isBillingAddress } = storedProperty;
	const { property } = values;
	const isSwitchChanged = property.matchesBilling !== propertyBefore.matchesBilling;
	const matchesBilling = isSwitchChanged ? property.matchesBilling : isBillingAddress;
	const storedAddress = toAddressTexts(address, defaultCountry);
	const mergedProperty = applyAddressChanges(property, propertyBefore, storedAddress);
	return { ...values, property: { ...mergedProperty, matchesBilling } };
}
