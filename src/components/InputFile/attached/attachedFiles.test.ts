import { buildFileUpload, StatusCode } from "@/providers/FileUpload";
import { type AddedFile, finishedFiles, withReport } from "./attachedFiles";

const upload = (name: string, status: StatusCode, replaces?: AddedFile): AddedFile => ({
	...buildFileUpload({ name, type: "image/jpeg" }, "batch", 1),
	status,
	uploadUrl: `http://storage/${name}`,
	replaces,
});

test("a picture that was drawn on while it uploaded is there when the drawing fails", () => {
	const picture = upload("picture", StatusCode.InProgress);
	const drawing = upload("drawing", StatusCode.Failed, picture);
	const file = withReport(drawing, { ...picture, status: StatusCode.Completed });
	expect(finishedFiles({ attachmentsToAdd: [file] }).map(({ name }) => name)).toEqual(["picture"]);
});
