const id = "features.MoneyManagement.components.ShippingAddress";

export default {
	[`${id}.cityRequired`]: "La ciudad es obligatoria",
	[`${id}.stateRequired`]: "El estado es obligatorio",
	[`${id}.zipCodeRequired`]: "El código postal es obligatorio",
	[`${id}.addressRequired`]: "La calle es obligatoria",
};
