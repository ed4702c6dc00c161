import { useIntl } from "react-intl";
import { DiscountCard } from "@/components/DiscountCard";
import { LabeledAmount, LabeledAmountGroup } from "@/components/LabeledAmount";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { ReferralIncentiveCard } from "@/components/ReferralIncentiveCard";
import { TaxCard } from "@/components/TaxCard";
import { isEligibleForWisetackFinancing, WiseTackFinanced } from "@/components/WiseTackFinanced";
import { invoiceTermsMessages } from "@/features/LineItem";
import { Card } from "@/tessaline";
import { type Invoice, useInvoicePermissions } from "../../hooks";
import { getDiscount, getDiscountableTotal, getReferralCredit } from "../../utils/invoiceAmounts";
import { showElement } from "../../utils/invoiceTab";
import { messages } from "./messages";
import type { InvoiceTabContentNavigation } from "./useInvoiceTabContentNavigation";

interface InvoiceAmountsProps {
	invoice: Invoice;
	navigation: InvoiceTabContentNavigation;
	onTaxRateRemove: (taxRateId: string) => Promise<unknown>;
}

/** The rows from the subtotal to the balance, with the service's amounts. */
export function InvoiceAmounts({ invoice, navigation, onTaxRateRemove }: InvoiceAmountsProps) {
	const { formatMessage } = useIntl();
	const { canEditInvoices } = useInvoicePermissions();
	const setError = useLocalErrorUpdaterContext();
	const { amounts, taxDetails } = invoice;
	if (!amounts) return null;
	const discount = getDiscount(invoice);
	const referralCredit = getReferralCredit(invoice);
	const taxRate = taxDetails?.totalTaxRate;
	return (
		<>
			{showElement(discount, canEditInvoices) ? (
				<DiscountCard
					discount={discount}
					subtotal={getDiscountableTotal(invoice)}
					canEdit={canEditInvoices}
					handleOnEditPress={navigation.editDiscount}
				/>
			) : null}
			{referralCredit ? <ReferralIncentiveCard value={referralCredit} /> : null}
			{showElement(taxRate, canEditInvoices) ? (
				<TaxCard
					taxRateId={taxRate?.id}
					totalTaxLabel={taxRate && `${taxRate.name} - ${taxRate.tax}%`}
					totalTaxAmount={taxDetails?.totalTaxAmount}
					canEdit={canEditInvoices}
					onTaxRateRemove={onTaxRateRemove}
					handleOnAddPress={navigation.chooseTaxRate}
					setError={setError}
				/>
			) : null}
			<Card>
				<LabeledAmountGroup hasTotal isLast>
					<LabeledAmount
						label={formatMessage(invoiceTermsMessages.invoiceTotalLabel)}
						amount={amounts.total}
						emphasis="strong"
					/>
					<LabeledAmount
						label={formatMessage(messages.invoiceBalanceLabel)}
						amount={amounts.invoiceBalance}
					/>
				</LabeledAmountGroup>
				<Financing invoice={invoice} total={amounts.total} balance={amounts.invoiceBalance} />
			</Card>
		</>
	);
}

/** The client's loan, or the offer of a loan for the balance. */
function Financing({
	invoice: { client, consumerFinancing },
	total,
	balance,
}: {
	invoice: Invoice;
	total: number;
	balance: number;
}) {
	const { canOfferFinancing } = useInvoicePermissions();
	const canOffer =
		canOfferFinancing && balance > 0 && isEligibleForWisetackFinancing(total, client?.isCompany);
	return (
		<WiseTackFinanced
			isFinanced={Boolean(consumerFinancing?.isFinanced)}
			approvedLoanAmount={consumerFinancing?.approvedLoanAmount}
			totalAmount={canOffer ? total : undefined}
		/>
	);
}
