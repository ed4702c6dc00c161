import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { INVOICE_VIEW_ROUTE, open } from "@/navigation/routes";
import { buildThemedStyles, PressableRow, Text } from "@/tessaline";
import { messages } from "./messages";
import type { Allocations } from "./usePaymentRecordQuery";

/** The invoices that an amount was spread over. */
export function AppliedTo({ allocations }: { allocations: Allocations }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	return (
		<View>
			<Text level="textSupporting" variation="subdued">
				{formatMessage(messages.appliedToTitle)}
			</Text>
			{allocations?.nodes.map(({ amount, invoice }) =>
				invoice ? (
					<PressableRow
						key={invoice.id}
						style={styles.row}
						onPress={() => open(INVOICE_VIEW_ROUTE, { invoiceId: invoice.id })}
					>
						<Text variation="interactive" emphasis="strong">
							{`${formatMessage(messages.invoiceLinkTitle)} #${invoice.invoiceNumber}`}
						</Text>
						<Text>{` • ${formatCurrency(Math.abs(amount))}`}</Text>
					</PressableRow>
				) : null,
			)}
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({
	row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", minHeight: 44 },
}));
