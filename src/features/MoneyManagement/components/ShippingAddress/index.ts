export { mapUSAStatesToChangeAddressFormUSAStates } from "./mapStates";
export { ShippingAddress, UNITED_STATES } from "./ShippingAddress";
