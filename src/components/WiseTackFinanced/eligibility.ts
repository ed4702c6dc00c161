/** The smallest and the largest loan. */
export const QUOTE_MIN_COST_FOR_WISETACK_ELIGIBILITY = 500;
export const QUOTE_MAX_COST_FOR_WISETACK_ELIGIBILITY = 25000;

/** Only private persons can get a loan. If it is unknown whether the client is one, there is no offer. */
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
