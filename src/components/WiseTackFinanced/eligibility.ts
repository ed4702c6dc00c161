/** The loans that the lender gives. */
export const QUOTE_MIN_COST_FOR_WISETACK_ELIGIBILITY = 500;
export const QUOTE_MAX_COST_FOR_WISETACK_ELIGIBILITY = 25000;

/** Only people can be offered a loan, so a client of whom that isn't known gets no offer. */
export function isEligibleForWisetackFinancing(
	amount: number,
	isCompany: boolean | null | undefined,
	deduction = 0,
): boolean {
	const loan = amount - deduction;
	return (
		isCompany === false &&
		loan >= QUOTE_MIN_COST_FOR_WISETACK_ELIGIBILITY &&
		loan <= QUOTE_MAX_COST_FOR_WISETACK_ELIGIBILITY
	);
}
