import { type StoredWrite, storeWrite } from "@/graphql/offline";
import { kv } from "@/platform/kv";
import { createDraft } from "@/providers/LocalCache";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import { addKeptNoteToDraft, keepRefusedNote } from "./keepRefusedNote";
import {
	markReadAndKeepNotes,
	refusedNotesWithoutDraft,
	unreadRefusedWrites,
} from "./readRefusedWrites";

const key = "localCache:1:2:MzQ=:NoteDraft";
const refused = {
	accountId: "1",
	userId: "2",
	context: { objectType: "Note", parentObjectId: "Visit:MzQ=" },
	operation: {
		variables: {
			jobId: "MTI=",
			input: {
				message: "Spare key",
				linkedTo: { invoices: true },
				attachments: [
					{ url: "http://store/1-Gate%20%231.jpg" },
					{ url: "file:///camera/Pond.jpg#upload-2" },
				],
			},
		},
	},
} as unknown as StoredWrite;

test("a refused note waits in the editor with its files, above the text that was begun since", () => {
	storage.write(SESSION_STORAGE_KEY, { accountId: "1", userId: "2" });
	keepRefusedNote(refused);
	// Saved by a form that was open meanwhile.
	storage.write(key, createDraft({ message: "Begun", attachmentsToAdd: [] }, "MzQ="));
	addKeptNoteToDraft({ id: "MzQ=", parentId: "MTI=" });
	addKeptNoteToDraft({ id: "MzQ=", parentId: "MTI=" });
	expect(storage.readObject(key)).toMatchObject({
		customId: "MzQ=",
		data: {
			message: "Spare key\n\nBegun",
			linkedTo: { childrenChecked: { invoices: true } },
			attachmentsToAdd: [
				{
					name: "1-Gate #1.jpg",
					type: "image/jpeg",
					status: 3,
					uploadUrl: "http://store/1-Gate%20%231.jpg",
				},
				{ name: "Pond.jpg", type: "image/jpeg", status: 4, sourcePath: "file:///camera/Pond.jpg" },
			],
		},
	});
});

test("on a full phone a refusal is shown once, and the next note can take over the refused one", () => {
	storage.write(SESSION_STORAGE_KEY, { accountId: "1", userId: "2" });
	storeWrite("graphql-operation-1", { ...refused, refusal: { messages: ["No"] } });
	const full = jest.spyOn(kv, "write").mockImplementation(() => {
		throw new Error("QuotaExceededError");
	});
	markReadAndKeepNotes(unreadRefusedWrites());
	full.mockRestore();
	expect(unreadRefusedWrites()).toEqual([]);
	expect(refusedNotesWithoutDraft()).toMatchObject([
		["graphql-operation-1", { operation: refused.operation }],
	]);
});
