import type { AddressProps } from "@/components/Address";

/** How an address belongs to the form around it. */
export interface AddressInFormProps extends Pick<AddressProps, "topOfFormRef"> {
	scrollViewRef?: AddressProps["scrollRef"];
	autoFocusChildren?: boolean;
	/** Whether the screen has the values of a new client, and not the surrounding form. */
	isCreate?: boolean;
}

/** Tells the place search which form uses it. */
export enum GoogleAutocompleteChannelEnum {
	ClientCreateAddress = 1,
	ClientCreateBillingAddress = 2,
	ClientEditAddress = 3,
	ClientEditBillingAddress = 4,
}
