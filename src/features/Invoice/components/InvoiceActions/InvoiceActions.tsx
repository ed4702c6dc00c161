import { useIntl } from "react-intl";
import { View } from "react-native";
import { InvoiceStatusTypeEnum } from "@/graphql/enums";
import { ButtonGroup } from "@/tessaline";
import { useInvoicePermissions } from "../../hooks";
import { messages } from "./messages";
import { useAnalytics } from "./useAnalytics";
import type { InvoiceActionNavigation } from "./useInvoiceActionNavigation";

interface InvoiceActionsProps {
	invoiceStatusType: InvoiceStatusTypeEnum;
	canCollectPayment: boolean;
	onDeleteInvoice: () => void;
	navigateTo: InvoiceActionNavigation;
}

/** The user's next actions for an invoice of this status. */
export function InvoiceActions({
	invoiceStatusType,
	canCollectPayment,
	onDeleteInvoice,
	navigateTo,
}: InvoiceActionsProps) {
	const { formatMessage } = useIntl();
	const { canEditInvoices, canDeleteInvoices } = useInvoicePermissions();
	const { logViewedInvoicePreview } = useAnalytics();
	const isDraft = invoiceStatusType === InvoiceStatusTypeEnum.DRAFT;
	const canDelete = canEditInvoices && canDeleteInvoices;

	const collectPaymentButton = canCollectPayment && (
		<ButtonGroup.PrimaryAction
			key="collect"
			label={formatMessage(messages.collectPaymentA11yLabel)}
			buttonType={isDraft && canEditInvoices ? "secondary" : "primary"}
			onPress={navigateTo.collectPayment}
		/>
	);
	const sendButton = canEditInvoices && (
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
		<View
			accessibilityLabel={formatMessage(messages.invoiceActionsContainerA11yLabel)}
			importantForAccessibility="no"
		>
			<ButtonGroup showCancelInBottomSheet>
				{isDraft ? [sendButton, collectPaymentButton] : [collectPaymentButton, sendButton]}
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
						onPress={onDeleteInvoice}
					/>
				) : null}
			</ButtonGroup>
		</View>
	);
}
