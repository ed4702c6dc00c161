import { useIntl } from "react-intl";
import { ContentSection } from "@/components/ContentSection";
import { isEligibleForWisetackFinancing } from "@/components/WiseTackFinanced";
import { PaymentCard } from "@/features/Payment";
import { IncomeAdjustmentType } from "@/graphql/enums";
import { open, PAYMENT_DETAILS_ROUTE } from "@/navigation/routes";
import { ActionItem, Card, Text } from "@/tessaline";
import { idsOf } from "@/utils/mergeListChanges";
import { type Job, useJobPermissions } from "../../hooks";
import { ProgressInvoicingScheduleCard } from "../ProgressInvoicingScheduleCard";
import { InvoiceDetailsCard } from "./InvoiceDetailsCard";
import { InvoicesCard } from "./InvoicesCard";
import { messages } from "./messages";

/** How the job is billed, with its invoices and payments. */
export function InvoicingSection({ job }: { job: Job }) {
	const { formatMessage } = useIntl();
	const permissions = useJobPermissions();
	const progressInvoicingSchedule = permissions.canViewPaymentSchedule
		? job.progressInvoicingSchedule
		: undefined;
	const total = job.total ?? 0;
	const isWisetackEligible =
		permissions.canOfferFinancing &&
		permissions.canViewPricing &&
		isEligibleForWisetackFinancing(total, job.client.isCompany);
	return (
		<ContentSection title={formatMessage(messages.invoicingHeading)} includeTopSpacing={false}>
			<InvoiceDetailsCard
				scheduleSummary={job.invoiceSchedule?.scheduleSummary}
				invoiceType={job.billingType}
			/>
			{permissions.canViewInvoices && progressInvoicingSchedule ? (
				<ProgressInvoicingScheduleCard
					progressInvoicingSchedule={progressInvoicingSchedule}
					job={job}
					isWisetackEligible={isWisetackEligible}
				/>
			) : null}
			{permissions.canViewInvoices && !progressInvoicingSchedule ? (
				<InvoicesCard invoices={job.invoices?.nodes ?? []} />
			) : null}
			{permissions.canViewInvoices && permissions.canViewPricing ? <Payments job={job} /> : null}
		</ContentSection>
	);
}

function Payments({ job }: { job: Job }) {
	const { formatMessage } = useIntl();
	const paymentRecords = job.paymentRecords?.nodes ?? [];
	if (!paymentRecords.length)
		return (
			<Card>
				<ActionItem title={formatMessage(messages.paymentsSectionHeader)}>
					<Text>{formatMessage(messages.noPaymentsText)}</Text>
				</ActionItem>
			</Card>
		);
	const payments = paymentRecords.filter(
		({ adjustmentType }) => adjustmentType !== IncomeAdjustmentType.REFUND,
	);
	return (
		<PaymentCard
			invoiceIds={idsOf(job.invoices?.nodes)}
			payments={payments}
			onItemPress={(balanceAdjustmentId) => open(PAYMENT_DETAILS_ROUTE, { balanceAdjustmentId })}
			disableHeaderPress
		/>
	);
}
