export { ClientActionItem } from "./ClientActionItem";
export {
	FormattedPropertyAddress,
	type FormattedPropertyAddressProps,
} from "./FormattedPropertyAddress";
export { PropertyActionItem } from "./PropertyActionItem";
export { type ActionItemClient, type ClientAction, useClientAction } from "./useClientAction";
export { type PickerParams, usePickAndReturn } from "./usePickAndReturn";
