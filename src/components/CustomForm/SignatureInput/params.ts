/** What the screen that somebody signs on is told, and hands back to the one that opened it. */
export interface SignatureInputParams {
	/** The key of the route that gets the signature. */
	returnTo: string;
	/** The question, as there may be several signatures on a form. */
	fieldId: string;
	isRequired: boolean;
	origin: "customForm";
}

export interface SignatureResult {
	/** A picture in a data URL. */
	signatureResult?: string;
	fieldId?: string;
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		SignatureInput: SignatureInputParams;
	}
}
