/*
 * Compares the app's English messages with their Spanish texts, so that a missing or unformattable
 * translation fails with its file and id. The messages are collected from disk once, when the
 * module loads, and both tests go through that same list.
 */
import { readdirSync } from "node:fs";
import { join } from "node:path";
import { createIntl, type MessageDescriptor } from "react-intl";
import { spanishTexts } from "./spanishTexts";

const root = join(__dirname, "..");
const isMessage = (value: unknown): value is Required<MessageDescriptor> =>
	typeof (value as MessageDescriptor)?.defaultMessage === "string";

/** Every message of the app, with the file that it stands in. */
const messages = readdirSync(root, { recursive: true, encoding: "utf8" })
	.filter((file) => file.endsWith("/messages.ts"))
	.flatMap((file) =>
		Object.values(require(join(root, file)))
			.flatMap((exported) => Object.values(exported as object))
			.filter(isMessage)
			.map((message) => ({ file, ...message })),
	);

/** The placeholders of a text: "{count, plural, one {job} other {jobs}}" has "count". */
const placeholders = (text: string) =>
	[...text.matchAll(/\{\s*(\w+)\s*[,}]/g)].map(([, name]) => name as string);

/** The tags of a text: "<link>terms</link>" has "link". */
const tags = (text: string) => [...text.matchAll(/<(\w+)>/g)].map(([, name]) => name as string);

test("every message has its Spanish text, in the messages.es.ts beside it", () => {
	const missing = messages.filter(({ id }) => !spanishTexts[id as string]);
	expect(missing.map(({ file, id }) => `${file}: ${id}`)).toEqual([]);
});

test("every Spanish text can be formatted with what its English one is given", () => {
	const intl = createIntl({
		locale: "es",
		messages: spanishTexts,
		onWarn: () => undefined,
		// Without this, react-intl would report the failure and return a fallback text, so
		// throwing is what gets it to the `catch` below.
		onError: (error) => {
			throw error;
		},
	});
	// Untranslated messages are left to the test above.
	const translated = messages.filter(({ id }) => spanishTexts[id as string]);
	const broken = translated.filter((message) => {
		const text = message.defaultMessage as string;
		// The number 1 suits plurals as well as plain placeholders. For "{count, plural, one {job}
		// other {jobs}}", "job" and "jobs" get a value too, which formatting ignores.
		const values = placeholders(text).map((name) => [name, 1]);
		const marks = tags(text).map((name) => [name, (pieces: string[]) => pieces.join("")]);
		try {
			intl.formatMessage(message, Object.fromEntries([...values, ...marks]));
			return false;
		} catch {
			return true;
		}
	});
	expect(broken.map(({ file, id }) => `${file}: ${id}`)).toEqual([]);
});
