import type { StoredWrite } from "@/graphql/offline";
import { draftOf } from "@/providers/LocalCache";
import { storage } from "@/utils/storage";
import { keepRefusedNote } from "./keepRefusedNote";

const key = "localCache:1:2:MTI=:NoteDraft";
const refused = {
	accountId: "1",
	userId: "2",
	context: { objectType: "Note", parentObjectId: "Client:MTI=" },
	operation: {
		variables: {
			input: {
				message: "Spare key",
				linkedTo: { jobs: true },
				attachments: [{ url: "http://store/1-Gate%20%231.jpg" }],
			},
		},
	},
} as unknown as StoredWrite;

test("a refused note waits with its files, before what was begun since", () => {
	storage.write(key, draftOf({ message: "Begun", attachmentsToAdd: [] }, "MTI="));
	keepRefusedNote(refused);
	expect(storage.readObject(key)).toMatchObject({
		customId: "MTI=",
		data: {
			message: "Spare key\n\nBegun",
			linkedTo: { childrenChecked: { jobs: true } },
			attachmentsToAdd: [
				{
					name: "1-Gate #1.jpg",
					type: "image/jpeg",
					status: 3,
					uploadUrl: "http://store/1-Gate%20%231.jpg",
				},
			],
		},
	});
});
