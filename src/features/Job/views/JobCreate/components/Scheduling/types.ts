/** The loan that the client of a quote was offered. */
export interface ConsumerFinancing {
	isFinanced?: boolean | null;
	approvedLoanAmount?: number | null;
	offerValidUntil?: string | null;
}
