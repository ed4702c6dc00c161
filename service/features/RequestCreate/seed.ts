import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";
import { choices, inOrder, question } from "../JobForm/sampleQuestions";

/** The form that the office fills in when a client calls. The sample requests only answer its first question. */
export const seed: Seed["seed"] = (db, { business }) => {
	if (business.settings.empty) return;
	db.create("RequestForm", {
		id: idOf("Form", "Request form"),
		name: "Request form",
		requiredFieldsCount: 1,
		createdAt: "2024-02-12T17:00:00.000Z",
		updatedAt: "2024-02-12T17:00:00.000Z",
		sections: inOrder([
			{
				key: "service",
				label: "Service details",
				items: inOrder([
					question("FormTextInput", "work", "What can we do for you?", {
						type: "textarea",
						isRequired: true,
					}),
					question("FormAttachmentsInput", "photos", "Photos of the place", {
						attachmentLimit: 5,
					}),
				]),
			},
			{
				key: "access",
				label: "Getting there",
				items: inOrder([
					question(
						"FormMultipleChoice",
						"time",
						"Best time of day",
						choices("Morning", "Noon", "Afternoon"),
					),
					question("FormTextInput", "dog", "There is a dog", { type: "toggle" }),
				]),
			},
		]),
	});
};
