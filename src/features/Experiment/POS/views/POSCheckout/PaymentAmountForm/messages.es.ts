/**
 * The Spanish texts, under the same ids as in `messages.ts`. Placeholders such as {name} must keep
 * their names. No space follows {industry}, so a value has to bring its own.
 */
const form = "features.Experiment.POS.views.POSCheckout.PaymentAmountForm";

export default {
	[`${form}.heading`]: "Monto del pago",
	[`${form}.amountLabel`]: "Monto del pago",
	[`${form}.amountHint`]: "Toca para cambiar el monto",
	[`${form}.demoNote`]: "Cambia y elige tus servicios {industry}o cambia el monto de arriba",
	[`${form}.demoFootnote`]: "Esto es una demo. No se cobrará nada.",
	[`${form}.confirmAmount`]: "Confirmar monto",
	[`${form}.amountRequired`]: "El monto debe ser mayor que cero",
	[`${form}.service`]: "SERVICIO",
	[`${form}.price`]: "PRECIO ($)",
	[`${form}.priceOf`]: "Precio de {name}",
	[`${form}.addService`]: "Agregar un servicio",
	[`${form}.customService`]: "Servicio personalizado",
};
