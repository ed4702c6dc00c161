const id = "features.MoneyManagement.components.ShippingAddress";

export default {
	[`${id}.cityRequired`]: "La ciudad es obligatoria",
	[`${id}.stateRequired`]: "El estado es obligatorio",
	[`${id}.zipCodeRequired`]: "El código postal es obligatorio",
	[`${id}.onlyUSAddresses`]: "Solo se admiten direcciones de EE. UU.",
	[`${id}.addressRequired`]: "La calle es obligatoria",
};
