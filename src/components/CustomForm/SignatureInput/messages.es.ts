const id = "components.CustomForm.components.SignatureInput";

export default {
	[`${id}.collectSignature`]: "Pedir firma",
	[`${id}.signature`]: "Firma",
	[`${id}.clearSignature`]: "¿Borrar la firma?",
	[`${id}.cancel`]: "Cancelar",
	[`${id}.clear`]: "Borrar",
};
