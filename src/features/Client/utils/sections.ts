/** The parts of a client that are edited on screens of their own. */
export enum ClientSectionEnum {
	Client = "client",
	Billing = "billing",
}

/** Where the edit of a client or a property began. */
export enum ClientSourceEnum {
	Default = "clientView",
	Property = "propertyList",
}
