import { type AuthenticationAction, authReducer, initialState } from "./authReducer";

const replay = (...actions: AuthenticationAction[]) => actions.reduce(authReducer, initialState);

const start = (hasRefreshToken: boolean): AuthenticationAction => ({
	type: "INITIALIZE_AUTHENTICATION",
	payload: { hasRefreshToken },
});
const invitation: AuthenticationAction = {
	type: "JOIN_TEAM_START",
	payload: { acceptedVia: "EMAIL", forcedLogout: true, invitationCode: "code" },
};
const signedOut = { ...initialState, isInitializing: false };

test.each<[string, AuthenticationAction[], object]>([
	["nothing stored", [start(false)], {}],
	["somebody was signed in", [start(true)], { isAuthenticated: true }],
	["signing in", [start(false), { type: "LOGIN_SUCCESS" }], { isAuthenticated: true }],
	["on the way out", [start(true), { type: "LOGOUT_START" }], { isLoggingOut: true }],
	["out", [start(true), { type: "LOGOUT_START" }, { type: "LOGOUT_COMPLETE" }], {}],
	[
		"an invitation while somebody is signed in",
		[start(true), { type: "LOGOUT_START" }, invitation, { type: "LOGOUT_COMPLETE" }],
		{
			shouldJoinTeam: true,
			acceptedVia: "EMAIL",
			invitationCode: "code",
			forcedLogout: true,
		},
	],
	[
		"the invitation accepted",
		[start(false), invitation, { type: "JOIN_TEAM_COMPLETE" }],
		{
			isAuthenticated: true,
			acceptedVia: "EMAIL",
			invitationCode: undefined,
			forcedLogout: true,
		},
	],
])("%s", (_, actions, expected) => {
	expect(replay(...actions)).toEqual({ ...signedOut, ...expected });
});

test("an unknown action throws", () => {
	expect(() => replay({ type: "NONSENSE" } as never)).toThrow("Unhandled action: ");
});
