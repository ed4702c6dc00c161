const id = "features.Client.components.InlineClientCreate";

export default {
	[`${id}.inlineFirstNameRequired`]: "El nombre es obligatorio",
	[`${id}.inlineSelectExistingClient`]: "Elegir cliente existente",
	[`${id}.inlineAddressRequired`]: "La dirección es obligatoria",
};
