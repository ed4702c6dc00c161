import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	type Invoice,
	useDeleteInvoice,
	useInvoicePermissions,
	useInvoicePreviewQuery,
} from "@/features/Invoice/forScreens";
import { isRefunded } from "@/features/WorkList";
import { InvoiceStatusTypeEnum } from "@/graphql/enums";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { INVOICE_REVIEW_ROUTE, open, POS_PAYMENTS_ROUTE } from "@/navigation/routes";
import { ButtonGroup, buildThemedStyles } from "@/tessaline";
import { decodedId } from "@/utils/encodedId";
import { messages } from "./messages";

const openPayments = () => void open(POS_PAYMENTS_ROUTE);

/** A paid sale's receipt can be sent again, also after a refund; any sale can be deleted. */
export function PaymentRecordActions({ invoice }: { invoice: Invoice }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const formatAmount = useCurrencyFormat();
	const { canEditInvoices, canDeleteInvoices } = useInvoicePermissions();
	// Prefetched, so that the review opens at once.
	const { data } = useInvoicePreviewQuery(decodedId(invoice.id));
	const propertyIds = invoice.properties?.nodes.map(({ id }) => id);
	const openReview = () => {
		if (!invoice.client) return;
		open(INVOICE_REVIEW_ROUTE, {
			id: decodedId(invoice.id),
			clientId: decodedId(invoice.client.id),
			propertyIds: propertyIds?.length ? propertyIds : undefined,
			preloadedPreviewUrl: data?.invoice?.previewUrl ?? undefined,
		});
	};
	const { total = 0, invoiceBalance: amountDue = 0 } = invoice.amounts ?? {};
	const isPaid =
		invoice.invoiceStatus === InvoiceStatusTypeEnum.PAID ||
		isRefunded(amountDue, invoice.paymentRecords?.nodes);
	const deletionWarnings = [formatMessage(messages.deleteConfirmationDescriptionLabel)];
	const hasPayments = amountDue < total;
	if (hasPayments) {
		const paymentWarning = isPaid || amountDue <= 0 ? messages.moneyIsKept : messages.dueGoesToo;
		deletionWarnings.push(formatMessage(paymentWarning, { amount: formatAmount(amountDue) }));
	}
	const deleteInvoice = useDeleteInvoice(invoice.id, openPayments, {
		texts: {
			title: formatMessage(messages.deleteConfirmationTitleLabel),
			description: deletionWarnings.join(". "),
			deleted: formatMessage(messages.invoiceDeletedToastLabel),
		},
	});
	if (!canEditInvoices || !(isPaid || canDeleteInvoices)) return null;
	const deleteLabel = formatMessage(messages.deleteInvoiceA11yLabel);
	return (
		<View
			accessibilityLabel={formatMessage(messages.invoiceActionsContainerA11yLabel)}
			importantForAccessibility="no"
			style={styles.actions}
		>
			{isPaid ? (
				<ButtonGroup showCancelInBottomSheet>
					<ButtonGroup.PrimaryAction
						label={formatMessage(messages.resendA11yLabel)}
						onPress={openReview}
					/>
					{canDeleteInvoices ? (
						<ButtonGroup.SecondaryAction
							label={deleteLabel}
							icon="trash"
							destructive
							onPress={deleteInvoice}
						/>
					) : null}
				</ButtonGroup>
			) : (
				<ButtonGroup>
					<ButtonGroup.PrimaryAction
						label={deleteLabel}
						buttonType="secondary"
						onPress={deleteInvoice}
					/>
				</ButtonGroup>
			)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	actions: { marginBottom: tokens["space-small"] },
}));
