import type { AddressProps } from "@/components/Address";

/** How an address belongs to the form around it. */
export interface AddressInFormProps extends Pick<AddressProps, "topOfFormRef"> {
	scrollViewRef?: AddressProps["scrollRef"];
	autoFocusChildren?: boolean;
	/** Whether the screen has the values of a new client, and not the surrounding form. */
	isCreate?: boolean;
}
