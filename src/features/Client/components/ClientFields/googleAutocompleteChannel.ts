/** Tells the place search which form uses it. */
export enum GoogleAutocompleteChannelEnum {
	ClientCreateAddress = 1,
	ClientCreateBillingAddress = 2,
	ClientEditAddress = 3,
	ClientEditBillingAddress = 4,
}
