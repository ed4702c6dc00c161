import {
	buildSourceFile,
	getFileExtensions,
	partitionFilesBySafety,
	validateFilesReturnType as results,
	validateFiles,
} from "./pickedFiles";

const file = (fileName: string | undefined, uri = "blob:1") => ({ fileName, uri });

test("programs are refused, however their names are written", () => {
	const names = ["a.exe", "b.EXE", "c", "d.pdf", "e.exe. ", "plan.exe.pdf"];
	const { safe, unsafe } = partitionFilesBySafety([
		...names.map((name) => file(name)),
		file(undefined, "file:///downloads/setup.DMG"),
	]);
	expect(safe.map(({ fileName }) => fileName)).toEqual(["c", "d.pdf", "plan.exe.pdf"]);
	expect(getFileExtensions(unsafe)).toEqual(["exe", "dmg"]);
});

const MB = 1024 * 1024;
test.each([
	["50 files of 750 MB together", 50, 15 * MB, results.FilesValid],
	["one byte more", 50, 15 * MB + 1, results.FileSizeExceededError],
	["51 tiny ones", 51, 1, results.TooManyFilesError],
])("%s", (_, count, fileSize, result) => {
	expect(validateFiles(Array.from({ length: count }, () => ({ uri: "", fileSize })))).toBe(result);
});

test("a file's name never becomes a path", () => {
	expect(buildSourceFile(file("../../databases/app.db")).name).toBe("app.db");
	expect(buildSourceFile(file("C:\\Temp\\plan.pdf")).name).toBe("plan.pdf");
});
