import { useIntl } from "react-intl";
import { DiscountCard } from "@/components/DiscountCard";
import { LabeledAmount, LabeledAmountGroup } from "@/components/LabeledAmount";
import { TaxCard } from "@/components/TaxCard";
import { CostModifierTypeEnum } from "@/graphql/enums";
import {
	open,
	QUOTE_CREATE_REQUIRED_DEPOSIT_ROUTE,
	QUOTE_DISCOUNT_EDIT_ROUTE,
	QUOTE_TAX_RATE_EDIT_ROUTE,
} from "@/navigation/routes";
import { Card } from "@/tessaline";
import { DepositCard } from "../../QuoteView/components/QuoteTab/DepositCard";
import { useDerivedQuoteCreateFormState } from "../derivedState";
import { type QuoteCreateFormState, useWatchQuote, useWriteQuote } from "../formState";
import { messages } from "../messages";

/** From the discount to the deposit, as the service will work it out. */
export function Amounts() {
	const { formatMessage } = useIntl();
	const write = useWriteQuote();
	const [discount, taxRate, deposit] = useWatchQuote({ name: ["discount", "taxRate", "deposit"] });
	const { subtotal, discountToApply, taxToApply, total, depositAmount } =
		useDerivedQuoteCreateFormState();
	const writeTax = (next: QuoteCreateFormState["taxRate"]) => {
		write("taxRate", next);
		write("isTaxSettled", true);
	};
	const { PERCENT } = CostModifierTypeEnum;
	return (
		<>
			<DiscountCard
				discount={
					discount && {
						discountAmount: discountToApply,
						discountOptions: {
							discountRate: discount.discountRate ?? 0,
							discountType: discount.discountType ?? PERCENT,
						},
					}
				}
				subtotal={subtotal}
				handleOnEditPress={() =>
					open(QUOTE_DISCOUNT_EDIT_ROUTE, {
						workObjectSubtotal: subtotal,
						previousDiscountOptions: discount,
						onSubmit: (next) => write("discount", next.discountRate ? next : undefined),
						onRemove: () => write("discount", undefined),
					})
				}
			/>
			<TaxCard
				taxRateId={taxRate?.id}
				totalTaxLabel={taxRate && `${taxRate.name} - ${taxRate.tax}%`}
				totalTaxAmount={taxToApply}
				onTaxRateRemove={async () => writeTax(undefined)}
				handleOnAddPress={() =>
					open(QUOTE_TAX_RATE_EDIT_ROUTE, {
						handleSubmit: (next) => next && writeTax(next),
						currentTaxRateId: taxRate?.id,
					})
				}
			/>
			<Card>
				<LabeledAmountGroup hasTotal>
					<LabeledAmount
						label={formatMessage(messages.totalLabel)}
						amount={total}
						emphasis="strong"
					/>
				</LabeledAmountGroup>
			</Card>
			<DepositCard
				depositAmount={depositAmount}
				depositDefinition={deposit && { rate: deposit.rate ?? 0, type: deposit.type ?? PERCENT }}
				onEdit={() =>
					open(QUOTE_CREATE_REQUIRED_DEPOSIT_ROUTE, {
						deposit,
						quoteTotal: total,
						onSave: ({ rate, type }) => write("deposit", { rate: rate ?? 0, type }),
					})
				}
			/>
		</>
	);
}
