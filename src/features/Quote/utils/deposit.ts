interface QuoteWithDeposit {
	deposit?: { rate: number } | null;
	amounts?: { outstandingDepositAmount: number } | null;
}

/** The client still has to pay something before the work is booked. */
export const isDepositDue = ({ deposit, amounts }: QuoteWithDeposit): boolean =>
	(deposit?.rate ?? 0) > 0 && (amounts?.outstandingDepositAmount ?? 0) > 0;
