import type { Domain } from "../../core/types";

export const query: Domain["query"] = {
	visitFormSubmission: ({ formId, visitId }, { db }) =>
		db.where("VisitFormSubmission", "visitId", visitId).find((one) => one.formId === formId),
};

export const fields: Domain["fields"] = {
	JobFormsSettings: {
		forms: (_settings, _args, { db }) => db.all("Form"),
		defaultForms: (_settings, _args, { db }) => db.all("Form").filter((form) => form.isDefault),
	},
};
