export { mapUSAStatesToChangeAddressFormUSAStates } from "./mapStates";
export { ShippingAddress } from "./ShippingAddress";
