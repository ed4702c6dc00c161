import { ApolloClient, ApolloLink, InMemoryCache, Observable } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { SessionProvider } from "@/providers/Session";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import {
	type LocalSetupWizardData,
	SetupWizardProvider,
	useSetupWizardContext,
	useSetupWizardDispatch,
	useSetupWizardState,
} from ".";

const accountOf = (name: string) => ({ __typename: "Account", name, setupWizard: null });
let answers: ((name: string) => void)[] = [];
const client = new ApolloClient({
	cache: new InMemoryCache(),
	queryDeduplication: false,
	link: new ApolloLink(
		() =>
			new Observable((observer) => {
				answers.push((name) => {
					observer.next({ data: { account: accountOf(name) } });
					observer.complete();
				});
			}),
	),
});

/** Renders the app like at its start. */
const start = () =>
	renderHook(
		() => ({
			state: useSetupWizardState(),
			dispatch: useSetupWizardDispatch(),
			wizard: useSetupWizardContext(),
		}),
		{
			wrapper: ({ children }: PropsWithChildren) => (
				<ApolloProvider client={client}>
					<SessionProvider>
						<SetupWizardProvider>{children}</SetupWizardProvider>
					</SessionProvider>
				</ApolloProvider>
			),
		},
	).result;

beforeEach(() => {
	answers = [];
	storage.remove(SESSION_STORAGE_KEY);
});

test("the first frame knows whether the wizard is due, and once finished it never is again", () => {
	storage.write(SESSION_STORAGE_KEY, { accountId: "1", setupWizardCompleted: false });
	const app = start();
	expect(app.current.state).toMatchObject({ isInitializing: false, setupWizardCompleted: false });
	act(() => app.current.wizard.markSetupWizardCompleted());
	expect(app.current.state.setupWizardCompleted).toBe(true);
	expect(start().current.state.setupWizardCompleted).toBe(true);
});

test("a user who signed in before there was a wizard has nothing to answer", () => {
	storage.write(SESSION_STORAGE_KEY, { accountId: "1" });
	expect(start().current.state.setupWizardCompleted).toBe(true);
});

test("a logout forgets what the wizard gathered, and not whether a question is due", () => {
	const app = start();
	const update = (data: LocalSetupWizardData) =>
		app.current.dispatch({ type: "UPDATE_LOCAL_SETUP_WIZARD_DATA", payload: { data } });
	act(() => {
		const payload = { setupWizardCompleted: true, shouldShowNotificationPrompt: true };
		app.current.dispatch({ type: "LOGIN_SUCCESS", payload });
		update({ topPriority: "Other", variant: "default" });
		update({ topPriority: "Win more work" });
	});
	expect(app.current.wizard.setupWizardData).toEqual({
		topPriority: "Win more work",
		variant: "default",
	});
	act(() => app.current.dispatch({ type: "CLEAR_SETUP_WIZARD" }));
	expect(app.current.state).toEqual({
		isInitializing: false,
		setupWizardCompleted: false,
		shouldShowNotificationPrompt: true,
		localSetupWizardData: {},
	});
});

test("a late answer for the previous user isn't applied to the next one", async () => {
	const app = start();
	await act(async () => {
		const both = [app.current.wizard.fetchSetupWizard(), app.current.wizard.fetchSetupWizard()];
		await Promise.resolve();
		answers[1]?.("Ana's Lawns");
		answers[0]?.("Ben's Pools");
		await Promise.all(both);
	});
	expect(app.current.wizard.savedAccount?.name).toBe("Ana's Lawns");
	expect(app.current.wizard.setupWizardLoading).toBe(false);
});
