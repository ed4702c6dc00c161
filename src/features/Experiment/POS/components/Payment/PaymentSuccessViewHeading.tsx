import { useIntl } from "react-intl";
import { chargingMessages } from "@/features/Payment/forScreens";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { Announced, buildThemedStyles, Heading, Text, Typography } from "@/tessaline";
import { messages } from "./messages";
import type { SuccessProps } from "./PaymentSuccessView";

interface Props extends Pick<SuccessProps, "paymentAmount" | "earlierPaymentFor"> {
	/** Whether a form follows. */
	hasForm: boolean;
	/** Whether nothing else is on the screen. */
	isOnlyContent?: boolean;
}

export function PaymentSuccessViewHeading({
	paymentAmount,
	hasForm,
	earlierPaymentFor,
	isOnlyContent,
}: Props) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const alignment = isOnlyContent ? "center" : "start";
	return (
		<Announced style={styles.heading}>
			<Heading level="title" align={alignment}>
				{formatMessage(messages.paymentSuccessTitle)}
				<Typography
					fontFamily="display"
					fontWeight="extraBold"
					size="jumbo"
					lineHeight="jumbo"
					color="green"
				>
					{formatCurrency(paymentAmount)}
				</Typography>
			</Heading>
			{earlierPaymentFor ? (
				<Text align={alignment}>
					{formatMessage(
						earlierPaymentFor === "otherSale"
							? chargingMessages.earlierSale
							: chargingMessages.fromBefore,
					)}
				</Text>
			) : null}
			{hasForm ? (
				<Heading level="subHeading">{formatMessage(messages.paymentSuccessSubtitle)}</Heading>
			) : null}
		</Announced>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	heading: {
		gap: tokens["space-small"],
		padding: tokens["space-base"],
		paddingTop: 0,
		backgroundColor: tokens["color-surface"],
	},
}));
