test("a folder with an index of its own for browsers is imported whole, since the other's files are the phone's", () => {
	const filesOfFolders = require("./folderFiles")();
	expect(filesOfFolders["@/tessaline"]).toBeDefined();
	expect(filesOfFolders["@/platform/nfc"]).toBeUndefined();
});
