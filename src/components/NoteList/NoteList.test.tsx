import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { open } from "@/navigation/routes";
import { outside } from "@/platform/outside";
import { AuthorizationContext } from "@/providers/Authorization";
import { type Note, NoteList, ObjectViewType } from ".";

let mockIsFocused = true;
jest.mock("@react-navigation/native", () => ({
	...jest.requireActual("@react-navigation/native"),
	useRoute: () => ({ name: "JobView" }),
	useNavigation: () => ({ isFocused: () => mockIsFocused }),
}));
jest.mock("@/navigation/routes", () => ({
	...jest.requireActual("@/navigation/routes"),
	open: jest.fn(),
}));

const note = (id: string, more: Partial<Note> = {}): Note => ({
	id,
	__typename: "JobNote",
	message: `Note ${id}`,
	createdAt: "2026-04-30T15:00:00.000Z",
	...more,
});
const job = { id: "7", type: ObjectViewType.Job };

const show = (notes: Note[], writePermissions = true, can = (_: string) => true) =>
	render(
		<IntlProvider locale="en">
			<AuthorizationContext value={{ can }}>
				<NoteList
					notes={notes}
					notesCount={notes.length}
					writePermissions={writePermissions}
					emptyStateMessage="No notes"
					objectViewContext={job}
				/>
			</AuthorizationContext>
		</IntlProvider>,
	);
const lastOpened = () => jest.mocked(open).mock.lastCall as [string, Record<string, unknown>];

test("a client's note on a job is edited as the client's", () => {
	show([note("c", { __typename: "ClientNote", linkedTo: { jobs: true, quotes: true } })]);
	expect(screen.getByText("Linked to related quotes and jobs")).toBeTruthy();
	fireEvent.press(screen.getByText("Edit"));
	expect(lastOpened()[1]).toMatchObject({ noteType: "ClientNote", noteId: "c" });
});

test("a quote's note on a job can't be edited by users who may only edit the job's", () => {
	const notes = [note("q", { __typename: "QuoteNote" }), note("j")];
	show(notes, true, (right) => right !== "editQuoteNotes");
	fireEvent.press(screen.getByText("Edit"));
	expect(lastOpened()[1]).toMatchObject({ noteId: "j" });
});

test("a refused note is reported above the others until the user writes again", () => {
	show([]);
	fireEvent.press(screen.getByText("Add Note"));
	const { handleNoteError, noteType } = lastOpened()[1];
	expect(noteType).toBe("JobNote");
	act(() => (handleNoteError as (error: string) => void)("Your note could not be saved"));
	expect(screen.getByText("Your note could not be saved")).toBeTruthy();
	fireEvent.press(screen.getByLabelText("Add Photo"));
	expect(screen.queryByText("Your note could not be saved")).toBeNull();

	mockIsFocused = false;
	expect((handleNoteError as (error: string) => boolean)("Nobody reads this")).toBe(false);
	expect(screen.queryByText("Nobody reads this")).toBeNull();
});

test("a note that the service hasn't got can't be edited yet", () => {
	jest.mocked(open).mockClear();
	show([note("temp-id-1")]);
	expect(screen.getByText("Waiting to sync until online")).toBeTruthy();
	fireEvent.press(screen.getByText("Edit"));
	expect(outside.reported("alert shown").at(-1)?.title).toBe("Cannot edit note");
	expect(open).not.toHaveBeenCalled();
});

test("shows ten notes and a button for all, and users who may not write get no buttons to add or edit", () => {
	show(
		Array.from({ length: 11 }, (_, at) => note(`${at}`)),
		false,
	);
	expect(screen.getAllByText(/^Note /)).toHaveLength(10);
	expect(screen.getByText("View All")).toBeTruthy();
	expect(screen.queryByText("Add Note")).toBeNull();
	expect(screen.queryByText("Edit")).toBeNull();
});
