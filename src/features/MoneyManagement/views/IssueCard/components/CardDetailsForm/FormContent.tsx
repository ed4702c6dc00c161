/*
 * Lays out the fields of the card details step: spending limit, blocked categories, cash
 * withdrawals and shipping address. It keeps no values itself, but relies on the surrounding form,
 * to which the inputs are bound by names below "money". It must therefore be rendered inside that
 * form.
 */
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Content, FormField, Heading } from "@/tessaline";
import { ATMControls } from "../../../../components/ATMControls";
import { MoneyCardSVG } from "../../../../components/drawings";
import { ShippingAddress } from "../../../../components/ShippingAddress";
import { SpendingCategoriesSelectionInput } from "../../../../components/SpendingCategoriesSelectionInput";
import { SpendingLimitInputs } from "../../../../components/SpendingLimitInputs";
import { messages } from "./messages";

/**
 * The category field holds the keys that are blocked, not those that are allowed, so an empty list
 * blocks nothing. ATMControls and ShippingAddress receive no field names from here, so renaming a
 * field of the form means checking those components too.
 */
export function FormContent() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	// Validates the address group once a suggestion has been selected, so that its errors fit the
	// new values. The limits are left out of this check.
	const { trigger } = useFormContext();
	return (
		<>
			<View style={styles.heading}>
				<MoneyCardSVG />
				<Heading level="subtitle">{formatMessage(messages.formHeading)}</Heading>
			</View>
			<Content childSpacing="small">
				<Heading level="subHeading">{formatMessage(messages.spendingControlsTitle)}</Heading>
				<SpendingLimitInputs
					intervalName="money.spendingLimit.interval"
					amountName="money.spendingLimit.amount"
				/>
			</Content>
			<FormField name="money.blockedSpendingCategoryKeys">
				{({ value, onChange }) => (
					<SpendingCategoriesSelectionInput
						isEditable
						blockedSpendingCategoryKeys={value}
						onChangeBlockedSpendingCategoryKeys={async (keys) => onChange(keys)}
					/>
				)}
			</FormField>
			<Content childSpacing="small">
				<Heading level="subHeading">{formatMessage(messages.controlsTitle)}</Heading>
				<ATMControls supportText={formatMessage(messages.atmWithdrawalAmountSupportingText)} />
			</Content>
			<Content childSpacing="small">
				<Heading level="subHeading">{formatMessage(messages.shippingAddressHeading)}</Heading>
				<ShippingAddress
					primaryLabel={formatMessage(messages.shippingAddressPlaceholder)}
					onAutocompleteAddressSelected={() => void trigger("money.shipping")}
				/>
			</Content>
		</>
	);
}

/**
 * In React Native, `paddingBottom` wins over `padding`, so the heading has space on three sides
 * only.
 */
const useStyles = buildThemedStyles((tokens) => ({
	heading: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		padding: tokens["space-base"],
		paddingBottom: 0,
	},
}));
