import { useMemo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { ContentSection } from "@/components/ContentSection";
import { DiscountCard } from "@/components/DiscountCard";
import { LabeledAmount, LabeledAmountGroup } from "@/components/LabeledAmount";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { ProgressInvoicingScheduleCard } from "@/components/ProgressInvoicingScheduleCard";
import { TaxCard } from "@/components/TaxCard";
import { fragmentToLineItem, LineItemsCard } from "@/features/LineItem";
import { useQuotePermissions } from "@/modules/CreateSources";
import { Banner, buildThemedStyles, Card, Text } from "@/tessaline";
import type { Quote } from "../../../../hooks";
import { getDiscount } from "../../../../utils/getDiscount";
import { DepositCard } from "./DepositCard";
import { messages } from "./messages";
import type { QuoteTabNavigation } from "./useQuoteTabNavigation";

interface QuoteLinesProps {
	quote: Quote;
	navigation: QuoteTabNavigation;
}

/** The line items with their prices. */
export function QuoteLines({ quote, navigation }: QuoteLinesProps) {
	const { formatMessage } = useIntl();
	const { writeQuotes, showPricing } = useQuotePermissions();
	const lineItems = useMemo(() => quote.lineItems.nodes.map(fragmentToLineItem), [quote.lineItems]);
	const hasChoices = quote.choiceSets.nodes.length > 0;
	return (
		<ContentSection>
			{hasChoices && writeQuotes ? (
				<Banner type="notice">
					<Text emphasis="strong">{formatMessage(messages.choiceSetsExistBannerHeader)}</Text>
					<Text>{formatMessage(messages.choiceSetsExistBannerMessage)}</Text>
				</Banner>
			) : null}
			<View>
				<LineItemsCard
					title={formatMessage(messages.productServiceSectionTitle)}
					lineItems={lineItems}
					subtotal={quote.amounts?.subtotal}
					canEdit={writeQuotes && !hasChoices}
					handleOnAddLineItemPress={navigation.addLineItem}
					handleOnEditLineItemPress={navigation.editLineItem}
				/>
				{showPricing ? <Amounts quote={quote} navigation={navigation} /> : null}
			</View>
			{showPricing && quote.progressInvoicingSchedule ? (
				<ProgressInvoicingScheduleCard quote={quote} />
			) : null}
		</ContentSection>
	);
}

/** The rows from the subtotal to the deposit, with the service's amounts. */
function Amounts({ quote, navigation }: QuoteLinesProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { writeQuotes: canEdit } = useQuotePermissions();
	const setError = useLocalErrorUpdaterContext();
	const { amounts, taxDetails } = quote;
	if (!amounts) return null;
	const discount = getDiscount(quote);
	const taxRate = taxDetails?.totalTaxRate;
	return (
		<>
			{discount || canEdit ? (
				<DiscountCard
					discount={discount}
					subtotal={amounts.subtotal}
					canEdit={canEdit}
					handleOnEditPress={navigation.editDiscount}
				/>
			) : null}
			{taxRate || canEdit ? (
				<TaxCard
					taxRateId={taxRate?.id}
					totalTaxLabel={taxRate && `${taxRate.name} - ${taxRate.tax}%`}
					totalTaxAmount={taxDetails?.totalTaxAmount}
					canEdit={canEdit}
					wrapOnPress={navigation.withSignatureRemovalAlert}
					onTaxRateRemove={navigation.removeTaxRate}
					handleOnAddPress={navigation.chooseTaxRate}
					setError={setError}
				/>
			) : null}
			<Card>
				<LabeledAmountGroup hasTotal>
					<LabeledAmount
						label={formatMessage(messages.totalLabel)}
						amount={amounts.total}
						emphasis="strong"
					/>
				</LabeledAmountGroup>
			</Card>
			{quote.deposit || canEdit ? (
				<DepositCard
					depositAmount={amounts.depositAmount}
					outstandingDepositAmount={amounts.outstandingDepositAmount}
					depositDefinition={quote.deposit}
					paymentRecords={quote.depositRecords?.nodes}
					onEdit={navigation.editDeposit}
					canEdit={canEdit}
				/>
			) : null}
			<View style={styles.bottomSpace} />
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	bottomSpace: { height: tokens["space-slim"], backgroundColor: tokens["color-surface"] },
}));
