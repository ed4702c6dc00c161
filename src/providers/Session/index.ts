export {
	createSessionContext,
	type Session,
	SessionContext,
	SessionProvider,
	useHadSession,
} from "./SessionProvider";
