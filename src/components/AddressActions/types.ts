export interface OnMyWayContact {
	/** The id of a client's or property's contact; undefined for the client. */
	id?: string;
	name: string;
	role?: string | null;
	isBillingContact?: boolean | null;
}

/** The data for a text to the client on the way to an appointment. */
export interface OnMyWayConfiguration {
	/** The id of the visit, or of a request's assessment. */
	objectId: string;
	/** The client first. */
	objectContacts: OnMyWayContact[];
	/** Empty if the account has none; undefined until it is known. */
	onMyWayMessageTemplate?: string;
	/** The last attempt to load the text has failed. */
	isOnMyWayMissing?: boolean;
	onMyWayCallbackOptions: { personalNumber?: string; companyNumber?: string | null };
	onMyWayAssignedVehicle?: {
		id: string;
		name: string | null;
		make?: string | null;
		model?: string | null;
		year?: number | null;
	} | null;
}
