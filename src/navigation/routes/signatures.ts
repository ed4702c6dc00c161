/** What the signature screen lets the client sign. */
export enum CollectSignatureObjects {
	JOB,
	QUOTE,
	INVOICE,
}
