import { memo } from "react";
import { useIntl } from "react-intl";
import { Address, type AddressProps, type ParsedPlace } from "@/components/Address";
import type { AddressInFormProps } from "./addressInFormProps";
import { GoogleAutocompleteChannelEnum } from "./googleAutocompleteChannel";
import { propertyMessages as messages } from "./messages";

interface BillingProps extends AddressInFormProps {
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
