/*
 * Tells a saved note from a refused one where both results carry the same error.
 */
import { refusalMessagesOf } from "./refusalMessages";

const errors = [{ message: "Something went wrong" }];
test.each([
	[
		"its record, and an error for one of its fields",
		{ note: { id: "1" }, userErrors: [] },
		undefined,
	],
	["an error in place of its record", { note: null, userErrors: [] }, []],
])("a note counts as saved only if the service answers with it: %s", (_, payload, refusal) => {
	expect(refusalMessagesOf({ data: { jobCreateNote: payload }, errors })).toEqual(refusal);
});
