export interface OnMyWayContact {
	/** Of a client's or a property's contact; the client himself has none. */
	id?: string;
	name: string;
	role?: string | null;
	isBillingContact?: boolean | null;
}

/** All that a text on the way to an appointment is written with. */
export interface OnMyWayConfiguration {
	/** The visit, or the assessment of a request. */
	objectId: string;
	/** The client first. */
	objectContacts: OnMyWayContact[];
	/** Empty when the account has none, absent while it isn't known. */
	onMyWayMessageTemplate?: string;
	onMyWayCallbackOptions: { personalNumber?: string; companyNumber?: string | null };
	onMyWayAssignedVehicle?: {
		id: string;
		name: string | null;
		make?: string | null;
		model?: string | null;
		year?: number | null;
	} | null;
}
