/*
 * Shows what is being paid: a line with the document's number and the client, the amount in large
 * type below it, and a pencil button if the amount may be changed. The component holds no state;
 * the parent passes the amount and reacts to onEdit.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { buildThemedStyles, IconButton, Text, Typography } from "@/tessaline";
import { nameInText } from "@/utils/format";
import type { CollectPaymentData } from "../../types";
import { PayableWorkObjectTypes } from "../../utils";
import { messages } from "./messages";

interface AmountToPayProps {
	collectPaymentData: CollectPaymentData;
	amount: number;
	/** Without it the amount is fixed. */
	onEdit?: () => void;
}

/** The amount, and which client pays it for what. */
export function AmountToPay({ collectPaymentData, amount, onEdit }: AmountToPayProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const { workObjectType, workObjectNumber, clientName } = collectPaymentData;
	// Anything that isn't an invoice is worded as a deposit, so a new type of work object would
	// need its own text here.
	const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
	return (
		<View style={styles.amount}>
			<View style={styles.words}>
				<Text variation="subdued">
					{formatMessage(isInvoice ? messages.invoiceFor : messages.depositFor, {
						number: workObjectNumber,
						client: nameInText(clientName),
					})}
				</Text>
				<Typography
					color="heading"
					fontWeight="extraBold"
					size="extravagant"
					lineHeight="extravagant"
					adjustsFontSizeToFit
					maxLines="single"
				>
					{formatCurrency(amount)}
				</Typography>
			</View>
			{onEdit ? (
				<IconButton
					name="edit"
					color="interactive"
					accessibilityLabel={formatMessage(messages.editAmount)}
					onPress={onEdit}
				/>
			) : null}
		</View>
	);
}

/**
 * The texts take all the width that the button leaves, and a long amount shrinks to stay on its
 * single line instead of pushing the button out.
 */
const useStyles = buildThemedStyles((tokens) => ({
	amount: {
		flexDirection: "row",
		alignItems: "flex-end",
		gap: tokens["space-slim"],
		padding: tokens["space-base"],
	},
	words: { flex: 1, gap: tokens["space-smaller"] },
}));
