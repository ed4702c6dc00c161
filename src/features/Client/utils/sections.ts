/** The parts of a client that are edited on screens of their own. */
export enum ClientSectionEnum {
	Client = "client",
	Billing = "billing",
}

/** The screen from which the edit was opened. */
export enum ClientSourceEnum {
	Default = "clientView",
	Property = "propertyList",
}
