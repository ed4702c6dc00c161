import { useIntl } from "react-intl";
import { Address, type AddressProps } from "@/components/Address";
import { messages } from "./messages";

type ShippingAddressProps = Pick<
	AddressProps,
	"address" | "onChange" | "onAutocompleteAddressSelected" | "acceptsPlace"
> & { primaryLabel: string };

/** Where a card is sent: the form's `money.shipping`, of which only the second line may stay empty. */
export function ShippingAddress({ primaryLabel, ...props }: ShippingAddressProps) {
	const { formatMessage } = useIntl();
	const required = (message: keyof typeof messages) => ({
		required: formatMessage(messages[message]),
	});
	return (
		<Address
			{...props}
			attributes={{ fieldNamePrefix: "money.shipping", primaryLabel }}
			channel={1}
			showIcon={false}
			validations={{
				addressValidations: required("addressRequired"),
				cityValidations: required("cityRequired"),
				provinceValidations: required("stateRequired"),
				postalCodeValidations: required("zipCodeRequired"),
			}}
		/>
	);
}
