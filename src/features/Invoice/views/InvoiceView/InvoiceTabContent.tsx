import { memo, useEffect } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { ClientAndPropertyDetails } from "@/components/ClientAndPropertyDetails";
import { ClientContractDisclaimerCard } from "@/components/ClientContractDisclaimer";
import { ClientMessageCard } from "@/components/ClientMessage";
import { ContentSection } from "@/components/ContentSection";
import { LinkedWorkObjects } from "@/components/LinkedWorkObjects";
import { PaymentSettingsCard } from "@/components/PaymentSettingsCard";
import { RecordBands } from "@/components/RecordView";
import { fragmentToLineItem, LineItemsCard } from "@/features/LineItem";
import { useUserContext } from "@/providers/User";
import { Card } from "@/tessaline";
import { profileFlow } from "@/utils/profiling";
import { InvoiceDetailsCard, PaymentCardWrapper } from "../../components/InvoiceDetails";
import { type Invoice, useInvoicePermissions, useInvoiceProgressSchedule } from "../../hooks";
import { canCollectPayment } from "../../utils/invoiceAmounts";
import { getLinkedObjects, showElement } from "../../utils/invoiceTab";
import { InvoiceAmounts } from "./InvoiceAmounts";
import { messages } from "./messages";
import { ProgressScheduleNotice } from "./ProgressScheduleNotice";
import { useInvoiceTabContentNavigation } from "./useInvoiceTabContentNavigation";

interface InvoiceTabContentProps {
	invoice: Invoice;
	openPaymentOverlay: () => void;
	onTaxRateRemove: (taxRateId: string) => Promise<unknown>;
}

/** The tab "Invoice": first the amounts, then the other sections. */
export const InvoiceTabContent = memo(function InvoiceTabContent({
	invoice,
	openPaymentOverlay,
	onTaxRateRemove,
}: InvoiceTabContentProps) {
	const { formatMessage } = useIntl();
	const permissions = useInvoicePermissions();
	const { canEditInvoices, canViewPricing } = permissions;
	const progressSchedule = useInvoiceProgressSchedule(invoice);
	const { hasProgressSchedule } = progressSchedule;
	const { user } = useUserContext();
	const canEditContract = user.admin && canEditInvoices;
	const navigation = useInvoiceTabContentNavigation(invoice);
	const { paymentSettings, message, contractDisclaimer } = invoice;
	const job = invoice.jobs?.nodes[0];
	useEffect(() => profileFlow("LOAD_INVOICE_VIEW_TAB_CONTENT", "RENDER"), []);

	return (
		<RecordBands>
			{hasProgressSchedule && job ? <ProgressScheduleNotice job={job} /> : null}
			<View>
				<LineItemsCard
					title={formatMessage(messages.productServiceSectionHeading)}
					lineItems={invoice.lineItems.nodes.map(fragmentToLineItem)}
					subtotal={invoice.amounts?.subtotal}
					canEdit={canEditInvoices}
					hideAddButton={hasProgressSchedule}
					progressScheduleData={progressSchedule}
					handleOnAddLineItemPress={navigation.addLineItem}
					handleOnEditLineItemPress={navigation.editLineItem}
				/>
				{canViewPricing ? (
					<>
						<InvoiceAmounts
							invoice={invoice}
							navigation={navigation}
							onTaxRateRemove={onTaxRateRemove}
						/>
						<PaymentCardWrapper
							invoiceId={invoice.id}
							payments={invoice.paymentRecords?.nodes ?? []}
							disableHeaderPress={!canCollectPayment(invoice, permissions)}
							openPaymentOverlay={openPaymentOverlay}
						/>
					</>
				) : null}
			</View>
			<Overview invoice={invoice} onEditDetails={navigation.editDetails} />
			<PaymentSettingsCard
				objectName="Invoice"
				acceptCreditCardPayment={paymentSettings?.allowPortelloCreditCardPayments}
				acceptBankPayment={paymentSettings?.allowPortelloAchPayments}
				acceptPartialPayment={paymentSettings?.allowPartialPayments}
				canEdit={canEditInvoices}
				onEditPress={navigation.editPaymentSettings}
			/>
			{showElement(message, canEditInvoices) ? (
				<ClientMessageCard
					message={message}
					canEdit={canEditInvoices}
					onEdit={navigation.editMessage}
				/>
			) : null}
			{showElement(contractDisclaimer, canEditContract) ? (
				<ClientContractDisclaimerCard
					contractDisclaimer={contractDisclaimer}
					canEdit={canEditContract}
					onEdit={navigation.editContract}
				/>
			) : null}
		</RecordBands>
	);
});

interface OverviewProps {
	invoice: Invoice;
	onEditDetails: () => void;
}

/** The invoice's details, its client and the records that it was made from. */
function Overview({ invoice, onEditDetails }: OverviewProps) {
	const { formatMessage } = useIntl();
	const permissions = useInvoicePermissions();
	const { canEditInvoices, canViewClients, canViewJobs } = permissions;
	return (
		<ContentSection title={formatMessage(messages.overviewSectionTitle)} includeTopSpacing={false}>
			<InvoiceDetailsCard
				invoiceNumber={invoice.invoiceNumber}
				issuedDate={invoice.issuedDate}
				invoiceNet={invoice.invoiceNet}
				paymentDue={invoice.dueDate}
				subject={invoice.subject}
				customFields={invoice.customFields}
				allowReviewRequest={invoice.allowReviewRequest}
				nextReviewSMS={invoice.nextDateToSendReviewSms}
				salesperson={invoice.salesperson}
				canEdit={canEditInvoices}
				onEditPress={onEditDetails}
			/>
			<Card>
				<ClientAndPropertyDetails
					client={invoice.client}
					billingProperty={invoice.billingAddress}
					properties={invoice.properties.nodes}
					canViewClients={canViewClients}
				/>
			</Card>
			{canViewJobs && invoice.jobs?.nodes.length ? (
				<Card>
					<LinkedWorkObjects createdFrom={getLinkedObjects(invoice, permissions)} />
				</Card>
			) : null}
		</ContentSection>
	);
}
