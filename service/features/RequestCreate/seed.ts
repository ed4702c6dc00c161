import { idOf } from "../../core/records";
import type { Fields, Seed } from "../../core/types";

const question = (kind: string, type: string, key: string, label: string, more: Fields = {}) => ({
	__typename: kind,
	key,
	label,
	type,
	isRequired: false,
	mappings: [],
	...more,
});
const choices = (...labels: string[]) => ({
	options: { nodes: labels.map((label) => ({ label, value: label })) },
});
const numbered = <T extends object>(items: T[]) =>
	items.map((item, at) => ({ ...item, sortOrder: at + 1 }));

/** The form that the office fills in when a client calls. The sample requests only answer its first question. */
export const seed: Seed["seed"] = (db, { business }) => {
	if (business.settings.empty) return;
	db.create("RequestForm", {
		id: idOf("Form", "Request form"),
		name: "Request form",
		requiredFieldsCount: 1,
		createdAt: "2024-02-12T17:00:00.000Z",
		updatedAt: "2024-02-12T17:00:00.000Z",
		sections: numbered([
			{
				key: "service",
				label: "Service details",
				items: numbered([
					question("FormTextInput", "textarea", "work", "What can we do for you?", {
						isRequired: true,
					}),
					question("FormAttachmentsInput", "attachments", "photos", "Photos of the place", {
						attachmentLimit: 5,
					}),
				]),
			},
			{
				key: "access",
				label: "Getting there",
				items: numbered([
					question(
						"FormMultipleChoice",
						"dropdown",
						"time",
						"Best time of day",
						choices("Morning", "Noon", "Afternoon"),
					),
					question("FormTextInput", "toggle", "dog", "There is a dog"),
				]),
			},
		]),
	});
};
