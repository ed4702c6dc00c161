import { FormSubmitErrorType } from "@/tessaline";
import { attemptsInMemory } from "./attempts";
import { createSaveOnce } from "./createSaveOnce";

const refusal = { errorType: FormSubmitErrorType.UserError, userErrors: { name: "is taken" } };
const noAnswer = { errorType: FormSubmitErrorType.NetworkError, networkErrors: "Failed to fetch" };

type Trouble = "lost after" | "lost before" | "late" | "refused" | "";

/** What the search can compare. */
const visible = (name: string) => name.replace("?", "");

/** A service that can lose its answer after it has stored something, or before. */
function open(troubles: Trouble[]) {
	const records: string[] = [];
	/** Requests that are still on their way when the phone has given them up. */
	const late: (() => void)[] = [];
	const request = async (name: string, effect: () => void) => {
		const trouble = troubles.shift();
		if (trouble === "refused") for (const arrive of late.splice(0)) arrive();
		if (trouble === "refused") throw refusal;
		if (trouble === "late") late.push(effect);
		else if (trouble !== "lost before") effect();
		if (trouble) throw noAnswer;
		return name;
	};
	const attempts = attemptsInMemory();
	let saveOnce = createSaveOnce(attempts);
	return {
		records,
		press: (name: string) =>
			saveOnce(
				{
					save: (typed) => request(typed, () => records.push(typed)),
					findSaved: async (sent) => records.find((record) => visible(record) === visible(sent)),
					saveChanges: (saved, typed) =>
						request(typed, () => {
							records[records.indexOf(saved)] = typed;
						}),
					isOther: (sent, typed) => sent[0] !== typed[0],
				},
				name,
			),
		/** The app ends and starts again, and all that it knows is in its store. */
		restart() {
			const kept = JSON.parse(JSON.stringify(attempts.read()));
			saveOnce = createSaveOnce({ ...attemptsInMemory(), read: () => kept });
		},
	};
}

test.each<[string, Trouble[], string[]]>([
	["answers that get lost", ["lost after"], ["Harriet", "Harriet"]],
	["a line that breaks twice", ["lost before", "lost after"], ["Harriet", "Harriet", "Harriet"]],
	["a name corrected after a lost answer", ["lost after"], ["Hariet", "Harriet"]],
	["a correction lost before", ["lost after", "lost before"], ["Hariet", "Harriet", "Harriet"]],
	["a correction lost after", ["lost after", "lost after"], ["Hariet", "Harriet", "Harriet"]],
	["an unseen correction lost", ["lost after", "lost before"], ["Harriet?", "Harriet", "Harriet"]],
	["a lost correction corrected", ["lost after", "lost after"], ["Hariet", "Harriett", "Harriet"]],
	["a refusal after a lost request", ["lost before", "refused"], ["H", "H", "Harriet"]],
	["a refusal that a late request overtakes", ["late", "refused"], ["H", "H", "Harriet"]],
])("%s leave one record, as it was typed last", async (_, troubles, names) => {
	for (const isRestarted of [false, true]) {
		const form = open([...troubles]);
		for (const [index, name] of names.entries()) {
			const attempt = form.press(name);
			const isLast = index === names.length - 1;
			await (isLast ? attempt : expect(attempt).rejects.toBeDefined());
			if (isRestarted && index === names.length - 2) form.restart();
		}
		expect(form.records).toEqual(["Harriet"]);
	}
});

test("what is typed over a lost record is another one, and is there once as well", async () => {
	const form = open(["lost after", "lost after"]);
	await expect(form.press("Ann")).rejects.toBeDefined();
	await expect(form.press("Harriet")).rejects.toBeDefined();
	await form.press("Harriet");
	expect(form.records).toEqual(["Ann", "Harriet"]);
});
