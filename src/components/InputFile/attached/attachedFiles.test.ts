import { buildFileUpload, StatusCode } from "@/providers/FileUpload";
import { type AddedFile, finishedFiles, savedFilesInOrder, withUploadState } from "./attachedFiles";

const upload = (name: string, status: StatusCode, replaces?: AddedFile): AddedFile => ({
	...buildFileUpload({ name, type: "image/jpeg" }, "batch", 1),
	status,
	uploadUrl: `http://storage/${name}`,
	replaces,
});

test("if the upload of an annotated copy fails, the original is still there", () => {
	const picture = upload("picture", StatusCode.InProgress);
	const drawing = upload("drawing", StatusCode.Failed, picture);
	const file = withUploadState(drawing, { ...picture, status: StatusCode.Completed });
	expect(finishedFiles({ attachmentsToAdd: [file] }).map(({ name }) => name)).toEqual(["picture"]);
});

test("files are saved in their order: a copy in its original's place, and the original where the copy failed", () => {
	const [gate, hedge, pond] = ["gate", "hedge", "pond"].map((id) => ({ id, fileName: id }));
	const copy = (name: string, status: StatusCode, replaces?: { id: string }) => ({
		...upload(name, status),
		replaces,
	});
	const saved = savedFilesInOrder(
		[gate, hedge, pond].flatMap((file) => file ?? []),
		{
			attachmentsToAdd: [
				copy("new", StatusCode.Completed),
				copy("lost", StatusCode.Failed),
				copy("drawn hedge", StatusCode.Completed, hedge),
				copy("drawn pond", StatusCode.Failed, pond),
			],
			attachmentsToDelete: gate ? [gate] : [],
		},
	);
	const names = saved.map((file) => ("uuid" in file ? file.name : file.id));
	expect(names).toEqual(["drawn hedge", "pond", "new"]);
});
