import { type IntlShape, useIntl } from "react-intl";
import { View } from "react-native";
import { TitledDetail } from "@/components/TitledDetail";
import { BillingStrategy } from "@/graphql/enums";
import { buildThemedStyles, Card } from "@/tessaline";
import { messages } from "./messages";

interface InvoiceDetailsCardProps {
	scheduleSummary?: string | null;
	invoiceType?: BillingStrategy | null;
}

const invoiceTypeMessageKeys: Partial<Record<string, keyof typeof messages>> = {
	[BillingStrategy.FIXED_PRICE]: "billingStrategyFixedPrice",
	[BillingStrategy.VISIT_BASED]: "billingStrategyVisitBased",
};

/** The service's own summaries are in English and get translated. Those of the business are shown unchanged. */
const frequencyMessageKeys: Partial<Record<string, keyof typeof messages>> = {
	"When a visit is marked complete": "frequencyVisitComplete",
	"When the job is marked closed": "frequencyJobClosed",
	"Don't remind me to invoice": "frequencyNoReminder",
};

interface Formatting {
	formatMessage: IntlShape["formatMessage"];
}

export function getInvoiceTypeText({
	invoiceType,
	formatMessage,
}: Pick<InvoiceDetailsCardProps, "invoiceType"> & Formatting): string | undefined {
	const messageKey = invoiceTypeMessageKeys[invoiceType ?? ""];
	return messageKey && formatMessage(messages[messageKey]);
}

export function getFrequencyText({
	scheduleSummary,
	formatMessage,
}: Pick<InvoiceDetailsCardProps, "scheduleSummary"> & Formatting): string | undefined {
	const messageKey = frequencyMessageKeys[scheduleSummary ?? ""];
	return messageKey ? formatMessage(messages[messageKey]) : (scheduleSummary ?? undefined);
}

/** How the job is billed, and when the user is reminded to bill it. */
export function InvoiceDetailsCard({ scheduleSummary, invoiceType }: InvoiceDetailsCardProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<Card accessibilityLabel={formatMessage(messages.invoiceDetailsCardA11YLabel)}>
			<View style={styles.details}>
				<TitledDetail
					title={formatMessage(messages.invoiceTypeTitle)}
					displayText={getInvoiceTypeText({ invoiceType, formatMessage })}
				/>
				<TitledDetail
					title={formatMessage(messages.invoiceFrequencyTitle)}
					displayText={getFrequencyText({ scheduleSummary, formatMessage })}
				/>
			</View>
		</Card>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	details: {
		flexDirection: "row",
		flexWrap: "wrap",
		columnGap: tokens["space-larger"],
		rowGap: tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-base"],
	},
}));
