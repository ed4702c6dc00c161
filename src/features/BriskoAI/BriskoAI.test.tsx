import { act, render, renderHook, waitFor } from "@testing-library/react-native";
import { type PropsWithChildren, useEffect } from "react";
import { authenticatedGetRequest } from "@/modules/Authentication/requests";
import { outside } from "@/platform/outside";
import { type BriskoAIView, useBriskoAIView } from "@/providers/BriskoAIView";
import { UserContext } from "@/providers/User";
import { MODALITY_STORAGE_KEY, storage } from "@/utils/storage";
import { BriskoAIViewProvider } from "./context/BriskoAIViewProvider";
import { useOpenAIEphemeralKey } from "./voice/useOpenAIEphemeralKey";

let mockRights: string[] = [];
jest.mock("@/providers/Authorization", () => ({
	useAuthorize: () => ({ can: (name: string) => mockRights.includes(name) }),
}));
jest.mock("@/modules/Authentication/requests", () => ({ authenticatedGetRequest: jest.fn() }));

const As = ({ user, children }: PropsWithChildren<{ user: object }>) => (
	<UserContext value={{ user } as never}>
		<BriskoAIViewProvider>{children}</BriskoAIViewProvider>
	</UserContext>
);

let view: BriskoAIView;
const onMount = jest.fn();
function App() {
	view = useBriskoAIView();
	useEffect(() => onMount(), []);
	return null;
}
const app = <App />;
const renderApp = (user: object) => render(<As user={user}>{app}</As>);

beforeEach(() => {
	storage.remove(MODALITY_STORAGE_KEY);
	mockRights = [];
	onMount.mockClear();
});

test.each([
	{ user: { admin: true }, rights: [], modality: "VOICE" },
	{ user: { accountOwner: true }, rights: ["viewMobilePOSPilot"], modality: "TEXT" },
	{ user: {}, rights: [], modality: "TEXT" },
	{ user: {}, rights: ["briskoAiMobileNonAdminLabEnabled"], modality: "VOICE" },
	{ user: { admin: true }, rights: [], stored: "TEXT", modality: "TEXT" },
	{ user: {}, rights: [], stored: "SONG", modality: "TEXT" },
])("$user with $rights begins with $modality", ({ user, rights, stored, modality }) => {
	mockRights = rights;
	if (stored) storage.write(MODALITY_STORAGE_KEY, stored);
	renderApp({ id: "1", ...user });
	expect(view).toMatchObject({ isActive: false, modality, intent: "BUSINESS_COACHING" });
});

test("a lost connection leads to text, with its reason until the assistant is closed", () => {
	renderApp({ id: "1", admin: true });
	act(() => view.setActiveState({ active: true, intent: "PRODUCT_SUPPORT" }));
	expect(view).toMatchObject({ isActive: true, modality: "VOICE", intent: "PRODUCT_SUPPORT" });
	act(() => view.setModality({ modality: "TEXT", modalityTransitionReason: "CONNECTION_ERROR" }));
	expect(view.modalityTransitionReason).toBe("CONNECTION_ERROR");
	act(() => view.setActiveState({ active: false }));
	expect(view).toMatchObject({ isActive: false, modality: "TEXT", intent: "BUSINESS_COACHING" });
	expect(view.modalityTransitionReason).toBeUndefined();
	expect(storage.readString(MODALITY_STORAGE_KEY)).toBe("TEXT");
});

test("the app isn't remounted at sign-in or sign-out, and the assistant is closed for the next user", () => {
	const { rerender } = renderApp({});
	act(() => view.setActiveState({ active: true, intent: "BUSINESS_COACHING" }));
	expect(view.isActive).toBe(false);
	rerender(<As user={{ id: "1", admin: true }}>{app}</As>);
	act(() => view.setActiveState({ active: true, intent: "BUSINESS_COACHING" }));
	expect(view.isActive).toBe(true);
	rerender(<As user={{ id: "2", admin: true }}>{app}</As>);
	expect(view.isActive).toBe(false);
	expect(onMount).toHaveBeenCalledTimes(1);
});

test("two voice screens share one request for a key, which no log sees", async () => {
	outside.reset();
	const requestMock = jest.mocked(authenticatedGetRequest);
	requestMock.mockResolvedValueOnce({ data: { value: "voice-123" } });
	const hosts = [renderHook(useOpenAIEphemeralKey), renderHook(useOpenAIEphemeralKey)];
	for (const { result } of hosts)
		await waitFor(() => expect(result.current).toEqual({ apiKey: "voice-123", isLoading: false }));
	expect(requestMock).toHaveBeenCalledTimes(1);

	requestMock.mockResolvedValueOnce({ errors: { status: 500, errors: { system: "voice-123" } } });
	const { result } = renderHook(useOpenAIEphemeralKey);
	await waitFor(() => expect(result.current.error?.message).toBe("Failed to fetch API key"));
	expect(JSON.stringify([outside.reported("event"), outside.reported("error")])).not.toContain(
		"voice-123",
	);
});
