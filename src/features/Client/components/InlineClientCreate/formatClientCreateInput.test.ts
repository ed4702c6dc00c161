import { initClientCreate, newEmail, newPhone } from "../../utils/clientCreate";
import { formatClientCreateInput } from "./formatClientCreateInput";

const field = (id: string, from?: string, value = {}) => ({
	__typename: "CustomFieldText",
	label: id,
	customFieldConfiguration: {
		id,
		sortOrder: 0,
		readOnly: false,
		archived: false,
		transferedFrom: from ? { id: from } : null,
	},
	...value,
});

test("sends what was typed, and the form's own fields where the client or the property has them", () => {
	const input = formatClientCreateInput(
		{
			...initClientCreate,
			firstName: "Ines",
			property: { street1: "5 Elm Way", latitude: 43.6 },
			phones: [newPhone(), { ...newPhone(), number: "208 555 0199" }],
			emails: [newEmail()],
			clientCustomFields: [field("call")],
			propertyCustomFields: [field("gate")],
		},
		[
			field("job call", "call", { valueText: "After 5" }),
			field("job gate", "gate", { valueText: "4821" }),
			field("season", undefined, { valueText: "Spring" }),
		],
	);
	expect(input.phones).toEqual([
		{ number: "208 555 0199", description: "MAIN", smsAllowed: true, primary: true },
	]);
	expect(input.emails).toEqual([]);
	expect(input.customFields).toEqual([
		{ customFieldConfigurationId: "call", valueText: "After 5" },
	]);
	expect(input.properties).toEqual([
		{
			address: { street1: "5 Elm Way" },
			customFields: [{ customFieldConfigurationId: "gate", valueText: "4821" }],
		},
	]);
});
