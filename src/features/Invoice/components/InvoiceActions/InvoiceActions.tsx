import { useIntl } from "react-intl";
import { View } from "react-native";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { InvoiceStatusTypeEnum } from "@/graphql/enums";
import { alerts } from "@/platform/alerts";
import { ButtonGroup, showToast } from "@/tessaline";
import { useInvoicePermissions } from "../../hooks";
import { messages } from "./messages";
import { useAnalytics } from "./useAnalytics";
import type { InvoiceActionNavigation } from "./useInvoiceActionNavigation";

interface InvoiceActionsProps {
	invoiceStatusType: InvoiceStatusTypeEnum;
	canCollectPayment: boolean;
	onDeleteInvoice: () => Promise<void>;
	navigateTo: InvoiceActionNavigation;
}

/** What the person may do next with an invoice of this status. */
export function InvoiceActions({
	invoiceStatusType,
	canCollectPayment,
	onDeleteInvoice,
	navigateTo,
}: InvoiceActionsProps) {
	const { formatMessage } = useIntl();
	const { canEditInvoices, canDeleteInvoices } = useInvoicePermissions();
	const { logViewedInvoicePreview } = useAnalytics();
	const confirmDeletion = useConfirmDeletion(onDeleteInvoice, navigateTo.search);
	const isDraft = invoiceStatusType === InvoiceStatusTypeEnum.DRAFT;
	const canDelete = canEditInvoices && canDeleteInvoices;

	const collect = canCollectPayment && (
		<ButtonGroup.PrimaryAction
			key="collect"
			label={formatMessage(messages.collectPaymentA11yLabel)}
			buttonType={isDraft && canEditInvoices ? "secondary" : "primary"}
			onPress={navigateTo.collectPayment}
		/>
	);
	const send = canEditInvoices && (
		<ButtonGroup.PrimaryAction
			key="send"
			label={formatMessage(isDraft ? messages.sendA11yLabel : messages.resendA11yLabel)}
			buttonType={isDraft || !canCollectPayment ? "primary" : "secondary"}
			onPress={() => {
				logViewedInvoicePreview();
				navigateTo.invoiceReview();
			}}
		/>
	);
	return (
		<View accessibilityLabel={formatMessage(messages.invoiceActionsContainerA11yLabel)}>
			<ButtonGroup showCancelInBottomSheet>
				{isDraft ? [send, collect] : [collect, send]}
				{canEditInvoices ? (
					<ButtonGroup.SecondaryAction
						label={formatMessage(messages.collectSignatureA11yLabel)}
						icon="signature"
						onPress={navigateTo.collectSignature}
					/>
				) : null}
				{canDelete ? (
					<ButtonGroup.SecondaryAction
						label={formatMessage(messages.deleteInvoiceA11yLabel)}
						icon="trash"
						destructive
						onPress={confirmDeletion}
					/>
				) : null}
			</ButtonGroup>
		</View>
	);
}

function useConfirmDeletion(onDeleteInvoice: () => Promise<void>, leave: () => void) {
	const { formatMessage } = useIntl();
	const setError = useLocalErrorUpdaterContext();
	const deleteInvoice = async () => {
		try {
			await onDeleteInvoice();
		} catch (error) {
			setError(error as Error);
			return;
		}
		setError(undefined);
		leave();
		showToast({
			message: formatMessage(messages.invoiceDeletedToastLabel),
			bottomTabsVisible: true,
		});
	};
	return () =>
		alerts.alert(
			formatMessage(messages.deleteConfirmationTitleLabel),
			formatMessage(messages.deleteConfirmationDescriptionLabel),
			[
				{ text: formatMessage(messages.cancelLabel), style: "cancel" },
				{
					text: formatMessage(messages.deleteLabel),
					style: "destructive",
					onPress: () => void deleteInvoice(),
				},
			],
		);
}
