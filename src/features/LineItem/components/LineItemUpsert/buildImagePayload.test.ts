import { buildImagePayload } from "./buildImagePayload";

const stored = { id: "1", s3Key: "old", url: "https://x.example/old", fileName: "old.png" };
const upload = {
	uuid: "2",
	key: "new",
	name: "new.png",
	type: "image/png",
	size: 7,
	sourcePath: "f",
};
const completedUpload = { ...upload, status: 3, progress: 1 };

it.each([
	["a new image that was uploaded", { newImage: completedUpload }, "new"],
	["the old one while the new one failed", { newImage: { ...completedUpload, status: 4 } }, "old"],
	["the old one", {}, "old"],
	["none once it was removed", { isSavedImageRemoved: true }, ""],
	["none on a new line", { lineItemUpsertType: "create" }, undefined],
	[
		"none of a removed product's",
		{ lineItemUpsertType: "add", isSavedImageRemoved: true },
		undefined,
	],
])("saves %s", (_what, more, s3Key) => {
	const options = {
		savedImage: stored,
		isSavedImageRemoved: false,
		lineItemUpsertType: "edit",
		isWorkObjectCreation: false,
		...more,
	} as unknown as Parameters<typeof buildImagePayload>[0];
	expect(buildImagePayload(options)).toEqual(
		s3Key === undefined ? undefined : expect.objectContaining({ s3Key }),
	);
});
