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
const arrived = { ...upload, status: 3, progress: 1 };

it.each([
	["a new picture that arrived", { picked: arrived }, "new"],
	["the old one while the new one failed", { picked: { ...arrived, status: 4 } }, "old"],
	["the old one", {}, "old"],
	["none once it was removed", { isExistingRemoved: true }, ""],
	["none on a new line", { lineItemUpsertType: "create" }, undefined],
	[
		"none of a removed product's",
		{ lineItemUpsertType: "add", isExistingRemoved: true },
		undefined,
	],
])("saves %s", (_what, more, s3Key) => {
	const options = {
		existing: stored,
		isExistingRemoved: false,
		lineItemUpsertType: "edit",
		isWorkObjectCreation: false,
		...more,
	} as unknown as Parameters<typeof buildImagePayload>[0];
	expect(buildImagePayload(options)).toEqual(
		s3Key === undefined ? undefined : expect.objectContaining({ s3Key }),
	);
});
