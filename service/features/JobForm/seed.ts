import type { Fields, Seed } from "../../core/types";

const question = (type: string, key: string, label: string, more: Fields = {}) => ({
	__typename: type,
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

const forms = {
	"Site safety checklist": [
		{
			key: "before",
			label: "Before you start",
			items: numbered([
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
			items: numbered([
				question("FormAttachmentsInput", "photos", "Photos of the site", { attachmentLimit: 10 }),
				question("FormSignatureInput", "signature", "Crew lead's signature", { isRequired: true }),
			]),
		},
	],
	"Lawn health report": [
		{
			key: "lawn",
			label: "Lawn",
			items: numbered([
				question("FormNumber", "height", "Grass height in inches", { isRequired: true }),
				question("FormAutocompleteInput", "weed", "Main weed"),
			]),
			itemGroups: numbered([
				{
					key: "soil",
					label: "Soil",
					items: numbered([
						question("FormMultipleChoice", "moisture", "Moisture", choices("Dry", "Good", "Wet")),
						question("FormTextInput", "remarks", "Remarks"),
					]),
				},
			]),
		},
	],
};

export const seed: Seed["seed"] = (db, { business }) => {
	if (business.settings.empty) return;
	for (const [name, sections] of Object.entries(forms)) {
		const questions: Fields[] = sections.flatMap((section) => section.items);
		db.create(
			"Form",
			{
				name,
				sections: numbered(sections),
				requiredFieldsCount: questions.filter((one) => one.isRequired).length,
				isDefault: name === "Site safety checklist",
				createdAt: "2024-02-12T17:00:00.000Z",
				updatedAt: "2024-02-12T17:00:00.000Z",
				lastUpdatedAt: "2024-02-12T17:00:00.000Z",
			},
			name,
		);
	}
	db.all("VisitFormSubmission");
};
