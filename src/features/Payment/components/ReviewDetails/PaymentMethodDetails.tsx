/*
 * Shows how the client is going to pay, as the step before the charge. The preselected option
 * picks one of several views: a plain name for tap to pay, an icon and a name for the reader, the
 * details of a saved method, or the form for a new card. The form reports its data through the
 * callback and the ref passed down to it, and the other views are read-only.
 */
import type { PropsWithChildren, Ref } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Icon, Text, Typography } from "@/tessaline";
import { useGetTapToPayLabel } from "../../hooks/usePaymentMethodOptions";
import type { CollectPaymentData, PaymentMethodOption } from "../../types";
import { SelectablePaymentMethods as Methods } from "../../utils";
import { type CardFormData, type CardFormHandle, EnterCardDetails } from "../EnterCardDetails";
import { PaymentMethodIcon } from "../PaymentMethodIcon";
import { messages } from "./messages";

interface PaymentMethodDetailsProps {
	preselectedPaymentMethod: PaymentMethodOption;
	collectPaymentData: CollectPaymentData;
	onCardFormChange: (data: CardFormData) => void;
	/**
	 * This and onCardFormChange reach the form only in the BPAY_CARD case. For the other methods
	 * the ref isn't attached and the callback isn't called, so the caller can't wait for either.
	 */
	validationRef: Ref<CardFormHandle>;
}

/** The client's payment method, or the form to type a new card. */
export function PaymentMethodDetails({
	preselectedPaymentMethod: option,
	collectPaymentData: { stripeKey },
	...form
}: PaymentMethodDetailsProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	// Only one case uses this label, but a hook may not be called conditionally, so it is fetched
	// before the switch.
	const tapToPayLabel = useGetTapToPayLabel();
	switch (option.paymentMethod) {
		case Methods.BPAY_TAP_TO_PAY:
			return (
				<TitledSection title={formatMessage(messages.paymentMethodHeader)}>
					<View testID="card-reader-review-details">
						<MethodName>{tapToPayLabel}</MethodName>
					</View>
				</TitledSection>
			);
		case Methods.BPAY_READER:
			return (
				<TitledSection title={formatMessage(messages.paymentMethodHeader)}>
					<View style={styles.method} testID="card-reader-review-details">
						<Icon name="briskoCardReader" testID="card-reader-icon" />
						<MethodName>{formatMessage(messages.cardReaderReview)}</MethodName>
					</View>
				</TitledSection>
			);
		// Handles a method that is already on file, which may be a card or a bank account.
		case Methods.BPAY_CARD_AND_ACH_TRANSER:
			return (
				<TitledSection title={formatMessage(messages.paymentMethodHeader)}>
					<SavedMethod option={option} />
				</TitledSection>
			);
		// Here the card is still to be typed, so the title asks for its details instead of naming
		// a method.
		case Methods.BPAY_CARD:
			return (
				<TitledSection title={formatMessage(messages.enterCardDetailsHeader)}>
					<EnterCardDetails {...form} stripeKey={stripeKey ?? ""} />
				</TitledSection>
			);
		default:
			// Methods with nothing to review, the offline ones among them, take up no space.
			return null;
	}
}

function SavedMethod({ option }: { option: PaymentMethodOption }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	// getLabel is called without its option object, so an implementation must not rely on "this".
	// The expiry needs brand, month and year together, which leaves it out for a bank account;
	// month 4 and year 2027 read "Exp. 4/2027", without a leading zero.
	const { brand, bankName, expiryMonth: month, expiryYear: year, getLabel } = option;
	return (
		<View style={styles.method}>
			<PaymentMethodIcon bankName={bankName} brand={brand} />
			<View style={styles.name}>
				<MethodName>{getLabel()}</MethodName>
			</View>
			{brand && month && year ? (
				<Text variation="subdued">
					{formatMessage(messages.expiry, { month: String(month), year: String(year) })}
				</Text>
			) : null}
		</View>
	);
}

/**
 * Kept to a single line, so a long bank or card name is cut off and doesn't wrap.
 */
const MethodName = ({ children }: { children: string }) => (
	<Typography color="text" fontWeight="semiBold" size="large" maxLines="single">
		{children}
	</Typography>
);

function TitledSection({ title, children }: PropsWithChildren<{ title: string }>) {
	const styles = useStyles();
	return (
		<View style={styles.titled}>
			<Text level="textSupporting" variation="subdued">
				{title}
			</Text>
			{children}
		</View>
	);
}

/**
 * The flex on name takes the free width of the row, which pushes the expiry to the far end and
 * makes a long label give way to it.
 */
const useStyles = buildThemedStyles((tokens) => ({
	titled: { gap: tokens["space-small"] },
	method: { flexDirection: "row", alignItems: "center", gap: tokens["space-slim"] },
	name: { flex: 1 },
}));
