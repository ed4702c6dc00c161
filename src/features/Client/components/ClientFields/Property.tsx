import { memo, useState } from "react";
import { useIntl } from "react-intl";
import { Address, type AddressProps, type ParsedPlace } from "@/components/Address";
import { type CustomFieldValue, isFilledIn } from "@/components/CustomField";
import { IconContainer } from "@/components/IconContainer";
import { Switch } from "@/tessaline";
import type { PropertyValue } from "../../utils/clientCreate";
import { AdditionalPropertyFields } from "./AdditionalPropertyFields";
import { propertyMessages as messages } from "./messages";

/** Tells the place search which form uses it. */
export enum GoogleAutocompleteChannelEnum {
	ClientCreateAddress = 1,
	ClientCreateBillingAddress = 2,
	ClientEditAddress = 3,
	ClientEditBillingAddress = 4,
}

type InForm = Pick<AddressProps, "topOfFormRef"> & {
	scrollViewRef?: AddressProps["scrollRef"];
	autoFocusChildren?: boolean;
	/** The screen holds the values, not the surrounding form. */
	isCreate?: boolean;
};

interface PropertyProps extends InForm {
	property?: PropertyValue;
	label?: string;
	/** Binds the address to "street1" and not to "property.street1". */
	noFieldNamePrefix?: boolean;
	validations?: AddressProps["validations"];
	propertyCustomFields?: CustomFieldValue[];
	billingMatchesPropertyToggle?: { value: "on" | "off"; display: "show" | "hide" };
	newProperty?: boolean;
	/** Restored from a draft: nothing is hidden. */
	isRestored?: boolean;
	showCustomFields?: boolean;
	/** Called with the whole property after any change of its address or tax rate. */
	onPropertyChange?: (property: PropertyValue) => void;
	onAutocompletePropertyAddressSelected?: (place: ParsedPlace) => void;
	onPropertyCustomFieldsChange?: (fields: CustomFieldValue[]) => void;
	onBillingAddressMatchesPropertyChange?: (matches: boolean) => void;
}

/** Where the work is done. For a new client only the street shows at first. */
export const Property = memo(function Property({
	property,
	isCreate = false,
	label,
	noFieldNamePrefix = false,
	validations,
	propertyCustomFields,
	billingMatchesPropertyToggle = { value: "on", display: "hide" },
	newProperty = false,
	isRestored = false,
	showCustomFields = true,
	autoFocusChildren,
	scrollViewRef,
	topOfFormRef,
	onPropertyChange,
	onAutocompletePropertyAddressSelected,
	onPropertyCustomFieldsChange,
	onBillingAddressMatchesPropertyChange,
}: PropertyProps) {
	const { formatMessage } = useIntl();
	const [isOpen, toggleAdditionalFields] = useState(!isCreate);
	const { street2, city, province, postalCode, taxRateId } = property ?? {};
	const showAllFields =
		isOpen || (isRestored && [street2, city, province, postalCode].some(Boolean));
	const hasMore = Boolean(taxRateId) || propertyCustomFields?.some(isFilledIn);
	if (!property && !isCreate) return null;
	return (
		<>
			<Address<PropertyValue>
				address={property}
				attributes={{
					fieldNamePrefix: noFieldNamePrefix ? undefined : "property",
					primaryLabel: label || formatMessage(messages.propertyAddress),
				}}
				validations={validations}
				onChange={onPropertyChange}
				onAutocompleteAddressSelected={onAutocompletePropertyAddressSelected}
				showAllFields={showAllFields}
				toggleAdditionalFields={toggleAdditionalFields}
				showNameField={!isCreate}
				channel={
					isCreate
						? GoogleAutocompleteChannelEnum.ClientCreateAddress
						: GoogleAutocompleteChannelEnum.ClientEditAddress
				}
				scrollRef={scrollViewRef}
				topOfFormRef={topOfFormRef}
				useControlledInputs={isCreate}
			/>
			{property && showCustomFields ? (
				<AdditionalPropertyFields
					shouldReveal={!isCreate || (isRestored && hasMore)}
					useControlledInputs={isCreate}
					propertyCustomFields={propertyCustomFields}
					autoFocus={autoFocusChildren}
					onChangeCustomFields={onPropertyCustomFieldsChange}
					selectedTaxRateId={property.taxRateId}
					newProperty={newProperty}
					onChangeTaxRate={(taxRateId) => onPropertyChange?.({ ...property, taxRateId })}
				/>
			) : null}
			{property && showAllFields && billingMatchesPropertyToggle.display === "show" ? (
				<IconContainer icon="address" isIconHidden>
					<Switch
						name="property.matchesBilling"
						label={formatMessage(messages.billingAddressMatchesProperty)}
						value={billingMatchesPropertyToggle.value === "on"}
						onValueChange={onBillingAddressMatchesPropertyChange}
					/>
				</IconContainer>
			) : null}
		</>
	);
});

interface BillingProps extends InForm {
	billingAddress?: AddressProps["address"];
	onBillingAddressChange?: AddressProps["onChange"];
	onAutocompleteBillingAddressSelected?: (place: ParsedPlace) => void;
}

/** Where the invoices go. */
export const Billing = memo(function Billing({
	billingAddress,
	isCreate = false,
	autoFocusChildren,
	scrollViewRef,
	topOfFormRef,
	onBillingAddressChange,
	onAutocompleteBillingAddressSelected,
}: BillingProps) {
	const { formatMessage } = useIntl();
	return (
		<Address
			address={billingAddress}
			attributes={{
				fieldNamePrefix: "billing",
				primaryLabel: formatMessage(messages.billingAddress),
			}}
			onChange={onBillingAddressChange}
			onAutocompleteAddressSelected={onAutocompleteBillingAddressSelected}
			autoFocus={autoFocusChildren}
			channel={
				isCreate
					? GoogleAutocompleteChannelEnum.ClientCreateBillingAddress
					: GoogleAutocompleteChannelEnum.ClientEditBillingAddress
			}
			scrollRef={scrollViewRef}
			topOfFormRef={topOfFormRef}
			useControlledInputs={isCreate}
		/>
	);
});
