import { act, renderHook } from "@testing-library/react-native";
import { useContext } from "react";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import { type Session, SessionContext, SessionProvider } from "./index";

const maya: Session = {
	accountId: "12",
	userId: "34",
	userUUID: "u-34",
	admin: true,
	userHash: "",
	canViewFlattenedNav: false,
	setupWizardCompleted: true,
};
const open = () => renderHook(() => useContext(SessionContext), { wrapper: SessionProvider });

beforeEach(() => storage.remove(SESSION_STORAGE_KEY));

test("a session survives a restart until it is cleared", async () => {
	const first = open();
	await act(() => first.result.current.writeSession(maya));
	expect(first.result.current.session).toEqual(maya);

	const second = open();
	expect(second.result.current.session).toEqual(maya);
	const { session } = second.result.current;
	await act(() => second.result.current.writeSession({ ...maya }));
	expect(second.result.current.session).toBe(session);

	await act(() => second.result.current.clearSession());
	expect(second.result.current.session).toBeUndefined();
	expect(open().result.current.session).toBeUndefined();
});

test("a session that can't be stored isn't shown, and an unreadable one is none", async () => {
	const { result } = open();
	const write = jest.spyOn(storage, "write").mockImplementation(() => {
		throw new Error("disk full");
	});
	await act(() => result.current.writeSession(maya));
	write.mockRestore();
	expect(result.current.session).toBeUndefined();

	storage.write(SESSION_STORAGE_KEY, "{half");
	expect(open().result.current.session).toBeUndefined();
});
