export {
	createSessionContext,
	type Session,
	SessionContext,
	SessionProvider,
} from "./SessionProvider";
