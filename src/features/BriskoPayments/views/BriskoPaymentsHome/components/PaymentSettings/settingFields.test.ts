import { BriskoPaymentsSettingsName } from "@/graphql/enums";
import { PAYMENT_SETTINGS_QUERY } from "@/hooks/useBriskoPaymentsSettings";
import { settingFields } from "./settingFields";

it("names the fields of the settings query under which each setting is read", () => {
	const [operation] = PAYMENT_SETTINGS_QUERY.definitions;
	const read: Record<string, string[]> = {};
	if (operation?.kind === "OperationDefinition")
		for (const field of operation.selectionSet.selections) {
			if (field.kind !== "Field" || field.name.value !== "briskoPaymentsSetting") continue;
			const id = field.arguments?.[0]?.value;
			if (id?.kind === "EnumValue" && field.alias)
				read[id.value] = [...(read[id.value] ?? []), field.alias.value];
		}
	const written = Object.values(BriskoPaymentsSettingsName).map((name) => [
		name,
		settingFields(name),
	]);
	expect(Object.fromEntries(written)).toEqual(read);
});
