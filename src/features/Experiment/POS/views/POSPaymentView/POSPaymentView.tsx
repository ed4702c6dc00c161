import { useIntl } from "react-intl";
import { RefreshControl, ScrollView, View } from "react-native";
import {
	LoadAndError,
	type LoadAndErrorProps,
	LocalErrorProvider,
} from "@/components/LoadAndError";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { WorkObjectViewHeader } from "@/components/WorkObjectViewHeader";
import { type Invoice, useInvoicePermissions } from "@/features/Invoice/forScreens";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { buildThemedStyles, useReportScrolled } from "@/tessaline";
import { messages } from "./messages";
import { PaymentRecordActions } from "./PaymentRecordActions";
import { PaymentRecordContent } from "./PaymentRecordContent";

interface POSPaymentViewProps {
	invoiceId: string;
	/** None until it is loaded. */
	invoice: Invoice | undefined;
	/** There is nothing to show yet. */
	loading: boolean;
	problem: Pick<LoadAndErrorProps, "error" | "onRetry">;
	isDeleting: boolean;
	refetchInvoice: () => Promise<unknown>;
	openPaymentOverlay: () => void;
}

const title = [
	["75%", 26],
	["40%", 26],
] as const;
const button = [["100%", 54]] as const;

export function POSPaymentView({ loading, problem, invoice, ...content }: POSPaymentViewProps) {
	const { formatMessage } = useIntl();
	return (
		<LocalErrorProvider>
			<LoadAndError loading={content.isDeleting} {...problem} enableContext />
			{loading ? (
				<ObjectPlaceholder
					accessibilityLabel={formatMessage(messages.loadingA11yLabel)}
					titleBars={title}
					bars={button}
				/>
			) : null}
			{invoice ? <Content {...content} invoice={invoice} /> : null}
		</LocalErrorProvider>
	);
}

function useTitle({ client, amounts }: Invoice): string {
	const { formatMessage } = useIntl();
	const formatAmount = useCurrencyFormat();
	const { canViewPricing } = useInvoicePermissions();
	const name = client?.name || formatMessage(messages.defaultClientName);
	if (!canViewPricing) return formatMessage(messages.invoiceTitleWithOutPrice, { name });
	const amount = formatAmount(amounts?.total ?? 0) ?? "";
	const text = formatMessage(messages.invoiceTitleWithPrice, { name, amount });
	// "for $310.85" stays together on one line.
	return text.replace(` ${amount}`, () => `\u00a0${amount}`);
}

interface ContentProps
	extends Omit<POSPaymentViewProps, "loading" | "problem" | "invoice" | "invoiceId"> {
	invoice: Invoice;
}

function Content({ invoice, isDeleting, refetchInvoice, openPaymentOverlay }: ContentProps) {
	const styles = useStyles();
	const pull = usePullToRefresh(refetchInvoice);
	const reportScrolled = useReportScrolled();
	return (
		<ScrollView
			{...reportScrolled}
			// Nobody takes a payment for a sale that is about to go.
			pointerEvents={isDeleting ? "none" : "auto"}
			refreshControl={<RefreshControl {...pull} />}
			contentContainerStyle={styles.content}
		>
			<View testID="invoice-view">
				<View testID="invoice-header">
					<WorkObjectViewHeader icon={{ name: "invoice" }} title={useTitle(invoice)}>
						<PaymentRecordActions invoice={invoice} />
					</WorkObjectViewHeader>
				</View>
				<PaymentRecordContent invoice={invoice} openPaymentOverlay={openPaymentOverlay} />
			</View>
		</ScrollView>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { paddingBottom: tokens["space-extravagant"] },
}));
