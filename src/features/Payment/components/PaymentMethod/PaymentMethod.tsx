import { useIntl } from "react-intl";
import { View } from "react-native";
import { PaymentIcon } from "@/components/PaymentIcon";
import { buildThemedStyles, Heading, InlineLabel, Text } from "@/tessaline";
import {
	type BankAccountPaymentMethod,
	type CreditCardPaymentMethod,
	isBankAccountPaymentMethod,
	isCreditCardPaymentMethod,
} from "../../utils";
import { messages } from "./messages";

interface PaymentMethodProps {
	paymentMethod: CreditCardPaymentMethod | BankAccountPaymentMethod;
	/** "large" also shows a card's expiry date or an account's bank. */
	size?: "small" | "large";
}

/** A stored card or bank account, with the details that people recognise it by. */
export function PaymentMethod({ paymentMethod, size = "small" }: PaymentMethodProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const isCard = isCreditCardPaymentMethod(paymentMethod);
	const isAccount = isBankAccountPaymentMethod(paymentMethod);
	const isLarge = size === "large";
	return (
		<View style={[styles.row, isLarge && styles.largeRow]}>
			<View style={[styles.frame, isLarge ? styles.largeFrame : styles.smallFrame]}>
				<View style={{ transform: [{ scale: isLarge ? 1 : 0.75 }] }}>
					<PaymentIcon brand={getIconBrand(paymentMethod)} />
				</View>
			</View>
			<View style={styles.texts}>
				<View style={styles.number}>
					<Heading level="subHeading">
						{formatMessage(messages.maskedLast4, { last4: paymentMethod.last4 })}
					</Heading>
					{paymentMethod.defaultMethod ? (
						<InlineLabel size="smaller" transform="none" color="greyBlue">
							{formatMessage(messages.creditCardDefaultLabel)}
						</InlineLabel>
					) : null}
					{isCard && paymentMethod.expired ? (
						<InlineLabel size="smaller" transform="none" color="red">
							{formatMessage(messages.creditCardExpiredLabel)}
						</InlineLabel>
					) : null}
				</View>
				{isLarge && isCard ? (
					<Text level="textSupporting" variation="subdued">
						{formatMessage(messages.creditCardExpiry, {
							month: String(paymentMethod.expiryMonth),
							year: String(paymentMethod.expiryYear),
						})}
					</Text>
				) : null}
				{isLarge && isAccount ? (
					<Text level="textSupporting" variation="subdued">
						{paymentMethod.bankName}
					</Text>
				) : null}
			</View>
		</View>
	);
}

function getIconBrand(paymentMethod: PaymentMethodProps["paymentMethod"]) {
	if (isCreditCardPaymentMethod(paymentMethod)) return paymentMethod.brand;
	return isBankAccountPaymentMethod(paymentMethod) ? "Bank" : "Default";
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	largeRow: { gap: tokens["space-slim"] },
	frame: { alignItems: "center", justifyContent: "center" },
	largeFrame: {
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		borderRadius: tokens["radius-small"],
		overflow: "hidden",
	},
	smallFrame: { width: 39, height: 24 },
	texts: { flex: 1, gap: tokens["space-smallest"] },
	number: {
		flexDirection: "row",
		flexWrap: "wrap",
		alignItems: "center",
		gap: tokens["space-small"],
	},
}));
