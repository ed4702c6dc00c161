import { useIntl } from "react-intl";
import { Announced, buildThemedStyles, Divider, Icon, Text, Typography } from "@/tessaline";
import { messages } from "./messages";

export interface SentReceipt {
	channel: "email" | "sms";
	/** The addresses or the phone numbers. */
	recipients: readonly string[];
}

/** Where the receipt went. */
export function ReceiptConfirmation({ channel, recipients }: SentReceipt) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<Announced style={styles.receipt}>
			<Divider />
			<Icon name={channel === "email" ? "email" : "sms2"} color="greyBlue" />
			<Text align="center">
				{formatMessage(
					channel === "email" ? messages.receiptConfirmationText : messages.receiptTextedText,
				)}
			</Text>
			<Typography align="center" color="text" fontWeight="semiBold">
				{recipients.join(", ")}
			</Typography>
		</Announced>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	receipt: {
		alignItems: "center",
		gap: tokens["space-small"],
		padding: tokens["space-base"],
		paddingTop: 0,
		backgroundColor: tokens["color-surface"],
	},
}));
