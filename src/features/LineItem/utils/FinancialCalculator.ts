import { BriskoPaymentTransactionStatus, CostModifierTypeEnum } from "@/graphql/enums";
import { sumAmounts } from "@/utils/workObjectAmounts";

interface CostItem {
	cost?: number | null;
	isTaxable?: boolean | null;
}

/**
 * Sums the taxable and the other line items as the service does: each cost is rounded to the cent, and so are the sums.
 * Plain sums of doubles are slightly off, and the last digit decides how a tie is rounded.
 */
export const sumByTax = (
	items: readonly { cost?: number | null; taxable?: boolean | null }[],
): CostItem[] =>
	[true, false].map((isTaxable) => ({
		isTaxable,
		cost: sumAmounts(
			items
				.filter(({ taxable }) => Boolean(taxable) === isTaxable)
				.map(({ cost }) => sumAmounts([cost])),
		),
	}));

interface TaxPart {
	id: string;
	/** In per cent. */
	rate: number;
}
interface TaxDefinition {
	/** If there is no total rate, no tax is added, whatever the components are. */
	totalRate?: TaxPart;
	/** The parts of a combined tax, shown beside the total rate and never added to it. */
	components?: readonly TaxPart[];
}
interface CostModifier {
	/** A percentage or an amount, depending on `type`. */
	rate: number;
	type: CostModifierTypeEnum;
}
interface Payment {
	status?: BriskoPaymentTransactionStatus | null;
	amount: number;
}
/** The tax due by the id of its rate or component. */
type TaxMap = Record<string, number>;

const createEmptyModifier = (): CostModifier => ({ rate: 0, type: CostModifierTypeEnum.UNIT });

/**
 * Totals an unsaved quote or invoice. The order of operations matters: rounding looks at the exact value of a double.
 */
export class FinancialCalculator {
	taxableAmount = 0;
	nonTaxableAmount = 0;
	tax: TaxDefinition = {};
	discount = createEmptyModifier();
	deposit = createEmptyModifier();
	payments: readonly Payment[] = [];
	precision = 2;

	setPrecision(precision: number): this {
		this.precision = precision;
		return this;
	}

	setPayments(payments?: readonly Payment[]): this {
		this.payments = payments ?? [];
		return this;
	}

	setLineItems(items?: readonly CostItem[]): this {
		this.resetAmounts();
		if (items) this.calculateAmounts(items);
		return this;
	}

	setTax(tax?: TaxDefinition): this {
		this.tax = tax ?? {};
		return this;
	}

	setDiscount(rate?: number, type?: CostModifierTypeEnum): this {
		this.discount = { rate: rate ?? 0, type: type ?? CostModifierTypeEnum.UNIT };
		return this;
	}

	setDeposit(rate?: number, type?: CostModifierTypeEnum): this {
		this.deposit = { rate: rate ?? 0, type: type ?? CostModifierTypeEnum.UNIT };
		return this;
	}

	get subtotal(): number {
		return this.round(this.taxableAmount + this.nonTaxableAmount);
	}

	/** Negative on purpose if the discount exceeds the subtotal. */
	get total(): number {
		const { totalRate } = this.tax;
		const tax = (totalRate && this.taxesDue?.[totalRate.id]) ?? 0;
		return this.round(this.subtotal + tax - this.discountAmount);
	}

	get balance(): number {
		const paid = this.payments
			.filter(({ status }) => status === BriskoPaymentTransactionStatus.SUCCEEDED)
			.reduce((sum, { amount }) => sum + amount, 0);
		return this.round(this.total - paid);
	}

	/** The discount reduces untaxed line items first. Only the rest of it lowers the tax. */
	get taxesDue(): TaxMap | undefined {
		const { taxableAmount, nonTaxableAmount, discountAmount } = this;
		if (taxableAmount <= 0) return this.calculateExclusiveTaxAmount(taxableAmount);
		const discountOfTaxed =
			nonTaxableAmount > 0 ? Math.max(discountAmount - nonTaxableAmount, 0) : discountAmount;
		return this.calculateExclusiveTaxAmount(Math.max(taxableAmount - discountOfTaxed, 0));
	}

	get discountAmount(): number {
		const { rate, type } = this.discount;
		return this.round(type === CostModifierTypeEnum.PERCENT ? (this.subtotal * rate) / 100 : rate);
	}

	/** The only amount that isn't rounded. */
	get depositAmount(): number {
		const { rate, type } = this.deposit;
		return type === CostModifierTypeEnum.PERCENT ? (this.total * rate) / 100 : rate;
	}

	resetAmounts(): void {
		this.taxableAmount = 0;
		this.nonTaxableAmount = 0;
	}

	/** Adds the line items to the amounts calculated before. */
	calculateAmounts(items: readonly CostItem[]): void {
		for (const { cost, isTaxable } of items) {
			if (isTaxable) this.taxableAmount += cost || 0;
			else this.nonTaxableAmount += cost || 0;
		}
	}

	calculateExclusiveTaxAmount(base: number): TaxMap | undefined {
		const { totalRate, components = [] } = this.tax;
		if (!totalRate) return undefined;
		const taxes: TaxMap = { [totalRate.id]: this.round(base * (totalRate.rate / 100)) };
		for (const { id, rate } of components) taxes[id] = this.round((base * rate) / 100);
		return taxes;
	}

	/**
	 * Rounds to the decimal nearest to the double's exact value, ties away from zero: 0.125 gives 0.13, and 1.005, which
	 * is stored slightly lower, gives 1.00. `Math.round` turns -0.125 into -0.12.
	 */
	private round(amount: number): number {
		const rounded = Number(amount.toFixed(this.precision));
		return rounded === 0 ? 0 : rounded;
	}
}
