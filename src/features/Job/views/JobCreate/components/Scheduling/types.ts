/** The loan that was offered to the quote's client. */
export interface ConsumerFinancing {
	isFinanced?: boolean | null;
	approvedLoanAmount?: number | null;
	offerValidUntil?: string | null;
}
