export {
	createSessionContext,
	type Session,
	SessionContext,
	SessionProvider,
	type SessionState,
} from "./SessionProvider";
