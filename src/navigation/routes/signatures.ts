/** What the signature screen is told to sign. */
export enum CollectSignatureObjects {
	JOB,
	QUOTE,
	INVOICE,
}
