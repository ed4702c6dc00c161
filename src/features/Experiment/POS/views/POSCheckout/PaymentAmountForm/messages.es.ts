const form = "features.Experiment.POS.views.POSCheckout.PaymentAmountForm";

export default {
	[`${form}.heading`]: "Importe del pago",
	[`${form}.amountLabel`]: "Importe del pago",
	[`${form}.amountHint`]: "Toca para cambiar el importe",
	[`${form}.demoNote`]: "Cambia y elige tus servicios {industry}o cambia el importe de arriba",
	[`${form}.demoFootnote`]: "Esto es una demo. No se cobrará nada.",
	[`${form}.confirmAmount`]: "Confirmar importe",
	[`${form}.amountRequired`]: "El importe debe ser mayor que cero",
	[`${form}.service`]: "SERVICIO",
	[`${form}.price`]: "PRECIO ($)",
	[`${form}.priceOf`]: "Precio de {name}",
	[`${form}.addService`]: "Agregar un servicio",
	[`${form}.customService`]: "Servicio personalizado",
};
