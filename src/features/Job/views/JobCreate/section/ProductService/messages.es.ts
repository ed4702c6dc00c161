/**
 * Spanish texts for the line item section, keyed by the ids in messages.ts.
 */
const id = "features.Job.views.JobCreate.section.ProductService" as const;

export default {
	[`${id}.productServiceSection`]: "Producto / Servicio",
	[`${id}.subtotalLabel`]: "Subtotal",
	[`${id}.addToJob`]: "Agregar al trabajo",
};
