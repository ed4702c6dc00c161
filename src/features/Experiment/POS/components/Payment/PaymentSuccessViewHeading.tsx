import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Heading, Text, Typography } from "@/tessaline";
import { messages } from "./messages";

interface Props {
	paymentAmount: number;
	/** What follows is a form. */
	hasForm: boolean;
	isEarlierSale?: boolean;
	isFromBefore?: boolean;
	/** Nothing else stands on the screen. */
	isAlone?: boolean;
}

export function PaymentSuccessViewHeading({
	paymentAmount,
	hasForm,
	isEarlierSale,
	isFromBefore,
	isAlone,
}: Props) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const amount = useCurrencyFormat()(paymentAmount);
	return (
		<View style={styles.heading} accessibilityLiveRegion="polite">
			<Heading level="title" align={isAlone ? "center" : "start"}>
				{formatMessage(messages.paymentSuccessTitle)}
				<Typography
					fontFamily="display"
					fontWeight="extraBold"
					size="jumbo"
					lineHeight="jumbo"
					color="green"
				>
					{amount}
				</Typography>
			</Heading>
			{isEarlierSale || isFromBefore ? (
				<Text align={isAlone ? "center" : "start"}>
					{formatMessage(isEarlierSale ? messages.earlierSale : messages.fromBefore)}
				</Text>
			) : null}
			{hasForm ? (
				<Heading level="subHeading">{formatMessage(messages.paymentSuccessSubtitle)}</Heading>
			) : null}
		</View>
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
