import type { AddedFile } from "@/components/InputFile";
import { NoteType } from "@/components/NoteList";
import { buildFileUpload, StatusCode } from "@/providers/FileUpload";
import { getAvailableNoteLinks, getInitialValues, toEditInput } from "./noteForm";

const upload = (name: string, status: StatusCode, replaces?: AddedFile["replaces"]): AddedFile => ({
	...buildFileUpload({ name, type: "image/jpeg" }, "batch", 1),
	status,
	uploadUrl: `http://storage/${name}`,
	replaces,
});
const saved = { id: "saved", url: "http://storage/old.jpg" };
const { Completed, Failed } = StatusCode;

test.each<[string, AddedFile, { added: string[]; deleted: string[] }]>([
	["a failed file stays out", upload("a", Failed), { added: [], deleted: [] }],
	[
		"a drawing on a saved picture takes its place",
		upload("copy", Completed, saved),
		{ added: ["copy"], deleted: ["saved"] },
	],
	[
		"a drawing that failed leaves the saved picture alone",
		upload("copy", Failed, saved),
		{ added: [], deleted: [] },
	],
	[
		"the drawing before the failed one counts",
		upload("second", Failed, upload("first", Completed, saved)),
		{ added: ["first"], deleted: ["saved"] },
	],
])("%s", (_, file, { added, deleted }) => {
	const valuesBefore = getInitialValues({ offeredLinks: [] });
	const changes = { attachmentsToAdd: [file] };
	const values = { ...valuesBefore, ...changes };
	expect(toEditInput({ noteType: NoteType.Job, changes, valuesBefore, values })).toEqual({
		attachmentsToAdd: added.map((name) => ({ url: `http://storage/${name}` })),
		attachmentsToDelete: deleted,
	});
});

test("a link that was ticked is added to those that others have set since", () => {
	const valuesBefore = getInitialValues({ offeredLinks: ["jobs", "invoices"], preference: {} });
	const linkedTo = { childrenChecked: { jobs: true, invoices: false }, parentChecked: false };
	const newestLinks = { requests: true, quotes: true, jobs: false, invoices: true };
	const changed = {
		changes: { linkedTo },
		valuesBefore,
		values: { ...valuesBefore, linkedTo },
		newestLinks,
	};
	expect(toEditInput({ noteType: NoteType.Request, ...changed })).toEqual({
		linkedTo: { quotes: true, jobs: true, invoices: true },
	});
});

test("a new note can be shared with the business's types of work, preselected like the last one", () => {
	const offeredLinks = getAvailableNoteLinks(NoteType.Client, { workRequestsEnabled: false });
	expect(offeredLinks).toEqual(["quotes", "jobs", "invoices"]);
	const preference = { jobs: true, requests: true };
	expect(getInitialValues({ offeredLinks, preference }).linkedTo.childrenChecked).toEqual({
		quotes: false,
		jobs: true,
		invoices: false,
	});
});
