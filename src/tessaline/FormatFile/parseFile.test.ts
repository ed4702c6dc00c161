import { mapFileTypeToIconName, parseFile } from "./parseFile";
import { StatusCode } from "./types";

const stored = (fileName?: string, contentType?: string) => ({ url: "u", fileName, contentType });
const upload = (fields: { name?: string; type?: string; key?: string }) => ({
	sourcePath: "p",
	progress: 0.5,
	status: StatusCode.InProgress,
	...fields,
});

test.each([
	["a photo", stored("a.jpg", "image/jpeg"), "image/jpeg", true, true, "file"],
	[
		"a video sent as bytes",
		stored("clip.MOV", "application/octet-stream"),
		"video",
		true,
		true,
		"video",
	],
	[
		"a video only by its middle name",
		stored("a.mov.txt", "text/plain"),
		"text/plain",
		false,
		false,
		"file",
	],
	[
		"a PDF of any name",
		stored("archive.tar", "application/pdf"),
		"application/pdf",
		false,
		true,
		"pdf",
	],
	["a PDF in capitals", stored("Report.PDF"), "unknown", false, false, "pdf"],
	["a letter", stored("notes.doc"), "unknown", false, false, "word"],
	["a table", stored("budget.XLSX"), "unknown", false, false, "excel"],
	["no name and no type", upload({}), "", false, false, "alert"],
	[
		"an upload that only has a key",
		upload({ type: "", key: "x/1.pdf" }),
		"x/1.pdf",
		false,
		true,
		"pdf",
	],
])("%s", (_case, file, type, isMedia, showPreview, icon) => {
	const parsed = parseFile(file, true);
	expect(parsed).toMatchObject({ type, isMedia, showPreview });
	expect(mapFileTypeToIconName(parsed)).toBe(icon);
});
