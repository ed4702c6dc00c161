import { useIntl } from "react-intl";
import { Address, type AddressProps, type ParsedPlace } from "@/components/Address";
import { alerts } from "@/platform/alerts";
import { messages } from "./messages";

type ShippingAddressProps = Pick<
	AddressProps,
	"address" | "onChange" | "onAutocompleteAddressSelected"
> & { primaryLabel: string };

/** Identifies this form in the place search. */
const PLACE_SEARCH_CHANNEL = 1;

export const UNITED_STATES = "United States";
const isInUnitedStates = (country: string | null | undefined) =>
	["us", "united states"].includes(country?.toLowerCase() ?? "");

/**
 * Where a card is sent: the form's `money.shipping`. Only its second line is optional, and only addresses in
 * the United States are allowed.
 */
export function ShippingAddress({ primaryLabel, ...props }: ShippingAddressProps) {
	const { formatMessage } = useIntl();
	const requiredRule = (messageKey: keyof typeof messages) => ({
		required: formatMessage(messages[messageKey]),
	});
	const acceptsPlace = ({ country }: ParsedPlace) => {
		if (!country) return false;
		if (isInUnitedStates(country)) return true;
		alerts.alert(formatMessage(messages.onlyUSAddresses));
		return false;
	};
	return (
		<Address
			{...props}
			attributes={{ fieldNamePrefix: "money.shipping", primaryLabel }}
			channel={PLACE_SEARCH_CHANNEL}
			showIcon={false}
			acceptsPlace={acceptsPlace}
			validations={{
				addressValidations: requiredRule("addressRequired"),
				cityValidations: requiredRule("cityRequired"),
				provinceValidations: requiredRule("stateRequired"),
				postalCodeValidations: requiredRule("zipCodeRequired"),
				countryValidations: {
					validate: (country?: string) =>
						isInUnitedStates(country) || formatMessage(messages.onlyUSAddresses),
				},
			}}
		/>
	);
}
