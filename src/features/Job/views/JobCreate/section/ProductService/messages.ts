/**
 * Defines the line item section's messages, with ids for translation and English defaults.
 */
const id = "features.Job.views.JobCreate.section.ProductService" as const;

export const messages = {
	productServiceSection: {
		id: `${id}.productServiceSection`,
		defaultMessage: "Product / Service",
	},
	subtotalLabel: { id: `${id}.subtotalLabel`, defaultMessage: "Subtotal" },
	addToJob: { id: `${id}.addToJob`, defaultMessage: "Add to Job" },
};
