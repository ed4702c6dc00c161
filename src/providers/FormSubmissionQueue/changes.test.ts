import { partAnswers } from "./changes";
import type { CustomFormFields } from "./questions";

test("only answers are kept for a note when their question is gone, not what else a draft holds", () => {
	const draft = { "text:gate": "Green", "text:dog": "", photosOfCamera: [{ uri: "file:///tap" }] };
	const { displaced } = partAnswers(draft, {} as CustomFormFields);
	expect(displaced).toEqual({ "text:gate": "Green" });
});
