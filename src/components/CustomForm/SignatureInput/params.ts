/** The parameters of the screen for signing, and its result. */
export interface SignatureInputParams {
	/** The key of the route that gets the signature. */
	returnTo: string;
	/** The question's id, since a form may have several signatures. */
	fieldId: string;
	isRequired: boolean;
	origin: "customForm";
}

export interface SignatureResult {
	/** A picture as a data URL. */
	signatureResult?: string;
	fieldId?: string;
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		SignatureInput: SignatureInputParams;
	}
}
