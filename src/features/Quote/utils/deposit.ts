interface QuoteWithDeposit {
	deposit?: { rate: number } | null;
	amounts?: { outstandingDepositAmount: number } | null;
}

/** Whether the client still has to pay a deposit before the work is booked. */
export const isDepositDue = ({ deposit, amounts }: QuoteWithDeposit): boolean =>
	(deposit?.rate ?? 0) > 0 && (amounts?.outstandingDepositAmount ?? 0) > 0;
