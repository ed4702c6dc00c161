import { renderHook } from "@testing-library/react-native";
import { FormSubmitErrorType } from "@/tessaline";
import { useSaveOnce } from ".";

const refusal = { errorType: FormSubmitErrorType.UserError, userErrors: { name: "is taken" } };
const noAnswer = { errorType: FormSubmitErrorType.NetworkError, networkErrors: "Failed to fetch" };

/** A service that can lose its answer after it has stored the record, or before. */
function open() {
	const records: string[] = [];
	const troubles: ("lost after" | "lost before" | "late" | "refused")[] = [];
	/** Requests that are still on their way when the phone has given them up. */
	const late: string[] = [];
	const { result } = renderHook(() =>
		useSaveOnce<string, string>({
			save: async (name) => {
				const trouble = troubles.shift();
				if (trouble === "lost before") throw noAnswer;
				if (trouble === "late") late.push(name);
				if (trouble === "refused") records.push(...late.splice(0));
				if (trouble === "refused") throw refusal;
				if (trouble === "late") throw noAnswer;
				records.push(name);
				if (trouble) throw noAnswer;
				return name;
			},
			findSaved: async (name) => records.find((record) => record === name),
			saveChanges: async (saved, name) => {
				records[records.indexOf(saved)] = name;
				return name;
			},
		}),
	);
	return { records, troubles, press: result.current };
}

test.each([
	["answers that get lost", ["lost after"], ["Harriet", "Harriet"]],
	[
		"a line that breaks before and after",
		["lost before", "lost after"],
		["Harriet", "Harriet", "Harriet"],
	],
	["a name corrected after a lost answer", ["lost after"], ["Hariet", "Harriet"]],
	["a refusal after a lost request", ["lost before", "refused"], ["H", "H", "Harriet"]],
	["a refusal that a late request overtakes", ["late", "refused"], ["H", "H", "Harriet"]],
] as const)("%s leave one record, as it was typed last", async (_, troubles, names) => {
	const form = open();
	form.troubles.push(...troubles);
	for (const [index, name] of names.entries()) {
		const attempt = form.press(name);
		await (index < troubles.length ? expect(attempt).rejects.toBeDefined() : attempt);
	}
	expect(form.records).toEqual(["Harriet"]);
});
