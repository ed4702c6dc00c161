import type { AcceptedVia } from "@/graphql/enums";

export interface AuthenticationState {
	/** The stored sign-in hasn't been read yet. */
	isInitializing: boolean;
	isAuthenticated: boolean;
	isLoggingOut: boolean;
	/** The user is changing to another business. No screen may be open meanwhile. */
	isSwitchingAccount: boolean;
	/** An invitation is being accepted, which comes before anything else. */
	shouldJoinTeam: boolean;
	invitationCode?: string;
	/** How the user received the invitation. */
	acceptedVia?: AcceptedVia;
	/** Another user was logged out to accept the invitation. */
	forcedLogout: boolean;
}

export type AuthenticationAction =
	| { type: "INITIALIZE_AUTHENTICATION"; payload: { hasRefreshToken: boolean } }
	| {
			type:
				| "LOGIN_SUCCESS"
				| "SIGN_UP_SUCCESS"
				| "GOOGLE_SSO_LOGIN_SUCCESS"
				| "GOOGLE_SSO_LINK_SUCCESS"
				| "LOGOUT_START"
				| "LOGOUT_COMPLETE"
				| "ACCOUNT_SWITCH_START"
				| "ACCOUNT_SWITCH_END"
				| "JOIN_TEAM_COMPLETE"
				| "JOIN_TEAM_CANCEL";
	  }
	| {
			type: "JOIN_TEAM_START";
			payload: { acceptedVia: AcceptedVia; forcedLogout: boolean; invitationCode: string };
	  };

export const initialState: AuthenticationState = {
	isInitializing: true,
	isAuthenticated: false,
	isLoggingOut: false,
	isSwitchingAccount: false,
	shouldJoinTeam: false,
	forcedLogout: false,
};

export function authReducer(
	state: AuthenticationState,
	action: AuthenticationAction,
): AuthenticationState {
	switch (action.type) {
		case "INITIALIZE_AUTHENTICATION":
			return {
				...state,
				isInitializing: false,
				isAuthenticated: action.payload.hasRefreshToken,
			};
		case "LOGIN_SUCCESS":
		case "SIGN_UP_SUCCESS":
		case "GOOGLE_SSO_LOGIN_SUCCESS":
		case "GOOGLE_SSO_LINK_SUCCESS":
			return { ...state, isAuthenticated: true };
		case "LOGOUT_START":
			return { ...state, isLoggingOut: true, isAuthenticated: false };
		case "LOGOUT_COMPLETE":
			return { ...state, isLoggingOut: false, isAuthenticated: false };
		case "ACCOUNT_SWITCH_START":
			return { ...state, isSwitchingAccount: true };
		case "ACCOUNT_SWITCH_END":
			return { ...state, isSwitchingAccount: false };
		case "JOIN_TEAM_START": {
			const { acceptedVia, forcedLogout, invitationCode } = action.payload;
			return { ...state, acceptedVia, forcedLogout, invitationCode, shouldJoinTeam: true };
		}
		case "JOIN_TEAM_COMPLETE":
			return {
				...state,
				shouldJoinTeam: false,
				invitationCode: undefined,
				isAuthenticated: true,
			};
		case "JOIN_TEAM_CANCEL":
			return { ...state, shouldJoinTeam: false, invitationCode: undefined };
		default:
			throw new Error(`Unhandled action: ${JSON.stringify(action)}`);
	}
}
