import { BriskoPaymentsSettingsName } from "@/graphql/enums";
import { PAYMENT_SETTINGS_QUERY } from "@/hooks/useBriskoPaymentsSettings";
import { settingFields } from "./settingFields";

/** The fields of the settings query by the name of the setting that they contain. */
function readQueriedFields(): Record<string, string[]> {
	const queriedFields: Record<string, string[]> = {};
	const [operation] = PAYMENT_SETTINGS_QUERY.definitions;
	if (operation?.kind !== "OperationDefinition") return queriedFields;
	for (const selection of operation.selectionSet.selections) {
		if (selection.kind !== "Field" || selection.name.value !== "briskoPaymentsSetting") continue;
		const settingName = selection.arguments?.[0]?.value;
		if (settingName?.kind !== "EnumValue" || !selection.alias) continue;
		const otherFields = queriedFields[settingName.value] ?? [];
		queriedFields[settingName.value] = [...otherFields, selection.alias.value];
	}
	return queriedFields;
}

it("names the fields of the settings query under which each setting is read", () => {
	const settingNames = Object.values(BriskoPaymentsSettingsName);
	const fieldsByName = settingNames.map((name) => [name, settingFields(name)]);
	expect(Object.fromEntries(fieldsByName)).toEqual(readQueriedFields());
});
