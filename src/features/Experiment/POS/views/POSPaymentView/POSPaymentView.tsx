import { useIntl } from "react-intl";
import { View } from "react-native";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { RecordView } from "@/components/RecordView";
import { WorkObjectViewHeader } from "@/components/WorkObjectViewHeader";
import { type Invoice, useInvoicePermissions } from "@/features/Invoice/forScreens";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import type { RecordScreen } from "@/hooks/useRecordScreen";
import { buildThemedStyles } from "@/tessaline";
import { messages } from "./messages";
import { PaymentRecordActions } from "./PaymentRecordActions";
import { PaymentRecordContent } from "./PaymentRecordContent";

interface POSPaymentViewProps {
	view: RecordScreen<Invoice>;
	openPaymentOverlay: () => void;
}

const titlePlaceholderBars = [
	["75%", 26],
	["40%", 26],
] as const;
const buttonPlaceholderBars = [["100%", 54]] as const;

export function POSPaymentView({ view, openPaymentOverlay }: POSPaymentViewProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const placeholder = (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loadingA11yLabel)}
			titleBars={titlePlaceholderBars}
			bars={buttonPlaceholderBars}
		/>
	);
	return (
		<RecordView view={view} placeholder={placeholder} contentContainerStyle={styles.content}>
			{(invoice) => (
				<View testID="invoice-view">
					<Header invoice={invoice} />
					<PaymentRecordContent invoice={invoice} openPaymentOverlay={openPaymentOverlay} />
				</View>
			)}
		</RecordView>
	);
}

function Header({ invoice }: { invoice: Invoice }) {
	const title = useTitle(invoice);
	return (
		<View testID="invoice-header">
			<WorkObjectViewHeader icon={{ name: "invoice" }} title={title}>
				<PaymentRecordActions invoice={invoice} />
			</WorkObjectViewHeader>
		</View>
	);
}

function useTitle({ client, amounts }: Invoice): string {
	const { formatMessage } = useIntl();
	const formatAmount = useCurrencyFormat();
	const { canViewPricing } = useInvoicePermissions();
	const name = client?.name || formatMessage(messages.defaultClientName);
	if (!canViewPricing) return formatMessage(messages.invoiceTitleWithOutPrice, { name });
	const amount = formatAmount(amounts?.total ?? 0) ?? "";
	const title = formatMessage(messages.invoiceTitleWithPrice, { name, amount });
	// "for $310.85" stays together on one line.
	return title.replace(` ${amount}`, () => `\u00a0${amount}`);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { paddingBottom: tokens["space-extravagant"] },
}));
