import { memo, useState } from "react";
import { useIntl } from "react-intl";
import { Address, type AddressProps, type ParsedPlace } from "@/components/Address";
import { type CustomFieldValue, isFilledIn } from "@/components/CustomField";
import { IconContainer } from "@/components/IconContainer";
import { Switch } from "@/tessaline";
import type { PropertyValue } from "../../utils/clientCreate";
import { AdditionalPropertyFields } from "./AdditionalPropertyFields";
import type { AddressInFormProps } from "./addressInFormProps";
import { GoogleAutocompleteChannelEnum } from "./googleAutocompleteChannel";
import { propertyMessages as messages } from "./messages";

interface PropertyProps extends AddressInFormProps {
	property?: PropertyValue;
	label?: string;
	/** Binds the address to "street1" and not to "property.street1". */
	noFieldNamePrefix?: boolean;
	validations?: AddressProps["validations"];
	propertyCustomFields?: CustomFieldValue[];
	/** The switch "Billing address matches property". Without it, there is none. */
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

/** Whether a property has more of an address than the street. */
const hasAddressDetails = ({ street2, city, province, postalCode }: PropertyValue): boolean =>
	Boolean(street2 || city || province || postalCode);

/** Where the work is done. For a new client only the street shows at first. */
export const Property = memo(function Property({
	property,
	isCreate = false,
	label,
	noFieldNamePrefix = false,
	validations,
	propertyCustomFields,
	billingMatchesPropertyToggle,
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
	const [isWholeAddressOpen, setIsWholeAddressOpen] = useState(!isCreate);
	if (!property && !isCreate) return null;

	const hasAdditionalInfo = Boolean(property?.taxRateId || propertyCustomFields?.some(isFilledIn));
	const showWholeAddress =
		isWholeAddressOpen || (isRestored && property !== undefined && hasAddressDetails(property));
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
				showAllFields={showWholeAddress}
				toggleAdditionalFields={setIsWholeAddressOpen}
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
					shouldReveal={!isCreate || (isRestored && hasAdditionalInfo)}
					useControlledInputs={isCreate}
					propertyCustomFields={propertyCustomFields}
					autoFocus={autoFocusChildren}
					onChangeCustomFields={onPropertyCustomFieldsChange}
					selectedTaxRateId={property.taxRateId}
					newProperty={newProperty}
					onChangeTaxRate={(taxRateId) => onPropertyChange?.({ ...property, taxRateId })}
				/>
			) : null}
			{property && showWholeAddress && billingMatchesPropertyToggle?.display === "show" ? (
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
