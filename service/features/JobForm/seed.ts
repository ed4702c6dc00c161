import type { Fields, Seed } from "../../core/types";
import { choices, inOrder, question } from "./sampleQuestions";

const required = { isRequired: true };
const photos = (key: string, label: string, attachmentLimit?: number) =>
	question("FormAttachmentsInput", key, label, { attachmentLimit });

const forms = {
	"Site safety checklist": [
		{
			key: "before",
			label: "Before you start",
			items: inOrder([
				question("FormMultipleChoice", "hazards", "Hazards on site", {
					...choices("None", "Dog", "Slope", "Overhead lines"),
					isRequired: true,
				}),
				question("FormTextInput", "details", "Describe them"),
				question("FormDateInput", "checked", "Equipment last checked"),
			]),
		},
		{
			key: "after",
			label: "Sign-off",
			items: inOrder([
				question("FormAttachmentsInput", "photos", "Photos of the site", { attachmentLimit: 10 }),
				question("FormSignatureInput", "signature", "Crew lead's signature", { isRequired: true }),
			]),
		},
	],
	"Lawn health report": [
		{
			key: "lawn",
			label: "Lawn",
			items: inOrder([
				question("FormNumber", "height", "Grass height in inches", { isRequired: true }),
				question("FormAutocompleteInput", "weed", "Main weed"),
			]),
			itemGroups: inOrder([
				{
					key: "soil",
					label: "Soil",
					items: inOrder([
						question("FormMultipleChoice", "moisture", "Moisture", choices("Dry", "Good", "Wet")),
						question("FormTextInput", "remarks", "Remarks"),
					]),
				},
			]),
		},
	],
	/** Every type of question, in groups too. */
	"Garden handover": [
		{
			key: "work",
			label: "What was done",
			items: inOrder([
				question("FormTextInput", "mown", "Lawn mown and edges trimmed", {
					type: "checkbox",
					...required,
				}),
				question("FormTextInput", "gate", "Gate closed", { type: "toggle" }),
				question("FormMultipleChoice", "beds", "Beds that were weeded", {
					type: "checkboxgroup",
					...choices("Front", "Back", "Along the fence"),
					...required,
				}),
				question("FormMultipleChoice", "machines", "Machines used", {
					type: "multiselect",
					...choices("Mower", "Trimmer", "Blower", "Hedge cutter"),
				}),
				question("FormMultipleChoice", "weather", "Weather", choices("Dry", "Rain", "Snow")),
				question("FormMultipleChoice", "lawn", "How does the lawn look?", {
					type: "radio",
					...choices("Healthy", "Thin in places", "Needs seed"),
				}),
				question("FormNumber", "bags", "Bags of clippings", required),
				question("FormDateInput", "next", "Next feeding"),
				question("FormAutocompleteInput", "weed", "Main weed"),
				photos("photos", "Photos of the finished garden", 5),
				question("FormTextInput", "booked", "Booked for", { type: "appointmentpicker" }),
			]),
		},
		{
			key: "beds",
			label: "The new bed",
			items: [],
			itemGroups: inOrder([
				{
					key: "size",
					label: "Size in feet",
					style: { answerSeparators: [" × "] },
					items: inOrder([
						question("FormTextInput", "length", "Length", { style: { inline: true } }),
						question("FormTextInput", "width", "Width", { style: { inline: true } }),
					]),
				},
				{
					key: "soil",
					label: "",
					items: inOrder([photos("soil", "Photos of the soil")]),
				},
			]),
		},
		{
			key: "leave",
			label: "Before you leave",
			items: inOrder([
				question("FormTextInput", "message", "What should the client know before the next visit?", {
					type: "textarea",
				}),
				question("FormSignatureInput", "signature", "Client signature", required),
				question("FormSignatureInput", "crew", "Crew lead's signature"),
			]),
		},
	],
	/** A very long form. */
	"Yearly inspection": Array.from({ length: 10 }, (_, sectionIndex) => {
		const areaNumber = sectionIndex + 1;
		return {
			key: `area${areaNumber}`,
			label: `Area ${areaNumber}`,
			items: inOrder(
				Array.from({ length: 30 }, (_item, questionIndex) => {
					const findingNumber = questionIndex + 1;
					const type = questionIndex % 3 ? "textinput" : "checkbox";
					return question(
						"FormTextInput",
						`${areaNumber}-${findingNumber}`,
						`Finding ${findingNumber}`,
						{ type },
					);
				}),
			),
		};
	}),
};

export const seed: Seed["seed"] = (db, { business }) => {
	if (business.settings.empty) return;
	for (const [name, sections] of Object.entries(forms)) {
		const questions: Fields[] = sections.flatMap((section) => section.items);
		db.create(
			"Form",
			{
				name,
				sections: inOrder(sections),
				requiredFieldsCount: questions.filter(({ isRequired }) => isRequired).length,
				isDefault: name === "Site safety checklist",
				updatedAt: "2024-02-12T17:00:00.000Z",
			},
			name,
		);
	}
	db.declareType("Submission");
};
